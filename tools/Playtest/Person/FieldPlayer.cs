namespace ZentrikFootball.Playtest;

/// <summary>The scripted player during a live play: throws to the open receiver, runs to daylight, switches and tackles.</summary>
sealed class FieldPlayer(MatchSide side, bool isPatient)
{
    const int LookFrames = 12;

    /// <summary>So long he wonders why nobody obeys him, before he asks for another man.</summary>
    const int PatienceAlone = 60;

    /// <summary>He gives routes this long to develop, and has no patience left after the second.</summary>
    const int FirstRead = 72, LastRead = 216;

    /// <summary>Field units of space that he wants round a receiver at the first read, and how near a rusher makes him throw.</summary>
    const float WantedSpace = 2.8f, Pressure = 1.8f;

    /// <summary>Field units a game second, as he has come to judge them.</summary>
    const float RunSpeed = 5, PassSpeed = 18;

    const float Sideline = 12;

    static readonly Vector2[] headings = [new(0, 1), new(-.707f, .707f), new(.707f, .707f), new(-1, 0), new(1, 0)];

    Vector2 heading;
    Binding? throwBinding;
    PlayerAI? intended;
    bool isClicking, hadBall;
    int framesAlone;

    /// <summary>What the game made of his presses, where it wasn't what he meant.</summary>
    public List<string> Complaints { get; } = [];

    static PlayersManager Players => PlayersManager.instance;

    /// <summary>1 while the top of the screen is the end zone that the snapping team attacks, else -1.</summary>
    static float View => MathF.Sign(MatchManager.instance.mainCamera.Transform.Forward.Z);

    public void Act(InputDriver input, int frame)
    {
        if (frame <= 1 || Game.BallIsThrown)
        {
            throwBinding = null;
            isClicking = false;
        }
        if (frame <= 1)
        {
            heading = default;
            intended = null;
        }
        CheckTarget();
        var mustChase = Players.Carrier is { } runner && runner.onUserTeam != side.IsUser;
        framesAlone = mustChase && side.Control.Current is null ? framesAlone + 1 : 0;
        if (throwBinding is { } binding)
            input.Hold(binding);
        if (isClicking)
            input.HoldMouse();
        // He has called the run, so his thumb is on the stick before he gets the ball.
        var hasBall = side.Control.Current is { } mine && mine == Players.Carrier;
        if (frame % LookFrames == 0 || hasBall && !hadBall)
            Look(input, frame);
        hadBall = hasBall;
        if (heading == default)
            return;
        input.Steer(heading * View);
        input.Hold(Binding.Sprint);
    }

    void Look(InputDriver input, int frame)
    {
        heading = default;
        var mine = side.Control.Current;
        var carrier = Players.Carrier;
        if (mine is not null && mine == carrier && Game.QBHasBallInPocket)
            ReadReceivers(input, Sighting.Of(mine), frame);
        else if (mine is not null && mine == carrier)
            heading = FindDaylight(Sighting.Of(mine));
        else if (side.IsOnOffense == Game.IsTurnover || Game.IsPuntOrKickoff && Game.BallIsThrown || Game.FumbleOccured)
            Chase(input, mine, carrier);
    }

    void ReadReceivers(InputDriver input, Sighting passer, int frame)
    {
        if (throwBinding is not null || isClicking || frame < FirstRead / 2)
            return;
        var defenders = Sighting.OfFree(side.Opponent);
        var isPressed = defenders.Exists(defender => Vector2.Distance(defender.Position, passer.Position) < Pressure);
        var reads = FindReceivers().Select(receiver => Read(receiver.Player, receiver.Binding, passer, defenders)).ToList();
        if (reads.Count == 0)
            return;
        var best = isPatient ? reads.MaxBy(static read => read.Spot.Y) : reads.MaxBy(static read => read.Value);
        if (best.Binding is null)
            input.Point(ToPixel(best.Spot));
        if ((isPatient || frame < FirstRead) && !isPressed)
            return;
        if (!isPressed && best.Value < WantedSpace * (1 - (float)(frame - FirstRead) / (LastRead - FirstRead) / 2) && frame < LastRead)
            return;
        intended = best.Binding is null ? null : best.Player;
        if (input.ClicksMarks && best.Binding is { } binding && FindMark(Array.IndexOf(Binding.Throws, binding)) is { } mark)
        {
            input.Point(mark);
            best.Binding = null;
        }
        throwBinding = best.Binding;
        isClicking = best.Binding is null;
    }

    /// <returns>Null when another mark or a text covers it, or another mark is so near that a click could mean either.</returns>
    static Vector2? FindMark(int button)
    {
        const float Apart = 25; // layout units
        // Covered marks too, which can't be read: they may still be the nearest to the click.
        var marks = MatchUIManager.instance.receiverButtons;
        var place = marks[button].Transform.Position;
        return marks.Count(mark => mark.mainGO.IsActive && Vector3.Distance(mark.Transform.Position, place) < Apart) > 1
            ? null
            : new ScreenReader(World.Current).ReadTexts().Find(text => text.Text == $"throw to {button + 1}")?.Position;
    }

    void CheckTarget()
    {
        if (intended is null || !Players.throwStarted)
            return;
        if (Players.recTarget != intended)
            Complaints.Add($"{(isClicking ? "A click on the mark" : "The button")} of slot {intended.indexInFormation} threw to "
                + $"{(Players.recTarget is { } other ? $"slot {other.indexInFormation}" : "nobody")}.");
        intended = null;
    }

    static Vector2 ToPixel(Vector2 turf) => MatchManager.instance.mainCamera.ToScreen(new(turf.X, 0, turf.Y)).AsVector2();

    /// <summary>Those under a receiver button, with what throws to them; for an aimed pass the eligible players who are running.</summary>
    IEnumerable<(PlayerAI Player, Binding? Binding)> FindReceivers() => Players.passCircleGO.IsActive
        ? side.Receivers.Where(static player => Sighting.Of(player).Position.Y > MatchManager.instance.ballOn)
            .Select(static player => (player, (Binding?)null))
        : MatchUIManager.instance.receiverButtons.Index().Where(static button => button.Item.mainGO.IsActive)
            .Select(static button => (button.Item.assignedRec!, (Binding?)Binding.Throws[button.Index]));

    static (PlayerAI Player, Binding? Binding, Vector2 Spot, float Value) Read(PlayerAI player, Binding? binding, Sighting passer, List<Sighting> defenders)
    {
        const float WindUp = .3f, Loft = .25f, MaxSpace = 4, ValuePerUnit = .1f;
        var receiver = Sighting.Of(player);
        var flight = WindUp;
        for (var i = 0; i < 3; i++)
            flight = WindUp + Loft + Vector2.Distance(passer.Position, receiver.After(flight)) / PassSpeed;
        var spot = receiver.After(flight);
        var space = defenders.Select(defender => MathF.Min(
            Vector2.Distance(defender.After(flight), spot), Vector2.Distance(defender.Position, spot))).Append(MaxSpace).Min();
        var gain = Math.Clamp(spot.Y - MatchManager.instance.ballOn, -10, 6);
        return (player, binding, spot, MathF.Abs(spot.X) > Sideline ? 0 : space + (gain < 1 ? gain - 2 : gain) * ValuePerUnit * (gain < 1 ? 4 : 1));
    }

    Vector2 FindDaylight(Sighting runner)
    {
        const float Ahead = .4f, SafeDistance = 2.5f;
        var attack = Game.IsTurnover ? -1 : 1;
        var defenders = Sighting.OfFree(side.Opponent);
        return attack * headings.MaxBy(heading =>
        {
            var spot = runner.Position + attack * heading * (RunSpeed * Ahead);
            var danger = defenders.Sum(defender =>
                MathF.Pow(MathF.Max(0, SafeDistance - Vector2.Distance(defender.After(Ahead / 2), spot)), 2));
            return 3 * heading.Y - danger * .5f - (MathF.Abs(spot.X) > Sideline ? 10 : 0);
        });
    }

    void Chase(InputDriver input, PlayerAI? mine, PlayerAI? carrier)
    {
        const float SwitchGain = 2, UnderBall = .35f;
        var ball = carrier is not null ? Sighting.Of(carrier)
            : new(Sighting.Flat(Players.ballLandingSpotGO.IsActive ? Players.ballLandingSpot.Position : BallScript.self.trans.Position),
                default);
        var distance = mine is null ? float.MaxValue : Vector2.Distance(Sighting.Of(mine).Position, ball.Position);
        var nearest = Sighting.OfFree(side).Select(mate => Vector2.Distance(mate.Position, ball.Position)).Append(distance).Min();
        if (mine is { isEngagedInBlock: true })
            input.Hold(Binding.ShedBlocker);
        var wantsOther = nearest < distance - SwitchGain && carrier is not null && !Game.QBHasBallInPocket;
        if (mine is null ? framesAlone > PatienceAlone : wantsOther)
            input.Hold(Binding.SwitchPlayer);
        else if (mine is not null && distance > UnderBall)
            heading = ball.After(MathF.Min(distance / RunSpeed, .8f)) - Sighting.Of(mine).Position;
    }
}
