namespace Engine;

/// <summary>
/// A press and the rest of its double or triple click. Presses that follow each other so quickly are all meant for what the first one
/// was meant for.
/// </summary>
public sealed class PressSeries
{
    /// <summary>Real seconds in which all three clicks come. Whoever presses on and on is heard again after it.</summary>
    internal const double LongestSeries = 1.5 * WidgetHost.DoublePressInterval;

    double startedAt = double.NegativeInfinity, repeatedAt = double.NegativeInfinity;

    static double Now => World.Current.Clock.RealTime;

    /// <summary>Whether a press belongs to the series if it comes now.</summary>
    internal bool IsRunning => Now < repeatedAt + WidgetHost.DoublePressInterval && Now < startedAt + LongestSeries;

    public void Start() => startedAt = repeatedAt = Now;

    /// <summary>Notes a press that belongs to the series.</summary>
    internal void Repeat() => repeatedAt = Now;

    /// <summary>Starts a series, unless this press belongs to one.</summary>
    public bool TryStart()
    {
        var isNew = !IsRunning;
        if (isNew)
            Start();
        else
            Repeat();
        return isNew;
    }
}
