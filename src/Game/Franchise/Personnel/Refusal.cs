namespace ZentrikFootball;

/// <summary>Why something was not done, in the words that the user reads.</summary>
public sealed record Refusal(string Title, string Message = "")
{
    public const string InsufficientFunds = "INSUFFICIENT FUNDS";

    public static readonly Refusal NoRosterSpot =
        new("NO ROSTER SPOTS AVAILABLE", "YOU MUST RELEASE SOME OF YOUR PLAYERS BEFORE YOU CAN SIGN NEW ONES.");
}
