using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>Names and figures as the hub writes them.</summary>
static class HubText
{
    /// <summary>More letters than this fit no line of a schedule.</summary>
    const int LongestClub = 32;

    public static string City(int team) => AssetManager.instance.GetTeamCity(team).ToUpperInvariant();

    public static string Nickname(int team) => AssetManager.instance.GetTeamName(team).ToUpperInvariant();

    /// <summary>City and name; the city alone where the player has made both long.</summary>
    public static string Club(int team) => $"{City(team)} {Nickname(team)}" is { Length: <= LongestClub } club ? club : City(team);

    public static string Abbreviation(int team) => AssetManager.instance._GetTeamAbbrev(team).ToUpperInvariant();

    public static string Of(Enum value) => Common.EnumToString(value.ToString());

    /// <summary>Where somebody would go who joined the user's club now.</summary>
    public static string PlaceForNewcomer(FranchiseLeague league) => !league.Moves.IsRosterFull
        ? $"ROSTER SPOTS: {league.UserRoster.FindNumberOfFilledRosterSpots()}/{league.UserRoster.playersOnRoster}"
        : league.Moves.FreePlaces > 0 ? "ROSTER FULL: PRACTICE SQUAD ONLY" : Refusal.NoRosterSpot.Title;

    /// <summary>Empty when all newcomers find a place on the main roster.</summary>
    public static string JoiningPracticeSquad(int players) => players switch
    {
        0 => "",
        1 => "ONE JOINS THE PRACTICE SQUAD",
        _ => $"{players} JOIN THE PRACTICE SQUAD",
    };

    public static string Grade(int rating) => TeamAttributes.GetAttributeGradeFromNumber(rating);

    public static string Record(TeamSeasonStats season) => $"{season.wins}-{season.losses}";

    /// <summary>Once it is complete, a table stays that of the regular season.</summary>
    public static string TitleOfTable(FranchiseLeague league, int tier) =>
        $"TIER {tier} STANDINGS{(league.Calendar.InRegularSeason() ? "" : $" AFTER WEEK {league.Data.weeksInSeason}")}";

    /// <summary>From 0 to 1; 0 before the first game.</summary>
    public static float WinRatio(int wins, int losses) => wins / (float)Math.Max(1, wins + losses);

    public static string Signed(int value) => value > 0 ? $"+{value}" : $"{value}";

    /// <summary>As in ".625"; "1.00" for a team that has only won.</summary>
    public static string WinPercentage(int wins, int losses) => wins > 0 && losses == 0 ? "1.00" : Fraction(wins, losses);

    /// <summary>As in "10-5 (.667)"; a dash before the first game.</summary>
    public static string CareerRecord(int wins, int losses) => wins + losses < 1 ? "-" : $"{wins}-{losses} ({Fraction(wins, losses)})";

    public static void ShowStreak(Label label, int streak)
    {
        label.Text = streak switch { > 0 => $"W{streak}", < 0 => $"L{-streak}", _ => "-" };
        label.Color = streak switch { > 0 => Palette.Green, < 0 => Palette.Red, _ => Color.White };
    }

    static string Fraction(int wins, int losses) => WinRatio(wins, losses).ToString("#.000", CultureInfo.InvariantCulture);
}
