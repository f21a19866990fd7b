namespace ZentrikFootball;

/// <summary>One row of the weather window. It starts from position 0 each time it is shown.</summary>
public abstract class SingleRowOption<T> : GameSetupOptionBase<T> where T : SingleRowOption<T>
{
    public OptionRow row = null!;

    /// <summary>Takes the highlight off this row.</summary>
    public static void HideOption()
    {
        if (instance.row.IsHighlighted)
            instance.row.Group.Highlight(null);
    }

    protected abstract void Apply(int index);

    protected override void OnCreated()
    {
        base.OnCreated();
        row.Applied += Apply;
    }

    protected override void OnEnabled() => row.Select(0);
}
