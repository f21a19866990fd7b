using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Injuries during a match: who is hurt on a play, and who comes back.</summary>
static class MatchInjuries
{
    /// <summary>Of all plays, for each step of the option.</summary>
    const float PercentPerStep = .5f;

    public static void Roll(PlayEndType playEndType)
    {
        if (!PersistentData.injuriesOn || Dice.Float(0, 100) >= Settings.InjuryFrequency * PercentPerStep)
            return;
        var side = MatchSide.Of(isUser: Dice.Chance(50));
        var candidates = FindCandidates(side, playEndType);
        var hurt = Dice.Pick(candidates);
        if (side.Roster.pos[hurt] is Position.K or Position.P)
            hurt = Dice.Pick(candidates);
        if (side.Roster.injury[hurt] is not null)
            return;
        InjuryManager.CreateAndSetPlayerInjury(side.Roster, side.DepthChart, hurt, true);
        Gui.injuryPopup.ShowInjuredPlayer(side.Roster, hurt, side.IsUser);
        DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(side.DepthChart, side.Roster, hurt, side.IsUser);
    }

    public static void CountDown(bool clearAll)
    {
        for (var index = 0; index < TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER; index++)
        {
            CountDown(MatchSide.User, index, clearAll);
            CountDown(MatchSide.Comp, index, clearAll);
        }
    }

    static List<int> FindCandidates(MatchSide side, PlayEndType playEndType)
    {
        var isQuarterbackSafe = side.IsOnOffense && (Game.IsNotPass || Game.BallIsThrown);
        var candidates = side.Eleven.Where((_, slot) => !isQuarterbackSafe || slot != Slot.Quarterback)
            .Select(static player => player.indexOnTeam).ToList();
        var involved = side.IsOnOffense ? Commentary.offPlayerReference : Commentary.defPlayerReference;
        if (playEndType == PlayEndType.Tackle && involved is not null && involved.onUserTeam == side.IsUser)
            candidates.AddRange([involved.indexOnTeam, involved.indexOnTeam]);
        return candidates;
    }

    static void CountDown(MatchSide side, int index, bool clear)
    {
        if (side.Roster.injury[index] is not { } injury)
            return;
        injury.playsRemaining = clear ? 0 : injury.playsRemaining - 1;
        if (injury.playsRemaining >= 1 || injury.weeksRemaining >= 1)
            return;
        Gui.injuryPopup.ShowReturningPlayer(side.Roster, index, side.IsUser);
        side.Roster.injury[index] = null;
        DepthChartManager.ReturnToJob(side.DepthChart, side.Roster, index, (StartingPosition)injury.startingPosition, side.IsUser);
    }
}
