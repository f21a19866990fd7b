namespace ZentrikFootball;

/// <summary>In which order the ratings of a player are shown, by his position.</summary>
static class RatingOrders
{
    static readonly Dictionary<string, PlayerCharacteristic[]> all = Read("rating-orders");
    static readonly Dictionary<string, PlayerCharacteristic[]> columns = Read("rating-columns");

    /// <summary>All seventeen ratings. Null for an unknown position.</summary>
    public static PlayerCharacteristic[]? For(string position) => all.GetValueOrDefault(position);

    /// <summary>Those that a grid shows for a group. Null for an unknown one.</summary>
    public static PlayerCharacteristic[]? ColumnsFor(string position) => columns.GetValueOrDefault(position);

    static Dictionary<string, PlayerCharacteristic[]> Read(string table) =>
        RuleTable.ReadByName(table, "positions", static row => row.Enums<PlayerCharacteristic>("ratings"));
}
