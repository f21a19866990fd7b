namespace Engine;

/// <summary>
/// Lets the second half of a double tap reach only what was already there at the first, wherever it lands: it was meant for that.
/// </summary>
sealed class DoubleTapGuard
{
    /// <summary>Real seconds between the two taps.</summary>
    const double Interval = .35;

    /// <summary>What could be tapped the last time, with the texts of list rows: a row may stand for something else now.</summary>
    readonly Dictionary<Control, string> wasThere = [];

    double tappedAt = double.NegativeInfinity;

    public bool TakesTap(Control? control, WidgetList list)
    {
        var now = World.Current.Clock.RealTime;
        var isTaken = now >= tappedAt + Interval || !control || IsOnField(control)
            || wasThere.TryGetValue(control, out var text) && text == TextOf(control);
        tappedAt = now;
        wasThere.Clear();
        foreach (ref readonly var item in list.Items)
            if (item.Widget is Control there)
                wasThere[there] = TextOf(there);
        return isTaken;
    }

    /// <summary>There every tap counts.</summary>
    static bool IsOnField(Control control) => control.SceneObject.InParents<ScreenLayer>() is { TakesFocus: false };

    /// <summary>Other controls may show a new value of their own.</summary>
    static string TextOf(Control control) => control is Button { Look: ButtonLook.Line }
        ? string.Join('\n', control.SceneObject.AllInChildren<Label>().Select(static label => label.Text))
        : "";
}
