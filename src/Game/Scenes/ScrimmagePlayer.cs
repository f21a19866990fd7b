using System;

namespace ZentrikFootball;

/// <summary>A player of <see cref="Scrimmage"/>: runs where he is told, holds off whom he meets, and falls when he is hit.</summary>
public sealed class ScrimmagePlayer : Component
{
    const float TurnSpeed = 7, SpeedDamping = .2f, ArmsLength = .5f, LungeTime = .25f, LungeSpeed = 3, Ground = -.22f;

    /// <summary>The value of "BlockType" for a lineman who waits for the rush.</summary>
    const int SetsToBlock = 3;

    float lunge;
    int slot;
    bool onOffense;

    public PlayerRig Rig { get; private set; } = null!;

    /// <summary>Where he wants to be. None: he stays.</summary>
    public Vector3? Goal { get; set; }

    /// <summary>Whom he has to get past, or to keep from getting past.</summary>
    public ScrimmagePlayer? Opponent { get; set; }

    public Animator Animator => Rig.Animator;

    /// <summary>He is switched off until he reports for the first play.</summary>
    public static ScrimmagePlayer Build(string name, int slot, bool onOffense)
    {
        var rig = PlayerRig.Build(name);
        var player = rig.Add<ScrimmagePlayer>();
        (player.Rig, player.slot, player.onOffense) = (rig, slot, onOffense);
        player.Animator.EventReached += player.Hear;
        return player;
    }

    /// <summary>After being switched on: his animator knows nothing yet.</summary>
    public void Report(StanceAnimation stance)
    {
        (Goal, lunge) = (null, 0);
        for (var overlay = 1; overlay <= 2; overlay++)
            Animator.SetLayerWeight(overlay, 1);
        Animator.SetInteger(Parameter.IndexInFormation, slot);
        Animator.SetBool(Parameter.OnOffense, onOffense);
        Animator.SetInteger(Parameter.Stance, (int)stance);
        Animator.SetInteger(Parameter.BlockType, onOffense && Opponent ? SetsToBlock : 0);
    }

    /// <summary>Throws himself at a man ahead of him.</summary>
    public void Tackle(TackleType kind)
    {
        lunge = LungeTime;
        Animator.SetInteger(Parameter.TackleType, (int)kind);
    }

    protected override void OnFrame()
    {
        if (!Animator.GetBool(Parameter.PlayActive) || Rig.Fall.IsFallen || Opponent is { } opponent && Meets(opponent))
            return;
        var seconds = World.Current.Clock.Delta;
        var goal = Goal ?? (Opponent && !onOffense ? Opponent.Transform.Position : Transform.Position);
        var way = (goal - Transform.Position) with { Y = 0 };
        if (way.Length() < .1f)
        {
            Animator.SetFloat(Parameter.Speed, 0, SpeedDamping / 2, seconds);
            return;
        }
        way = Vector3.Normalize(way);
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Look(way, Vector3.UnitY), MathF.Min(TurnSpeed * seconds, 1));
        Animator.SetFloat(Parameter.Speed, MathF.Abs(Vector3.Dot(Transform.Forward, way)), SpeedDamping, seconds);
    }

    protected override void OnPhysicsStep()
    {
        var seconds = World.Current.Clock.PhysicsStep;
        if ((lunge -= seconds) > 0)
            Transform.Position += Transform.Forward * (LungeSpeed * seconds);
    }

    /// <summary>Two men who have come up against each other stay there, face to face.</summary>
    bool Meets(ScrimmagePlayer opponent)
    {
        var way = (opponent.Transform.Position - Transform.Position) with { Y = 0 };
        var hasMet = way.Length() < ArmsLength + .1f;
        Animator.SetBool(Parameter.IsBlocking, hasMet);
        if (!hasMet)
            return false;
        Transform.Rotation = Angles.Look(way, Vector3.UnitY);
        Animator.SetFloat(Parameter.Speed, 0);
        // The rusher gains ground, bit by bit, and the blocker gives it.
        Transform.Position += Vector3.UnitZ * (Ground * World.Current.Clock.Delta);
        return true;
    }

    void Hear(ClipEvent told)
    {
        switch (told.Name)
        {
            case "UseRagdollFall":
                Rig.Fall.Fall();
                break;
            case "AllowRotation":
                Animator.SetInteger(Parameter.TackleType, 0);
                break;
            case "PerformAfterPlayActions":
                Animator.SetBool(Parameter.ForceIdle, true);
                break;
        }
    }
}
