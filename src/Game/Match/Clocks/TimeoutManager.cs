using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Keeps the three timeouts of each team and half, and decides when the computer takes one.</summary>
public sealed class TimeoutManager : SingletonBehaviour<TimeoutManager>
{
    const int PerHalf = 3;

    public int userTimeouts = PerHalf, compTimeouts = PerHalf;

    /// <summary>The side has taken a timeout since the last play was set up.</summary>
    bool userCalled, compCalled;

    static bool IsBetweenPeriods => Match.currentMatchState == MatchState.Beginning || Gui.quarterWindow.mainWindow.IsActive
        || Match.SecondsLeft < 1 && Game.IsNotRunningPAT;

    public static void EndTimeOut() => instance.userCalled = instance.compCalled = false;

    public static void ResetTimeouts() => instance.userTimeouts = instance.compTimeouts = PerHalf;

    public static int CountLeft(Team team) => Remaining(SideOf(team));

    public static bool CanCallTimeOut(Team team)
    {
        var wasCalled = SideOf(team).IsUser ? instance.userCalled : instance.compCalled;
        return !(Game.IsPlayActive || IsBetweenPeriods || wasCalled || CountLeft(team) < 1 || Penalties.IsPrePlayPenalty);
    }

    public static void CallTimeOut(Team team)
    {
        if (!CanCallTimeOut(team))
            return;
        instance.TimeoutCalledByTeam(team);
        ShowBanner($"TIMEOUT ({SideOf(team).Abbreviation})");
    }

    /// <summary>Lets the computer stop the clock between two plays. It has to know the next spot and down for that.</summary>
    public static void CheckAITimeout(Team team)
    {
        if (WantsTimeout(team, Match.down, Match.ballOn))
            CallTimeOut(team);
    }

    /// <param name="nextDown">Both as they will be for the next play.</param>
    public static bool WantsTimeout(Team team, int nextDown, float spot)
    {
        var side = SideOf(team);
        var isAhead = TimeManager.isFourthQuarter && side.Lead > 0;
        if (Match.MinutesLeft > 1 || !Match.runClock || isAhead || TimeManager.quarter is not (2 or 4) || !CanCallTimeOut(team))
            return false;
        var hasSpare = Remaining(side) >= 2;
        var isLastChance = Match.SecondsLeft <= PlayManager.TIME_TO_KICK_FG
            && (spot > FIELD_GOAL_RANGE || TimeManager.isFourthQuarter && side.Lead < 0);
        var wantsOneOnOffense = isLastChance || hasSpare && side.Lead <= 0;
        var wantsOneOnDefense = side.Lead switch
        {
            < 0 => true,
            0 => hasSpare && nextDown == DownText.LastDown && spot <= FIELD_GOAL_RANGE,
            <= MatchManager.FieldGoalPoints => hasSpare && Remaining(side.Opponent) >= 1 && spot >= FIELD_GOAL_RANGE,
            _ => false,
        };
        return side.IsOnOffense ? wantsOneOnOffense : wantsOneOnDefense;
    }

    protected override void OnEnabled()
    {
        NotificationCenter.AddListener(ZentrikFootballNotificationIDs.setupPlayBegin, EndTimeOut);
        NotificationCenter<QuarterObject>.AddListener(ZentrikFootballNotificationIDs.updateQuater, UpdateQuater);
    }

    protected override void OnDisabled()
    {
        NotificationCenter.RemoveListener(ZentrikFootballNotificationIDs.setupPlayBegin, EndTimeOut);
        NotificationCenter<QuarterObject>.RemoveListener(ZentrikFootballNotificationIDs.updateQuater, UpdateQuater);
    }

    static MatchSide SideOf(Team team) => MatchSide.Of(isUser: team == Team.Player1);

    static ref int Remaining(MatchSide side) => ref side.IsUser ? ref instance.userTimeouts : ref instance.compTimeouts;

    void TimeoutCalledByTeam(Team team)
    {
        var side = SideOf(team);
        userCalled |= side.IsUser;
        compCalled |= !side.IsUser;
        Match.SetRunGameClock(false);
        Match.playclockTimeManager.ResetPlayClock();
        var left = --Remaining(side);
        Gui.timeouts[(side.IsHome ? 0 : PerHalf) + left].Enabled = false;
        Announcer.PlayCallingTimeout(side.IsUser, left);
        if (team == Team.Computer)
            return;
        FatigueManager.ResetAllFatigueVales();
        if (Game.IsNotAIvsAI)
            NotificationCenter.Broadcast(ZentrikFootballNotificationIDs.timeoutCalled);
    }

    void UpdateQuater(QuarterObject change)
    {
        if (change == new QuarterObject(Quarter.Third, QuarterState.Start))
            ResetTimeouts();
        else if (change == new QuarterObject(Quarter.Second, QuarterState.End))
            userCalled = compCalled = true;
    }
}
