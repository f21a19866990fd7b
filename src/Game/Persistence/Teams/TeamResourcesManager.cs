using System;

namespace ZentrikFootball;

/// <summary>
/// The teams that came with the game. Each has a bundle "teams/team_" and its index with the texts "TEAM", "ROSTER.CSV" and
/// "COACHINGSTAFF.CSV", its field graphics, logos and crowd; the bundle "players" holds the name banks, a name a line.
/// </summary>
public static class TeamResourcesManager
{
    /// <summary>By team index.</summary>
    public static readonly string[] BASE_TEAM_FOLDERS =
    [
        "Arizona", "Atlanta", "Baltimore", "Boston", "Buffalo", "Carolina", "Chicago", "Cincinnati", "Cleveland", "Dallas",
        "Denver", "Detroit", "Green Bay", "Houston", "Indianapolis", "Kansas City", "Las Vegas", "Los Angeles", "Louisiana",
        "Mexico City", "Miami", "Minnesota", "Montreal", "Nebraska", "New York", "Oklahoma City", "Orlando", "Philadelphia",
        "Pittsburgh", "San Francisco", "Seattle", "St Louis", "Tennessee", "Vancouver", "Washington", "Winnipeg",
    ];

    public static readonly string[] UPPERCASE_BASE_TEAM_FOLDERS =
        Array.ConvertAll(BASE_TEAM_FOLDERS, static name => name.ToUpperInvariant());

    public static int GetCountOfTeams() => BASE_TEAM_FOLDERS.Length;

    public static string GetTeamAt(int index) => BASE_TEAM_FOLDERS[index];

    public static Picture? LoadGraphic(int team, string name) => BundleOf(team)?.Get<Picture>(name);

    public static Sprite? LoadSprite(int team, string name) => BundleOf(team)?.Get<Sprite>(name);

    public static Picture? LoadTeamGraphic(int team, TeamGraphicType type) => LoadGraphic(team, type.ToString().ToLowerInvariant());

    public static Sprite? LoadLogoSprite(int team, TeamGraphicType type) => LoadSprite(team, type.ToString().ToLowerInvariant());

    public static Picture? LoadCrowdGraphic(int team) => LoadGraphic(team, "crowd");

    public static Picture?[] LoadFanTextures(int team) => [LoadGraphic(team, "fan1"), LoadGraphic(team, "fan2")];

    public static Picture? LoadCheerleaderUniforms(int team) => LoadGraphic(team, "cheerleader");

    /// <summary>Empty when the team has no such text.</summary>
    public static string LoadTeamTextFile(int team, string name) => BundleOf(team)?.Get<string>(name) ?? "";

    /// <summary>A text outside the teams' bundles, named after the team's index. Empty when there is none.</summary>
    public static string LoadTeamTextFileFromResources(int team, string name) => World.Current.Assets.Get<string>($"{team}_{name}") ?? "";

    public static TeamFile LoadTeamFile(int team) => TeamFile.Parse(LoadTeamTextFile(team, "TEAM"));

    public static RosterFile LoadTeamRoster(int team) =>
        TeamAssetManager.ParseTeamRosterIntoRosterFile(LoadTeamTextFile(team, "ROSTER.CSV"));

    public static CoachData?[] LoadCoachingStaff(int team) =>
        TeamAssetManager.ParseCoachingStaffCSVFile(LoadTeamTextFile(team, "COACHINGSTAFF.CSV"));

    /// <summary>Empty when there is no such text.</summary>
    public static string LoadFreeAgentTextFile(string name) =>
        World.Current.Assets.LoadBundle("freeagentclasses")?.Get<string>(name) ?? "";

    /// <summary>The free agents that were written for a year, without coaches.</summary>
    public static TeamCharacteristics LoadFreeAgentClass(int year) =>
        new(TeamAssetManager.ParseTeamRosterIntoRosterFile(LoadFreeAgentTextFile($"Free Agent Class {year}")));

    public static string[] LoadPlayerFirstNamesBank() => LoadNames("playerFirstNames");

    public static string[] LoadPlayerLastNameBank() => LoadNames("playerLastNames");

    /// <summary>300 players without a club, group by group.</summary>
    public static TeamCharacteristics GeneratePlayerClass(PlayerCreateType type)
    {
        var roster = new RosterFile();
        foreach (var (position, count) in TeamAssetManager.PLAYER_POSITION_DISTRIBUTION)
            for (var i = 0; i < count; i++)
                roster.AddPlayer(PlayerCreator.instance.CreatePlayer(position, type));
        return new(roster);
    }

    /// <summary>250 coaches, role by role.</summary>
    public static CoachData[] GenerateCoachClass() =>
    [
        .. TeamAssetManager.COACH_POSITION_DISTRIBUTION
            .SelectMany(static group => Enumerable.Range(0, group.Count), static (group, _) => CoachCreator.CreateCoach(group.Role)),
    ];

    static string[] LoadNames(string bank) =>
        AssetManager.SplitAndTrimTextFile(World.Current.Assets.LoadBundle("players")?.Get<string>(bank) ?? "");

    static Bundle? BundleOf(int team) => World.Current.Assets.LoadBundle($"teams/team_{team}");
}
