using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Stick and keys become a steering target, so a user's player moves by the same animation drive as everybody else.
public sealed partial class UserControl
{
    /// <summary>How far past the lines a user's player can run: in every stadium this is short of the wall.</summary>
    const float RoomBehindLines = 1.5f;

    /// <summary>Degrees by which he turns off when a teammate is in his way, in order of preference.</summary>
    static readonly float[] detours = [0, 30, -30, 60, -60, 90, -90];

    static readonly Vector3 highestTarget =
        new(Field.HalfWidth + RoomBehindLines, float.MaxValue, Field.Midfield + Field.MidfieldToEndLine + RoomBehindLines);

    static readonly Vector3 lowestTarget = new(-highestTarget.X, float.MinValue, Field.Length - highestTarget.Z);

    /// <summary>Frames for which his player still follows the AI while he pushes no direction.</summary>
    int framesToReact;

    /// <summary>The tick of the play until which his passer drops back; 0 once he has let go of the sprint.</summary>
    int dropEnd;

    /// <summary>He has been flagged in this match for crossing the line of scrimmage before the snap.</summary>
    bool hasEncroached;

    public bool Sprints { get; private set; }
    public bool Strafes { get; private set; }

    /// <summary>The on-screen sprint button.</summary>
    public bool HoldsSprintButton { get; set; }

    /// <summary>The other side has the ball, also after a turnover.</summary>
    bool IsDefending => Side.IsOnOffense == Game.IsTurnover;

    bool IsAwaitingPush => framesToReact > 0 && ReadDirection() == Vector3.Zero;

    bool IsHeldStill => Game.IsPlayOver || Game.IsKickoff && Game.BallIsNotThrown || Game.IsPlaybookVisible
        || Game.IsPlayInactive && Penalties.isPenaltyOnPlay || World.Current.Clock.Delta == 0;

    public void ReadButtons()
    {
        Sprints = HoldsSprintButton || IsKeyHeld(Key.Space) || Users.RightTriggerIsPressed(user);
        if (!Sprints)
            dropEnd = 0;
        Strafes = IsKeyHeld(Key.LeftShift) || Users.LeftTriggerIsPressed(user);
    }

    /// <summary>
    /// When his passer gets the ball. The key that snapped it also sprints, and is often still held. Until the drop is over that doesn't
    /// count, or he would run into the rush; a new press does.
    /// </summary>
    public void AwaitDrop(int ticks) => dropEnd = Match.playTimer + ticks;

    public void ReleaseButtons() => Sprints = Strafes = HoldsSprintButton = false;

    /// <summary>
    /// Nobody pushes in the very frame in which his man gets the ball or he switches to another one, and many just let go of what they have
    /// held until then. Without a push he would brake. The time is a person's, so it is as long at every game speed, and too short to play
    /// without steering.
    /// </summary>
    public void AwaitPush() => framesToReact = Clock.FramesPerSecond;

    /// <summary>Every frame.</summary>
    public void Move()
    {
        // Also while the camera swings round, and time stands still.
        if (CanRequestCarrierMove && Gui.AcceptsMatchInput)
            RememberPressedMove();
        if (Current is not { mainGO.IsActive: true } player || !Side.IsHumanControlled || IsHeldStill)
            return;
        var awaitsSnap = Game.IsPlayInactive && !Side.IsOnOffense;
        if (awaitsSnap && player.trans.Position.Z < Match.ballOn && TryCallEncroachment(player))
            return;
        if (awaitsSnap && Side.PrePlayWindow.UsesMoveStick)
        {
            player.ResetSpeedFloat();
            return;
        }
        // These buttons turn the d-pad into a choice of player.
        var isChoosing = awaitsSnap && (Users.Action1IsPressed(user) || Users.Action2IsPressed(user) || Users.Action4IsPressed(user));
        // Whoever dives flies where he has thrown himself.
        var input = player.isDiving ? player.trans.Forward : isChoosing ? Vector3.Zero : ReadDirection();
        if (LeadsAwayFromKick(player, input))
            input = Vector3.Zero;
        if (awaitsSnap)
            input = StayOnside(player, input.Normalized());
        // Before the snap he keeps facing the ball: with each turn on the run he would come nearer to the line.
        var shuffles = awaitsSnap && input != Vector3.Zero;
        if (shuffles)
            input = SteerRoundTeammates(player, input);
        else if (awaitsSnap)
            player.ResetSpeedFloat(); // or he would slide on
        var followedAI = framesToReact > 0;
        framesToReact = player.isDiving ? 0 : Math.Max(framesToReact - 1, 0);
        if (IsAwaitingPush)
        {
            ReadMove(player, input);
            return;
        }
        if (followedAI)
            player.Resume(); // he may have come to where it sent him
        if (IsDefending && Game.IsPlayActive)
        {
            player.CheckForBeginTackle();
            player.CheckForApplyTackle();
        }
        if (!Side.IsOnOffense || Game.IsTurnover)
            player.SetIsStrafing(Strafes || shuffles);
        player.SetTarget(FindTarget(player.trans.Position, input));
        var leavesPocket = input != Vector3.Zero && Match.playTimer >= dropEnd;
        var sprints = Sprints && (player.IsSprinting || !player.IsQBInPocket || leavesPocket);
        if (Game.IsPlayActive && !Strafes && sprints != player.IsSprinting)
            player.SetIsSprinting(sprints);
        player.MovementManagement();
        if (Game.BS_IsInAirPass && Players.passDestination.Z > Match.ballOn || Game.BS_IsKick && Game.IsPuntOrKickoff)
            player.CheckForInt();
        ReadMove(player, input);
    }

    void ReadMove(PlayerAI player, Vector3 input)
    {
        if (CanRequestCarrierMove)
            StartRequestedMove(player);
        else if (Game.IsPlayActive && (IsDefending || IsKickFree))
            ReadDefenderMove(player, input);
    }

    /// <summary>
    /// At the edge he stands, unless he is steered along it. With a target at his feet he would turn round and creep on, before a snap over
    /// the line of scrimmage.
    /// </summary>
    static Vector3 FindTarget(Vector3 position, Vector3 input)
    {
        const float LeastProgress = .4f; // of what he would gain in the open field; steered at 45 degrees to the edge he gains half of it
        var target = Vector3.Clamp(position + input, Vector3.Min(lowestTarget, position), Vector3.Max(highestTarget, position));
        return Vector3.Dot(target - position, input) < LeastProgress * input.LengthSquared() ? position : target;
    }

    /// <summary>Up on the stick is up on the screen, whichever way the camera looks.</summary>
    Vector3 ReadDirection()
    {
        var stick = IsPlayerOne ? MobileControllerManager.instance.GetAnologInput() : Users.LeftStick(user);
        return new Vector3(stick.X, 0, stick.Y) * Match.cameraScript.cameraDirection;
    }

    /// <summary>
    /// Many hold the stick up for the run to come. Until the camera has swung round, that leads the returner away from the ball, so he
    /// leaves a kick that comes down on him only to the side, unless he should let it go by.
    /// </summary>
    static bool LeadsAwayFromKick(PlayerAI player, Vector3 input)
    {
        const float Near = 1.5f;
        if (!Game.BS_IsKick || !Game.IsPuntOrKickoff || Players.IsPuntTooDeep || player != Game.Defense.Eleven[Slot.Returner])
            return false;
        var offset = Players.passDestination - player.trans.Position;
        var goesAside = MathF.Abs(input.X) > 2 * MathF.Abs(input.Z);
        return offset.Length() < Near && offset.Z * input.Z <= 0 && !goesAside;
    }

    /// <summary>
    /// Many push towards the passer long before the snap, and would be flagged on every down. After the first flag he stops at the line of
    /// scrimmage, or goes along it.
    /// </summary>
    Vector3 StayOnside(PlayerAI player, Vector3 direction)
    {
        const float Room = .9f, LeastStep = .25f;
        if (!hasEncroached || !Penalties.optEncroachment || direction.Z >= 0)
            return direction;
        var step = direction with { Z = MathF.Max(direction.Z, Match.ballOn + Room - player.trans.Position.Z) };
        return step.Length() < LeastStep ? Vector3.Zero : step;
    }

    /// <summary>
    /// Before the snap he would push his teammates along, so he goes round them, but never nearer to the ball than his user steers him.
    /// </summary>
    Vector3 SteerRoundTeammates(PlayerAI player, Vector3 direction)
    {
        foreach (var detour in detours)
        {
            var turned = Rotations.Rotate(direction, Angles.ToRotation(0, detour, 0));
            if (turned.Z > MathF.Min(direction.Z, 0) - .01f && !Side.Eleven.Any(mate => mate != player && IsInWay(mate, player, turned)))
                return turned;
        }
        return Vector3.Zero;
    }

    static bool IsInWay(PlayerAI mate, PlayerAI player, Vector3 direction)
    {
        const float Reach = .6f, Room = .2f;
        var offset = mate.trans.Position - player.trans.Position;
        var way = direction.Normalized();
        var ahead = Math.Clamp(Vector3.Dot(offset, way), 0, Reach);
        return ahead > 0 && Vector3.Distance(offset, way * ahead) < Room;
    }

    bool TryCallEncroachment(PlayerAI player)
    {
        Penalties.CallPenalty(PenaltyType.Encroachment, Side, Side.RecordOf(player.indexOnTeam));
        if (!Penalties.isPenaltyOnPlay)
            return false;
        hasEncroached = true;
        Penalties.StopPlayBeforeSnap();
        return true;
    }

    bool IsKeyHeld(Key key) => IsPlayerOne && Devices.Keys.IsHeld(key);
}
