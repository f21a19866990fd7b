using System;

namespace ZentrikFootball;

/// <summary>
/// A team as its files describe it: texts, players and coaches. Editors, exhibition matches and generated classes use this
/// form; the franchise turns it into <see cref="TeamAttributes"/>.
/// </summary>
public sealed class TeamCharacteristics
{
    public static readonly string[] LIST_OF_OFFENSIVE_POSITIONS = ["QB", "WR", "OL", "TE", "RB", "FB"];
    public static readonly string[] LIST_OF_DEFENSIVE_POSITIONS = ["DL", "LB", "DB"];
    public static readonly string[] LIST_OF_ST_POSITIONS = ["P", "K"];

    static readonly (string Position, int Count)[] starterCounts =
        [("QB", 1), ("WR", 3), ("RB", 1), ("OL", 5), ("DL", 4), ("LB", 4), ("DB", 4), ("K", 1), ("P", 1)];

    readonly TeamFile file;
    CoachData?[]? coachingStaff;
    List<PlayerCharacteristics>? starters;

    /// <summary>Loads a team from its files.</summary>
    public TeamCharacteristics(int teamNumber)
    {
        currentTeamNum = teamNumber;
        file = TeamAssetManager.LoadTeamFile(teamNumber);
        currentRosterFile = TeamAssetManager.LoadTeamRoster(teamNumber);
        coachingStaff = TeamAssetManager.LoadCoachingStaff(teamNumber);
    }

    /// <summary>Players without a club, such as a draft class.</summary>
    public TeamCharacteristics(RosterFile roster) => (currentRosterFile, file) = (roster, new());

    public int currentTeamNum { get; }
    public RosterFile currentRosterFile { get; private set; }

    /// <summary>Every draft class of this kind is team 1, as it is saved.</summary>
    public static TeamCharacteristics GenerateDraftClass() => SavedGameManager.self.LoadTeamCharacteristics(1);

    public string GetCity() => file.GetCity();
    public string GetName() => file.GetName();
    public string GetAbbreviation() => file.GetAbbreviation();
    public string GetFullDisplayName() => $"{GetCity()} {GetName()}".ToUpperInvariant();
    public Color GetLogoAlternate() => file.GetLogoAlternate();
    public Color GetLogoBackground() => file.GetLogoBackground();
    public string GetCustomField() => file.GetCustomField();
    public float GetTeamHashLocation() => file.GetCustomFieldHashLocation();
    public float GetTeamPATLocation() => file.GetCustomFieldPATLocation();
    public string GetOffensivePlaybook() => file.GetOffensivePlaybook();
    public string GetDefensivePlaybook() => file.GetDefensivePlaybook();
    public string GetLeague() => file.GetLeague();
    public bool IsScoreboardLogoFlipped() => file.IsScoreboardLogoFlipped();

    public void SetCity(string value) => file.SetCity(value);
    public void SetName(string value) => file.SetName(value);
    public void SetAbbreviation(string value) => file.SetAbbreviation(value);
    public void SetOffensivePlaybook(string value) => file.SetOffensivePlaybook(value);
    public void SetDefensivePlaybook(string value) => file.SetDefensivePlaybook(value);
    public void SetCustomField(string value) => file.SetCustomField(value);
    public void SetTeamHashLocation(string value) => file.SetCustomFieldHashLocation(value);
    public void SetTeamPATLocation(string value) => file.SetCustomFieldPATLocation(value);

    public int GetTeamNumber() => currentTeamNum;

    public CoachData?[]? GetCoachingStaff() => coachingStaff;

    public void SetCoachingStaff(CoachData?[]? staff) => coachingStaff = staff;

    /// <summary>The starters stay those that were found before.</summary>
    public void SetRosterFile(RosterFile roster) => currentRosterFile = roster;

    public int CountOfPlayersOnTeam() => currentRosterFile.Length();

    public PlayerCharacteristics GetPlayerAt(int i) => currentRosterFile.GetPlayerAt(i);

    public PlayerCharacteristics? GetPlayerByIndex(int playerIndex) => currentRosterFile.GetPlayerByIndex(playerIndex);

    public void UpdatePlayer(int playerIndex, PlayerCharacteristics player) => currentRosterFile.SetPlayer(playerIndex, player);

    /// <summary>He gets the next player index and a free number.</summary>
    public void AddPlayerToTeam(PlayerCharacteristics player)
    {
        player.SetPlayerIndex(CountOfPlayersOnTeam());
        player.SetJerseyNumber(FindOpenNumberForPosition(player.GetPosition()));
        currentRosterFile.AddPlayer(player);
    }

    /// <summary>One that nobody wears, if possible of those for the position.</summary>
    public int FindOpenNumberForPosition(string? position)
    {
        var worn = currentRosterFile.GetAllPlayers().Select(static player => player.GetJerseyNumber()).ToHashSet();
        return JerseyNumbers.FindFree(position, worn.Contains);
    }

    /// <summary>The best players of each group. Found once and then kept, whatever happens to the roster.</summary>
    public List<PlayerCharacteristics> GetStarters() => starters ??=
    [
        .. starterCounts.SelectMany(
            group => SortByOverallRating(currentRosterFile.GetAllPlayers().FindAll(player => player.GetPosition() == group.Position))
            .Take(group.Count)),
    ];

    /// <summary>Best first, in place. Equals keep their order.</summary>
    public static List<PlayerCharacteristics> SortByOverallRating(List<PlayerCharacteristics> list)
    {
        PlayerCharacteristics[] sorted = [.. list.OrderByDescending(static player => player.GetOverallRating())];
        for (var i = 0; i < sorted.Length; i++)
            list[i] = sorted[i];
        return list;
    }

    public List<PlayerCharacteristics> SortByOverallRating() => SortByOverallRating(currentRosterFile.GetAllPlayers());

    /// <summary>Overall, offense, defense and special teams.</summary>
    public int[] CalculateTeamRatings() =>
        [CalculateTeamOverallRating(), CalculateOffenseOverallRating(), CalculateDefenseOverallRating(),
        CalculateSpecialTeamsOverallRating()];

    public int CalculateTeamOverallRating() => Mean(GetStarters());

    public int CalculateOffenseOverallRating() => Mean(LIST_OF_OFFENSIVE_POSITIONS);

    public int CalculateDefenseOverallRating() => Mean(LIST_OF_DEFENSIVE_POSITIONS);

    public int CalculateSpecialTeamsOverallRating() => Mean(LIST_OF_ST_POSITIONS);

    public void setPlayerAsEdited(int playerIndex, string fieldName) => GetPlayerByIndex(playerIndex)?.setAsEdited(fieldName);

    public void setPlayerUnEdited(int playerIndex) => GetPlayerByIndex(playerIndex)?.setUnedited();

    /// <summary>Player indexes of everybody with a marked field.</summary>
    public List<int> getEditedPlayers() =>
        [.. currentRosterFile.GetAllPlayers().Where(static player => player.getEditedFields().Count > 0)
            .Select(static player => player.GetPlayerIndex())];

    int Mean(string[] positions) => Mean(GetStarters().FindAll(player => positions.Contains(player.GetPosition())));

    static int Mean(List<PlayerCharacteristics> group) =>
        group.Count == 0 ? 0 : group.Sum(static player => player.GetOverallRating()) / group.Count;
}
