namespace ZentrikFootball;

/// <summary>Sums as the hub writes them.</summary>
static class Money
{
    public static string Long(long amount) => ContractCalculator.GetCurrencyDisplay_Long(amount);

    public static string Short(long amount) => ContractCalculator.GetCurrencyDisplay_Short(amount);

    public static string ShortOrDash(long amount) => amount == 0 ? "-" : Short(amount);

    /// <summary>Red when it is below zero.</summary>
    public static void ShowBalance(this Label label, long amount) => label.Show(Long(amount), amount < 0 ? Palette.Red : Color.White);

    /// <summary>Green for a gain and red for anything else.</summary>
    public static Color ColorOf(long balance) => balance > 0 ? Palette.Green : Palette.Red;
}
