using System;

namespace ZentrikFootball;

/// <summary>
/// Three rounds in every tier. Tier 1 seeds eight teams. Tiers 2 and 3 seed four, and in the third round their champion visits the
/// last team of the tier above to play for its place.
/// </summary>
public sealed class Playoffs(FranchiseLeague league)
{
    const int Undecided = Fixture.Undecided;

    SGD_FranchiseData Data => league.Data;

    /// <summary>The tier whose bracket holds the user's next game.</summary>
    public int UserBracketTier => Data.currentTier + (Data.waitingOnDemotionGame ? 1 : 0);

    /// <summary>The seeds of the first round in the order of its games, each home seed before its guest.</summary>
    public static int[] SeedsOf(int tier) => tier == 1 ? [1, 8, 4, 5, 2, 7, 3, 6] : [1, 4, 2, 3];

    public int ChampionOf(int tier) => tier switch { 1 => Data.champion_tier1, 2 => Data.champion_tier2, _ => Data.champion_tier3 };

    /// <summary>The last team of the tier above, which defends its place against the champion of tier 2 or 3.</summary>
    public int DefenderAgainst(int tier) => Data.GetPlayoffScheduleByTier_R3(tier)[0];

    /// <summary>Of tier 2 or 3, after the third round.</summary>
    public bool IsChampionPromoted(int tier) => ChampionOf(tier) == (tier == 2 ? Data.winner_tier12Game : Data.winner_tier23Game);

    /// <summary>
    /// A game between two tiers, in which the champion of the lower one plays for the place of the upper one's last team.
    /// </summary>
    public bool IsTierGame(Fixture game) => game.Tier > 1 && game.Week == Data.weeksInSeason + SeasonCalendar.PlayoffRounds;

    /// <summary>The user's game to keep his place. Only the challenger counts it among his playoffs.</summary>
    public bool IsRelegationGame(Fixture game) => IsTierGame(game) && game.Tier != Data.currentTier;

    /// <summary>The game for the title of its tier.</summary>
    public bool IsFinal(Fixture game) => game.Week == Data.weeksInSeason + (game.Tier == 1 ? 3 : 2);

    public MatchStage StageOf(Fixture game) =>
        league.Calendar.InRegularSeason() || IsTierGame(game) ? MatchStage.RegularSeason
        : IsFinal(game) ? MatchStage.Championship
        : MatchStage.Playoffs;

    /// <summary>The teams of a tier that play for its title. During the regular season, those that would if it ended now.</summary>
    public int[] FindQualifiers(int tier) => league.Calendar.InRegularSeason() ? Seed(tier) : Data.GetPlayoffScheduleByTier_R1(tier);

    /// <summary>The team of tier 1 or 2 that has to defend its place, or would have to if the regular season ended now.</summary>
    public int FindDefender(int tier) =>
        league.Calendar.InRegularSeason() ? league.Standings.GetSortedTeamInTier(tier)[^1] : DefenderAgainst(tier + 1);

    public void SetPlayoffBrackets()
    {
        Data.playoffR1_tier1 = Seed(1);
        Data.playoffR1_tier2 = Seed(2);
        Data.playoffR1_tier3 = Seed(3);
        Data.playoffR2_tier1 = [Undecided, Undecided, Undecided, Undecided];
        Data.playoffR2_tier2 = [Undecided, Undecided];
        Data.playoffR2_tier3 = [Undecided, Undecided];
        Data.playoffR3_tier1 = [Undecided, Undecided];
        Data.playoffR3_tier2 = [league.Standings.GetSortedTeamInTier(1)[^1], Undecided];
        Data.playoffR3_tier3 = [league.Standings.GetSortedTeamInTier(2)[^1], Undecided];
        Data.scoresPlayoffR1_tier1 = NoScores(Data.playoffR1_tier1);
        Data.scoresPlayoffR1_tier2 = NoScores(Data.playoffR1_tier2);
        Data.scoresPlayoffR1_tier3 = NoScores(Data.playoffR1_tier3);
        Data.scoresPlayoffR2_tier1 = NoScores(Data.playoffR2_tier1);
        Data.scoresPlayoffR2_tier2 = NoScores(Data.playoffR2_tier2);
        Data.scoresPlayoffR2_tier3 = NoScores(Data.playoffR2_tier3);
        Data.scoresPlayoffR3_tier1 = NoScores(Data.playoffR3_tier1);
        Data.scoresPlayoffR3_tier2 = NoScores(Data.playoffR3_tier2);
        Data.scoresPlayoffR3_tier3 = NoScores(Data.playoffR3_tier3);
        SetUserStatus();

        static GameSummary?[] NoScores(int[] teams) => new GameSummary?[teams.Length];
    }

    /// <summary>Moves the winner of a finished game on. A tie counts against the user, and else against the home team.</summary>
    internal void ApplyResult(Fixture game)
    {
        var isUsers = game.Involves(league.UserTeam);
        var mustWin = isUsers ? league.UserTeam : game.Home;
        AdvancePlayoffWinner(game, game.IsWonBy(mustWin) ? mustWin : game.OpponentOf(mustWin));
        if (!isUsers)
            return;
        if (!game.IsWonBy(league.UserTeam))
            EliminateUser(game);
        league.Finances.CalculateWeeklyFinancialData(game.Home == league.UserTeam, matchWasPlayoffGame: true);
    }

    /// <summary>After all games of a round.</summary>
    internal void FinishRound()
    {
        if (league.Calendar.IsSecondRoundOfPlayoffs() && Data.waitingOnDemotionGame)
            Data.seasonOverForUser = false;
        if (!league.Calendar.IsThirdRoundOfPlayoffs())
            return;
        SetPlayoffResults();
        league.Seasons.EndSeason();
    }

    int[] Seed(int tier)
    {
        var sorted = league.Standings.GetSortedTeamInTier(tier);
        return Array.ConvertAll(SeedsOf(tier), seed => sorted[seed - 1]);
    }

    void SetUserStatus()
    {
        if (Data.GetPlayoffScheduleByTier_R1(Data.currentTier).Contains(league.UserTeam))
        {
            league.Morale.Apply(MoraleEvent.MakingPlayoffs);
            league.Staff.IncreasePlayoffAppearances();
            return;
        }
        Data.seasonOverForUser = true;
        Data.waitingOnDemotionGame = DefenderAgainst(2) == league.UserTeam || DefenderAgainst(3) == league.UserTeam;
        if (Data.waitingOnDemotionGame)
            return;
        Data.seasonState = SeasonState.DidNotMakePlayoffs;
        Data.SetEndOfYearText("DID NOT REACH THE PLAYOFFS");
        league.Morale.Apply(MoraleEvent.MissingPlayoffs);
    }

    void AdvancePlayoffWinner(Fixture game, int winner)
    {
        var round = league.Calendar.PlayoffRound;
        switch (game.Tier, round)
        {
            case (2, 2):
                Data.champion_tier2 = Data.playoffR3_tier2[1] = winner;
                break;
            case (3, 2):
                Data.champion_tier3 = Data.playoffR3_tier3[1] = winner;
                break;
            case (1, 3):
                Data.champion_tier1 = winner;
                break;
            case (2, 3):
                Data.winner_tier12Game = winner;
                break;
            case (3, 3):
                Data.winner_tier23Game = winner;
                break;
            default:
                league.Schedule.GetPlayoffRound(game.Tier, round + 1).Teams[game.Game] = winner;
                break;
        }
    }

    /// <summary>What a game between tiers means is settled at the end of its round.</summary>
    void EliminateUser(Fixture game)
    {
        Data.seasonOverForUser = true;
        Data.seasonState = SeasonState.LostInPlayoffs;
        if (IsTierGame(game))
            return;
        Data.SetEndOfYearText(IsFinal(game) ? $"LOST IN THE TIER {game.Tier} CHAMPIONSHIP GAME"
            : league.Calendar.IsFirstRoundOfPlayoffs() ? "LOST IN THE 1ST ROUND OF PLAYOFFS" : "LOST IN THE 2ND ROUND OF PLAYOFFS");
        if (IsFinal(game))
            league.Morale.Apply(MoraleEvent.LosingChampionship);
    }

    /// <summary>Without a title or a game for a place in a tier, the text of the elimination stays.</summary>
    void SetPlayoffResults()
    {
        var text = AwardTitle() + SettleTierGame(2) + SettleTierGame(3);
        if (text.Length > 0)
            Data.SetEndOfYearText(text);
    }

    string AwardTitle()
    {
        var tier = Data.currentTier;
        if (ChampionOf(tier) != league.UserTeam)
            return "";
        ref var titles = ref tier == 1 ? ref Data.tier1Championships
            : ref tier == 2 ? ref Data.tier2Championships : ref Data.tier3Championships;
        titles++;
        AchievementManager.self.EarnAchievement(
            tier switch { 1 => AchievementName.Champion, 2 => AchievementName.Challenger, _ => AchievementName.Contender });
        league.Morale.Apply(MoraleEvent.WinningChampionship);
        league.Staff.IncreaseChampionships();
        return $"TIER {tier} CHAMPIONS";
    }

    string SettleTierGame(int lowerTier)
    {
        if (!Data.GetPlayoffScheduleByTier_R3(lowerTier).Contains(league.UserTeam))
            return "";
        var upperTier = lowerTier - 1;
        var (text, morale) = (IsChallenger: Data.currentTier == lowerTier, IsChampionPromoted(lowerTier)) switch
        {
            (true, true) => ($"WON TIER PROMOTION GAME\n PROMOTED TO TIER {upperTier}", MoraleEvent.WinningPromotionGame),
            (true, false) => ($"LOST TIER PROMOTION GAME\n WILL REMAIN IN TIER {lowerTier}", MoraleEvent.LosingPromotionGame),
            (false, false) => ($"WON TIER DEMOTION GAME\n WILL REMAIN IN TIER {upperTier}", MoraleEvent.WinningDemotionGame),
            (false, true) => ($"LOST TIER DEMOTION GAME\n DEMOTED TO TIER {lowerTier}", MoraleEvent.LosingDemotionGame),
        };
        league.Morale.Apply(morale);
        return $"\n{text} ";
    }
}
