namespace ZentrikFootball;

/// <summary>Why something was not done, in the words that the user reads.</summary>
public sealed record Refusal(string Title, string Message = "")
{
    public const string InsufficientFunds = "INSUFFICIENT FUNDS";

    public static readonly Refusal NoRosterSpot =
        new("NO ROSTER SPOTS AVAILABLE", "YOU MUST RELEASE SOME OF YOUR PLAYERS BEFORE YOU CAN SIGN NEW ONES.");

    public static readonly Refusal TooDearForCredit = new(InsufficientFunds,
        "UNTIL YOUR ROSTER IS FULL, YOU CAN SIGN PLAYERS FOR UP TO "
        + $"{ContractCalculator.GetCurrencyDisplay_Short(FreeAgency.Credit)} AND PAY LATER.");
}
