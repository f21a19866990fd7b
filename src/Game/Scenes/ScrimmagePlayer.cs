using System;

namespace ZentrikFootball;

/// <summary>A player of <see cref="Scrimmage"/>: runs where he is told, holds off whom he meets, and falls when he is hit.</summary>
public sealed class ScrimmagePlayer : Component
{
    const float TurnSpeed = 7, SpeedDamping = .2f, ArmsLength = .5f, LungeTime = .25f, LungeSpeed = 3;

    /// <summary>Shares of the way in a second by which a blocker keeps up with his man.</summary>
    const float Hold = 9;

    /// <summary>The value of "BlockType" for a lineman who waits for the rush.</summary>
    const int SetsToBlock = 3;

    /// <summary>Share of his speed at which a man goes back after a play, and how near is there.</summary>
    const float Jog = .62f, Close = .04f;

    float lunge;
    (Vector3 Place, Quaternion Facing)? post;
    int slot;
    bool onOffense;

    public PlayerRig Rig { get; private set; } = null!;

    /// <summary>Where he wants to be. None: he stays.</summary>
    public Vector3? Goal { get; set; }

    /// <summary>Whom he has to get past, or to keep from getting past.</summary>
    public ScrimmagePlayer? Opponent { get; set; }

    public Animator Animator => Rig.Animator;

    /// <summary>Whether he stands where the next play finds him.</summary>
    public bool IsBack => post is not { } home || Vector3.Distance(Transform.Position, home.Place) < 2 * Close && Animator.GetFloat(Parameter.Speed) < Close;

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
        (Goal, lunge, post) = (null, 0, null);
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

    /// <summary>The play is over: jogs to where the next one finds him.</summary>
    public void GoBack(Vector3 place, Quaternion facing)
    {
        post = (place, facing);
        Animator.SetBool(Parameter.PlayOver, false);
        Animator.SetBool(Parameter.ForceIdle, false);
        Animator.SetBool(Parameter.HasBall, false);
        Animator.SetBool(Parameter.ControlledByUser, true);
        Animator.SetInteger(Parameter.Stance, (int)StanceAnimation.NoStance);
    }

    protected override void OnFrame()
    {
        if (post is { } home)
        {
            MoveTowards(home.Place, MathF.Min(Jog, Vector3.Distance(Transform.Position, home.Place) + Close));
            if (IsAt(home.Place))
                Face(home.Facing);
        }
        else if (Animator.GetBool(Parameter.PlayActive) && !Rig.Fall.IsFallen && !(Opponent && Meets(Opponent)))
        {
            MoveTowards(Goal ?? (Opponent && !onOffense ? Opponent.Transform.Position : Transform.Position), 1);
        }
    }

    bool IsAt(Vector3 goal) => ((goal - Transform.Position) with { Y = 0 }).Length() < Close;

    /// <summary>Runs towards a place, unless he is there.</summary>
    /// <param name="pace">Share of his full speed.</param>
    void MoveTowards(Vector3 goal, float pace)
    {
        var seconds = World.Current.Clock.Delta;
        if (IsAt(goal))
        {
            Animator.SetFloat(Parameter.Speed, 0, SpeedDamping / 2, seconds);
            return;
        }
        var direction = Vector3.Normalize((goal - Transform.Position) with { Y = 0 });
        Face(Angles.LookRotation(direction, Vector3.UnitY));
        Animator.SetFloat(Parameter.Speed, MathF.Abs(Vector3.Dot(Transform.Forward, direction)) * pace, SpeedDamping, seconds);
    }

    void Face(Quaternion facing) =>
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, facing, MathF.Min(TurnSpeed * World.Current.Clock.Delta, 1));

    protected override void OnPhysicsStep()
    {
        var seconds = World.Current.Clock.PhysicsStep;
        if ((lunge -= seconds) > 0)
            Transform.Position += Transform.Forward * (LungeSpeed * seconds);
    }

    /// <summary>Two men who have come up against each other stay there, face to face and at arm's length.</summary>
    bool Meets(ScrimmagePlayer opponent)
    {
        var way = (opponent.Transform.Position - Transform.Position) with { Y = 0 };
        var hasMet = way.Length() < ArmsLength + .1f;
        Animator.SetBool(Parameter.IsBlocking, hasMet);
        if (!hasMet)
            return false;
        Transform.Rotation = Angles.LookRotation(way, Vector3.UnitY);
        Animator.SetFloat(Parameter.Speed, 0);
        var seconds = World.Current.Clock.Delta;
        if (onOffense)
            Transform.Position = Vector3.Lerp(Transform.Position, opponent.Transform.Position - Vector3.Normalize(way) * ArmsLength, 1 - MathF.Exp(-Hold * seconds));
        else
            Struggle(seconds);
        return true;
    }

    /// <summary>The rusher gains ground bit by bit, now on this side and now on that; each pair in a rhythm of its own.</summary>
    void Struggle(float seconds)
    {
        var rhythm = (float)World.Current.Clock.Time * (2 + slot % 3 * .7f) + slot * 2;
        Transform.Position += (Transform.Forward * (.14f + .3f * MathF.Sin(rhythm)) + Transform.Right * (.22f * MathF.Cos(rhythm * .8f))) * seconds;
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
