namespace ZentrikFootball.Playtest;

/// <summary>Watches the running match and writes down each play, from what happens on the field rather than from the statistics.</summary>
sealed class PlayRecorder
{
    readonly MatchManager match = MatchManager.instance;
    readonly PlayersManager players = PlayersManager.instance;
    readonly OddityWatch oddities = new();
    readonly PlayerWatch patience = new();
    readonly SpectatorWatch spectator = new();
    PlayRecord? current, ruled;
    readonly List<string> complaints = [];
    long snapFrame;
    Vector3 deadBall;
    float? returnStart;
    bool wasFlagged;

    public PlayRecorder()
    {
        PlayManager.instance.PlayActiveEvent += PlayActiveChanged;
        match.BallStateEvent += BallStateChanged;
        match.PlayRuled += PlayRuled;
    }

    public List<PlayRecord> Plays { get; } = [];

    /// <summary>What a player or a spectator would object to, though the log is sound.</summary>
    public IEnumerable<string> Complaints => complaints.Concat(spectator.Complaints);

    static PlayDataOff Call => PlayManager.instance.savedOffPlay;

    /// <summary>After every frame. A play's points are known once it has been cleaned up.</summary>
    public void Update()
    {
        // The match stands still while the camera turns round.
        if (Game.IsPlayActive && World.Current.Clock.Delta > 0)
        {
            oddities.Update();
            spectator.Update();
        }
        if (Game.IsPlayActive && patience.Update() is { } complaint)
            Complain(complaint);
        if (ruled is null || match.IsRulingOnPlay)
            return;
        var home = new MatchSide(IsUser: PersistentData.userIsHome);
        Plays.Add(ruled with { HomeScore = home.TeamStats.score, AwayScore = home.Opponent.TeamStats.score });
        ruled = null;
    }

    bool HasLeftFieldUntouched => Game.PET_IsOOB && returnStart is null && deadBall.Z is > 0 and < FieldObjectsManager.GOAL_LINE;

    void Complain(string complaint) => complaints.Add($"Play {Plays.Count + 1}: {complaint}.");

    static float InYards(float units) => MathF.Round(units / FieldObjectsManager.ONE_YARD_LENGTH, 2);

    PlayRecord Begin() => new()
    {
        Quarter = TimeManager.quarter,
        Clock = Math.Max(match.SecondsLeft, 0),
        Offense = Game.Offense.IsHome ? "home" : "away",
        Down = match.beforePlay.Down,
        ToGo = InYards(MathF.Min(match.beforePlay.FirstDownLine, FieldObjectsManager.GOAL_LINE) - match.beforePlay.YardLine),
        Spot = InYards(match.beforePlay.YardLine),
        Formation = $"{Call.formation.GetBaseFormation()} {Call.formation.GetSubFormation()}",
        Call = Call.playName,
        Type = (PlayManager.instance.playType, match.runningPat) switch
        {
            (PlayType.FG, true) => PlayKind.ExtraPoint,
            (_, true) => PlayKind.TwoPoint,
            (PlayType.FG, _) => PlayKind.FieldGoal,
            (PlayType.Punt, _) => PlayKind.Punt,
            (PlayType.Kickoff, _) => PlayKind.Kickoff,
            (PlayType.Run, _) => PlayKind.Run,
            _ => PlayKind.Pass,
        },
    };

    void PlayActiveChanged(bool isActive)
    {
        var frame = World.Current.Clock.Frame;
        if (isActive)
        {
            current = Begin();
            snapFrame = frame;
            returnStart = null;
            oddities.Begin();
            patience.Begin();
            spectator.Begin();
        }
        else if (current is { Frames: 0 })
        {
            spectator.End();
            var frames = (int)(frame - snapFrame);
            deadBall = match.ballScript.trans.Position;
            wasFlagged = PenaltyManager.instance.isPenaltyOnPlay; // a declined flag is forgotten before the ruling
            current = current with
            {
                Frames = frames,
                HoldFrames = current.Thrown ? current.HoldFrames : frames,
                FlightFrames = oddities.FlightFrames,
                StandFrames = oddities.LongestStand,
                DeadBall = InYards(FindDeadBallDepth()),
            };
        }
    }

    /// <summary>A returner hasn't left his end zone by holding the ball out of it.</summary>
    float FindDeadBallDepth() =>
        match.turnover && players.Carrier is { trans.Position.Z: > FieldObjectsManager.GOAL_LINE } returner
            ? MathF.Max(deadBall.Z, returner.trans.Position.Z)
            : deadBall.Z;

    void BallStateChanged(BallState state)
    {
        if (current is null || Game.IsPlayInactive)
            return;
        if (state == BallState.InAirPass)
            current = current with { Thrown = true, HoldFrames = (int)(World.Current.Clock.Frame - snapFrame) };
        else if (state == BallState.PlayersHands && current is { Thrown: true, Caught: false, Intercepted: false })
            current = current with { Caught = !match.turnover, Intercepted = match.turnover };
        if (state == BallState.PlayersHands && match.turnover && Game.BallIsThrown)
            returnStart ??= match.ballScript.trans.Position.Z;
    }

    void PlayRuled(Penalty? accepted)
    {
        var play = current ?? Begin();
        current = null;
        if (Game.IsKickoff && play.Frames > 0 && HasLeftFieldUntouched && !wasFlagged
            && PenaltyManager.instance.optKickoffOutOfBounds)
            Complain($"The kickoff went out of bounds {play.DeadBall:0} yards from the kickers' goal line, and nobody was flagged");
        var stands = play.Frames > 0 && (accepted is null || match.HasKeptGain);
        var gainedTo = match.HasKeptGain ? match.tempBallPos : match.ballOn;
        var isDown = Game.PET_IsTackle && !match.turnover && !match.fumbleOccured && gainedTo <= match.beforePlay.YardLine;
        var isSack = Game.IsPass && play is { Thrown: false, Frames: > 0 } && isDown && !Game.IsQBSpike && !Game.IsQBKneel;
        var drive = MatchStatsManager.instance;
        ruled = play with
        {
            End = match.ballOn < 0 && !match.turnover ? PlayEndType.Safety : PlayManager.instance.playEndType,
            Yards = stands ? MeasureGain(play, gainedTo) : 0,
            AirYards = play.Thrown ? MeasureFromLine(players.passDestination.Z) : 0,
            GainedTo = InYards(gainedTo),
            Slide = Game.PET_IsTackle ? InYards(Vector3.Distance(match.ballScript.trans.Position, deadBall)) : 0,
            CarriedYards = stands && match.fumbleOccured ? MeasureFromLine(match.fumbleSpot) : stands ? MeasureGain(play, gainedTo) : 0,
            Keeper = Game.IsRun && (drive.fumbler ?? players.Carrier) is { IsQB: true },
            Sack = stands && isSack,
            Fumble = stands && match.fumbleOccured,
            Turnover = stands && match.turnover,
            ReturnYards = stands && returnStart is { } start ? FieldObjectsManager.ConvertDistanceToYards(start - deadBall.Z) : 0,
            Penalty = accepted?.text,
            PenaltyYards = accepted?.yards ?? 0,
            KeptGain = match.HasKeptGain,
            DrivePlays = drive.currentDrivePlays,
            DriveSeconds = drive.driveTimeInSeconds,
        };
    }

    int MeasureGain(PlayRecord play, float gainedTo)
    {
        var line = match.beforePlay.YardLine;
        if (Game.IsFG)
            return (int)MathF.Round(110 - play.Spot + InYards(line - Game.Holder.GetStartingPos().Z));
        if (Game.IsSpecialTeamsPlay)
            return Game.BallIsThrown ? MeasureFromLine(players.passDestination.Z) : 0;
        return match.turnover ? 0 : MeasureFromLine(Game.PET_IsTouchdown ? FieldObjectsManager.GOAL_LINE : gainedTo);
    }

    int MeasureFromLine(float z) => FieldObjectsManager.ConvertDistanceToYards(z - match.beforePlay.YardLine);
}
