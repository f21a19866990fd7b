namespace ZentrikFootball;

/// <summary>
/// What the match passes to a score update: 0 to 2 for a touchdown by the points of its try, 3 for a field goal, or a safety.
/// </summary>
static class ScoreCode
{
    public const int Safety = -2, FieldGoal = 3;

    public static bool IsTouchdown(int code) => code is >= 0 and <= 2;

    /// <summary>The points of the whole scoring drive.</summary>
    public static int Points(int code) => code switch
    {
        Safety => 2,
        FieldGoal => 3,
        _ => IsTouchdown(code) ? 6 + code : 0,
    };
}
