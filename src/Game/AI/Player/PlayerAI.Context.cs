using System;
using System.Collections;

namespace ZentrikFootball;

// Shorthands for the match round the player and for geometry on the field.
public sealed partial class PlayerAI
{
    /// <summary>Nearer than this to a point, a player has arrived.</summary>
    const float radiusOfSatisfaction = .25f;

    /// <summary>Players aim no further out than this: just inside the sidelines.</summary>
    const float SideLimit = 12.7f;

    const int layerMask = 1 << PhysicsLayer.PlayerCapsule;

    static readonly Quaternion offenseTowardsLoS = Quaternion.Identity, defenseTowardsLoS = Angles.ToRotation(0, 180, 0);

    // Looked up once: the decisions ask for them hundreds of times a frame.
    MatchManager match = null!;
    PlayManager play = null!;
    PlayersManager players = null!;
    BallScript ballScript = null!;
    MobileTutorialManager tutorial = null!;
    PhysicsSystem physics = null!;
    Clock clock = null!;
    Rng random = null!;

    static CommentaryManager Commentary => AudioManager.self.commentary;

    internal MatchSide Side => new(onUserTeam);

    /// <summary>The match statistics of his team's players.</summary>
    internal PlayerStats Stats => Side.PlayerStats;

    internal List<PlayerAI> Teammates => onUserTeam ? players.curUserScriptRef : players.curCompScriptRef;

    internal List<PlayerAI> Opponents => onUserTeam ? players.curCompScriptRef : players.curUserScriptRef;

    /// <summary>Whether the user of his team steers him.</summary>
    internal bool IsUserControlled => Side.Control.IsSteering(this);

    PlayerAI? Carrier => players.Carrier;

    PlayerAI Quarterback => (onOffense ? Teammates : Opponents)[Slot.Quarterback];

    Vector3 Location => trans.Position;

    Vector3 BallLocation => ballScript.trans.Position;

    bool IsPassBeforeThrow => play.playType == PlayType.Pass && !players.ballThrown;

    RunnerAction Move
    {
        get => (RunnerAction)anim.GetInteger(Parameter.RunnerAction);
        set => anim.SetInteger(Parameter.RunnerAction, (int)value);
    }

    void SetReferences()
    {
        match = MatchManager.instance;
        play = PlayManager.instance;
        players = PlayersManager.instance;
        ballScript = match.ballScript;
        tutorial = MobileTutorialManager.instance;
        physics = SceneObject.World.System<PhysicsSystem>();
        clock = SceneObject.World.Clock;
        random = SceneObject.World.Random;
    }

    /// <summary>Starts a routine that ends when he leaves the field. Off the field there is nothing to start.</summary>
    void Run(IEnumerator routine)
    {
        if (IsActiveAndEnabled)
            StartRoutine(routine);
    }

    float DistanceTo(Vector3 point) => Vector3.Distance(Location, point);

    internal float DistanceTo(PlayerAI other) => DistanceTo(other.Location);

    Vector3 DirectionTo(Vector3 point) => (point - Location).Normalized();

    static Vector3 InsideField(Vector3 point, float deepLimit = Field.DeepLimit) =>
        new(Math.Clamp(point.X, -SideLimit, SideLimit), 0, Math.Clamp(point.Z, Field.BackLimit, deepLimit));

    /// <summary>The cosine of the angle between his facing and the direction to a point.</summary>
    internal float Alignment(Vector3 point) => Vector3.Dot(trans.Forward, DirectionTo(point));

    /// <summary>Turns him to a point at once, staying upright.</summary>
    internal void Face(Vector3 point) => TurnTowards(point - Location, 1);

    void TurnTowards(Vector3 direction, float t)
    {
        direction.Y = 0;
        if (direction.LengthSquared() > 1e-10f)
            TurnTowards(Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(direction.X, direction.Z)), t);
    }

    void TurnTowards(Quaternion rotation, float t) => trans.Rotation = Quaternion.Slerp(trans.Rotation, rotation, Math.Clamp(t, 0, 1));

    /// <summary>Stands where he is until a decision gives him a new target.</summary>
    void Arrive()
    {
        target = Location;
        reachedGoal = true;
    }

    static int Round(float value) => (int)MathF.Round(value);
}
