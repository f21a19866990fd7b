using System.Linq.Expressions;
using System.Reflection;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>A match without chance fouls or injuries, in which a test puts the ball where it likes and decides how a play ends.</summary>
sealed class StagedMatch : IDisposable
{
    readonly HeadlessMatch match;

    /// <param name="difficulty">The rows of the set-up; both "Normal" when not given.</param>
    /// <param name="controllers">Plugged in, and in use, since before the match.</param>
    public StagedMatch(QuickMatchType type = QuickMatchType.PlayerVsAI, bool aimsPasses = false,
        (int Offense, int Defense)? difficulty = null, params Gamepad[] controllers)
    {
        match = new(new() { Type = type, AimsPasses = aimsPasses }, world =>
        {
            PersistentData.injuriesOn = false;
            if (difficulty is { } rows)
                (PersistentData.offDifficulty, PersistentData.defDifficulty) = rows;
            foreach (var controller in controllers)
                world.Join(controller);
        });
        Penalties.SetPenaltyFrequency(0);
        GUIManager.instance.matchupWindow.StopRoutines();
        GUIManager.instance.matchupWindow.HideMatchupWindow();
        Director.cameraScript.SetCameraType(CameraType.Normal);
        Play.ShowKickoffPlays();
    }

    public World World => match.World;
    public List<string> Errors => match.Errors;
    public MatchManager Director => MatchManager.instance;
    public PlayManager Play => PlayManager.instance;
    public PlayersManager Players => PlayersManager.instance;
    public PenaltyManager Penalties => PenaltyManager.instance;
    public (int User, int Comp) Score => (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score);

    public PlayDataOff Run =>
        Plays.self.GetPlayCategory_MidRun(true).First(static play => play.playType == PlayType.Run);
    public PlayDataOff Pass =>
        Plays.self.GetPlayCategory_MidPass(true).First(static play => play.playTypeSpecific == PlayTypeSpecific.NormalPass);
    public PlayDataOff PlayAction => Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).OfType<PlayDataOff>()
        .First(static play => play.playTypeSpecific == PlayTypeSpecific.PlayAction);
    public PlayDataDef Defense => Plays.self.GetPlayCategory_DefensivePrevent(true)[0];

    public void Situation(bool userHasBall, float ballOn, int down = 1, float toGo = 4.8f, float hash = 0, bool isTry = false)
    {
        Director.SetOffense(new(userHasBall));
        Director.PlaceBall(ballOn, hash);
        Set(static match => match.firstDown, ballOn + toGo);
        Set(static match => match.down, down);
        Set(static match => match.runningPat, isTry);
        FieldObjectsManager.instance.ballOnTee = false;
        Director.ballScript.FreezeAfterPlay();
    }

    /// <summary>Where the last play has ended.</summary>
    public void SpotDeadBall(float depth) => Set(static match => match.tempBallPos, depth);

    public void LineUp(PlayDataOff play, PlayDataDef? defense = null)
    {
        Play.SetupPlay(play, defense ?? Defense, false, false, 0);
        PlayCallingScreens.Hide();
        MatchUIManager.instance.SetVisibleTimer(1);
        Until(static () => Game.AllowSnap);
    }

    /// <summary>Plays on until somebody has the snap in his hands.</summary>
    public void Snap(PlayDataOff play, PlayDataDef? defense = null)
    {
        LineUp(play, defense);
        Director.SnapBall(default);
        Until(static () => Game.BallHolderIsNotNull);
    }

    /// <summary>Gives the ball to a player at a depth, and blows the whistle.</summary>
    public void Down(PlayerAI carrier, float depth, float across = 0)
    {
        carrier.SetPosition(new(across, 0, depth));
        Players.SetBallHolder(carrier.indexInFormation, carrier.onUserTeam);
        Director.EndPlay(PlayEndType.Tackle);
        // Without his body in the world he gains nothing after the whistle.
        carrier.mainGO.SetActive(false);
    }

    public void AwaitRuling() => Until(() => !Director.IsRulingOnPlay);

    public void AnswerFlag(bool accept)
    {
        var window = GUIManager.instance.penaltyGUI;
        Until(() => window.penaltyInformation.IsActive);
        (accept ? window.penaltyAccept : window.penaltyDecline).Press();
        AwaitRuling();
    }

    public void Until(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 90 * Clock.FramesPerSecond, "It never happens.");
            World.Step();
        }
    }

    public void Dispose()
    {
        match.Dispose();
        Assert.Empty(match.Errors);
    }

    /// <summary>Changes what otherwise only the match itself changes.</summary>
    void Set<T>(Expression<Func<MatchManager, T>> state, T value) =>
        ((PropertyInfo)((MemberExpression)state.Body).Member).SetValue(Director, value);
}
