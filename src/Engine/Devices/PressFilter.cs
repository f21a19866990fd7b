namespace Engine;

/// <summary>
/// One press does one thing: it belongs to the <see cref="PressMoment"/> that the player saw as he gave it.
/// In its own frame it counts until something has acted on it, and has changed the moment with that.
/// Once things have moved on, the rest of a double or triple press counts nowhere. Opening a panel isn't moving on.
/// Nobody reports changes: <see cref="InputDevices.FindMoment"/> is asked as each frame begins, and again with every press.
/// </summary>
sealed class PressFilter(int buttons)
{
    /// <summary>
    /// Real seconds for which whoever presses on and on chooses nothing where he has to look first. Without an end, a hammered button would
    /// never get him any further.
    /// </summary>
    const double LongestLook = 3;

    // Real seconds, for each button: of its last press, and of the first one in the same series.
    readonly double[] pressedAt = [.. Enumerable.Repeat(double.NegativeInfinity, buttons)], startedAt = new double[buttons];

    Func<PressMoment> findMoment = static () => default;

    /// <summary>As the frame began.</summary>
    PressMoment moment;

    /// <summary>Real seconds. Whoever has opened something since then knows where he is, and nothing is left over.</summary>
    double movedOnAt = double.NegativeInfinity;

    /// <summary>The button pressed in this frame, and the one that moved things on. Null if they did so by themselves.</summary>
    int? latest, cause;

    static double Now => World.Current.Clock.RealTime;

    public void Follow(Func<PressMoment> find)
    {
        findMoment = find;
        moment = find();
    }

    public void BeginFrame()
    {
        var now = findMoment();
        if (now != moment)
            (movedOnAt, cause) = (now.HasMovedOnFrom(moment) ? Now : double.NegativeInfinity, latest);
        (moment, latest) = (now, null);
    }

    public void OnPress(int button)
    {
        if (Now >= pressedAt[button] + WidgetHost.DoublePressInterval)
            startedAt[button] = Now;
        pressedAt[button] = Now;
        latest = button;
    }

    /// <summary>Whether a press of this frame still counts.</summary>
    public bool Allows(int button) => !IsLeftOver(button) && findMoment() == moment;

    /// <summary>Whoever presses on and on is heard again after a while, and later where he has to look first.</summary>
    bool IsLeftOver(int button) =>
        startedAt[button] < movedOnAt && (cause is null || cause == button)
        && Now < movedOnAt + (moment.NeedsLook ? LongestLook : PressSeries.LongestSeries);
}
