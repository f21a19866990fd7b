namespace ZentrikFootball;

/// <summary>Spells out the headers of a table of ratings.</summary>
static class RatingLegend
{
    /// <summary>As many as fit into a table's footer. The first columns are those that matter at the position.</summary>
    const int Explained = 5;

    public static string NameOf(int attribute) => PlayerAttribute.Of(TeamAttributes.GetAttributeRating(attribute)).Name;

    public static string For(Position position) => string.Join("     ", TeamAttributes.GetAttributeOrder(position)!
        .Take(Explained)
        .Select(static attribute => Entry(TeamAttributes.GetAttributeAbbreviation(attribute), NameOf(attribute)))
        .Prepend(Entry("OVR", "Overall")));

    static string Entry(string header, string name) => $"<color=#ffffff>{header}</color> {name}";
}
