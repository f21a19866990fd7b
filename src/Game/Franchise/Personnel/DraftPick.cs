namespace ZentrikFootball;

/// <summary>A pick in a draft to come.</summary>
/// <param name="Round">Counted from 0.</param>
/// <param name="Year">0 for the next draft, up to 2.</param>
public readonly record struct DraftPick(int Round, int Year)
{
    public const int YearsAhead = 3;

    /// <summary>In a trade, where a player is worth about his overall rating.</summary>
    public int Value => 90 - 11 * Round - 3 * Year;

    public string RoundText => $"{Round + 1}{Round switch { 0 => "ST", 1 => "ND", 2 => "RD", _ => "TH" }} ROUND PICK";
}
