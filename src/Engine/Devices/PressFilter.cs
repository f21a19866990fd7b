namespace Engine;

/// <summary>
/// One press, one action. A press belongs to the moment for which it was meant, which is what the player saw as he gave it.
/// <list type="bullet">
/// <item>In its own frame it counts until something acts on it, and so changes the moment.</item>
/// <item>The rest of a double or triple press counts nowhere once things have moved on. Opening something isn't moving on.</item>
/// </list>
/// Nobody reports a change: <see cref="InputDevices.FindMoment"/> is asked at the beginning of each frame, and with every press.
/// </summary>
sealed class PressFilter(int buttons)
{
    // Real seconds, for each button: of its last press, and of the first one in the same series.
    readonly double[] pressedAt = [.. Enumerable.Repeat(double.NegativeInfinity, buttons)], startedAt = new double[buttons];

    Func<PressMoment> findMoment = static () => default;

    /// <summary>When the frame began.</summary>
    PressMoment moment;

    /// <summary>Real seconds. Never, if the player has opened something since: then he knows where he is.</summary>
    double movedOnAt = double.NegativeInfinity;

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
            movedOnAt = now.HasMovedOnFrom(moment) ? Now : double.NegativeInfinity;
        moment = now;
    }

    public void OnPress(int button)
    {
        if (Now >= pressedAt[button] + WidgetHost.DoublePressInterval)
            startedAt[button] = Now;
        pressedAt[button] = Now;
    }

    /// <summary>Whether a press of this frame still counts.</summary>
    public bool Allows(int button) => !IsLeftOver(button) && findMoment() == moment;

    /// <summary>Whoever presses on and on is heard again after a while.</summary>
    bool IsLeftOver(int button) =>
        startedAt[button] < movedOnAt && (moment.NeedsLook || Now < movedOnAt + PressSeries.LongestSeries);
}
