using static ZentrikFootball.FieldObjectsManager;

namespace ZentrikFootball;

/// <summary>Down, distance and spot as the score bar and the penalty window write them.</summary>
static class DownText
{
    public const int LastDown = 4;

    public static string Ordinal(int down) => down switch { 2 => "2nd", 3 => "3rd", 4 => "4th", _ => "1st" };

    /// <summary>Whole yards, or inches.</summary>
    public static string Distance(float from, float to) => to - from < ONE_YARD_LENGTH ? "IN" : $"{ConvertDistanceToYards(to - from)}";

    public static string ToGo(float spot, float lineToGain) => lineToGain >= GOAL_LINE ? "GOAL" : Distance(spot, lineToGain);

    public static string NewSeries(float spot) => Next(1, ToGo(spot, spot + FieldMarkers.Series), spot);

    public static string Next(int down, string distance, float spot) =>
        $"{Ordinal(down)} & {distance} from {Spot(spot)}";

    /// <summary>A ball that lies inches from a goal line is on the 1.</summary>
    public static string Spot(float spot) => $"{(spot >= MIDFIELD ? "OPP" : "OWN")} {Math.Max(1, GetYardLineByFieldLocation(spot))}";

    public static string Try(float spot) => $"Kick PAT from OPP {100 - ConvertDistanceToYards(spot)}";
}
