using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Questions about the running match. Those about the game mode are valid in any scene.</summary>
public static partial class Game
{
    /// <summary>The field is never turned round: the spot is mirrored instead, and the offense always attacks towards +z.</summary>
    public const bool OffenseGoingNorth = true;
    public const float OffensiveFieldDirection = 1;

    public static bool IsPlayerVsPlayer => PersistentData.quickMatchType == QuickMatchType.PlayerVsPlayer;
    public static bool IsNotPlayerVsPlayer => !IsPlayerVsPlayer;
    public static bool IsPlayerVsAI => PersistentData.quickMatchType == QuickMatchType.PlayerVsAI;
    public static bool IsNotPlayerVsAI => !IsPlayerVsAI;
    public static bool IsCoachMode => PersistentData.quickMatchType == QuickMatchType.CoachMode;
    public static bool IsNotCoachMode => !IsCoachMode;
    public static bool IsAIvsAI => PersistentData.quickMatchType == QuickMatchType.AIVsAI;
    public static bool IsNotAIvsAI => !IsAIvsAI;
    public static bool IsQuickMatch => PersistentData.gameType == GameType.QuickMatch;
    public static bool IsSeasonMode => PersistentData.gameType == GameType.SeasonMode;

    /// <summary>Whether anybody steers a player: neither coach mode nor computer against computer.</summary>
    public static bool HasHumanControl => PersistentData.quickMatchType is QuickMatchType.PlayerVsPlayer or QuickMatchType.PlayerVsAI;

    /// <summary>Whether a person steers or coaches against the computer. Only then does the difficulty favor a team.</summary>
    public static bool IsAgainstComputer => PersistentData.quickMatchType is QuickMatchType.PlayerVsAI or QuickMatchType.CoachMode;

    public static bool IsPlayerOneOnOffense => Match.currentMatchState == MatchState.UserOnOffense;

    /// <summary>Also true before the coin toss.</summary>
    public static bool IsPlayerOneOnDefense => !IsPlayerOneOnOffense;
    public static bool IsPlayerTwoOnOffense => !IsPlayerOneOnOffense;
    public static bool IsPlayerTwoOnDefense => IsPlayerOneOnOffense;

    /// <summary>The side that had the ball at the snap, also after a turnover.</summary>
    public static MatchSide Offense => new(IsPlayerOneOnOffense);
    public static MatchSide Defense => new(IsPlayerOneOnDefense);

    public static int OffensiveTeamIndex => Offense.TeamIndex;
    public static int DefensiveTeamIndex => Defense.TeamIndex;
    public static TeamCharacteristics UserTeamCharacteristics => MatchSide.User.Club;
    public static TeamCharacteristics CompTeamCharacteristics => MatchSide.Comp.Club;
    public static TeamCharacteristics OffensiveTeamCharacteristics => Offense.Club;
    public static TeamCharacteristics DefensiveTeamCharacteristics => Defense.Club;

    public static bool P1IsButtonPassing => Match.buttonPassing;
    public static bool P1IsAimedPassing => !P1IsButtonPassing;
    public static bool P2IsButtonPassing => Match.buttonPassingP2;
    public static bool P2IsAimedPassing => !P2IsButtonPassing;
    public static bool IsSoundOn => Match.soundOn;
    public static bool IsSoundOff => !IsSoundOn;

    public static bool GameIsOver => Gui.gameIsOver;
    public static bool IsPlaybookVisible => Match.playsSelection.mainWindow.ActiveSelf || Match.playsSelectionP2.mainWindow.ActiveSelf;

    public static bool HasScreenOverlay => Gui.gameStatsWindow.IsActive || HasOpenMenu;

    /// <summary>At halftime these lie over the game statistics.</summary>
    public static bool HasOpenMenu => Gui.pauseWindow.mainPauseWindow.IsActive || Gui.pauseWindow.optionsScript.IsVisible()
        || Gui.pauseWindow.controlLayoutWindow.IsActive || Gui.playerStatsWindow.mainWindow.IsActive
        || Gui.depthChartWindow.mainWindow.IsActive || Gui.feedbackForm.IsActive;

    public static bool IsShowingOffensiveRoutes => PlayArtManager.self.showingOffense;
    public static bool IsNotShowingOffensiveRoutes => !IsShowingOffensiveRoutes;
    public static bool IsShowingDefensiveScheme => PlayArtManager.self.showingDefense;
    public static bool IsNotShowingDefensiveScheme => !IsShowingDefensiveScheme;
    public static int DisplayMinutes => Hud.displayMinutes;
    public static int DisplaySeconds => Hud.displaySeconds;
}
