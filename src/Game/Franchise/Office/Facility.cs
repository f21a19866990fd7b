namespace ZentrikFootball;

/// <summary>One row of the table "facilities".</summary>
/// <param name="FullPrice">Of installing it new.</param>
public sealed record Facility(FacilityItem Item, string Category, int FullPrice, string Description)
{
    /// <summary>By <see cref="FacilityItem"/>.</summary>
    public static readonly Facility[] All =
    [
        .. RuleTable.Read("facilities")
            .Select(static row => new Facility(row.Enum<FacilityItem>("item"), row["category"], row.Int("price"), row["description"])),
    ];

    public string Name => Common.EnumToString(Item.ToString());
}
