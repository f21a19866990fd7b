namespace ZentrikFootball;

/// <summary>A team's players by position, the best first. Tight ends are not listed.</summary>
public sealed class TeamDepthChart(List<PlayerCharacteristics> team)
{
    static readonly string[] positions = ["QB", "WR", "RB", "OL", "DL", "LB", "DB", "K", "P"];

    readonly Dictionary<string, int[]> charts = GetSortedPositionGroups(team)
        .ToDictionary(static group => group.Key, static group => GetPlayerIndexes(group.Value));

    /// <summary>Null for a position that is not listed.</summary>
    public int[]? GetPositionalDepthChart(string position) => charts.GetValueOrDefault(position);

    public void SetPositionalDepthChart(string position, int[] playerIndexes)
    {
        if (charts.ContainsKey(position))
            charts[position] = playerIndexes;
    }

    public static Dictionary<string, List<PlayerCharacteristics>> GetSortedPositionGroups(List<PlayerCharacteristics> team) =>
        positions.ToDictionary(
            static position => position, position => SortByOverallRating(team.FindAll(player => player.GetPosition() == position)));

    public static int[] GetPlayerIndexes(List<PlayerCharacteristics> players) =>
        [.. players.Select(static player => player.GetPlayerIndex())];

    public static List<PlayerCharacteristics> SortByOverallRating(List<PlayerCharacteristics> playersToSort) =>
        TeamCharacteristics.SortByOverallRating(playersToSort);
}
