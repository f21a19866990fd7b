namespace ZentrikFootball;

/// <summary>Gives the input, and the bottom bar, to the frontmost page of the franchise: the open one that was built last.</summary>
public sealed class CommandBars : Component
{
    public TitleScreenScript title = null!;

    readonly List<HubCommands> pages = [];

    /// <summary>Whether the frontmost page had anything to select when it came to the front.</summary>
    bool hasControls;

    /// <summary>Adds a hint bar of its own for a page.</summary>
    public HubCommands For(Layout page)
    {
        var hints = BottomBar.AddHints(new((Box)title.bottomBar.Transform), $"hints of {page.SceneObject.Name}")
            .With("Select", ControlGlyph.South, Glyphs.Enter, applies: () => hasControls || WidgetHost.Current.Focus.Current);
        hints.SceneObject.SetActive(false);
        var commands = new HubCommands(page.SceneObject, hints, title.controllerButtonHelp.Length);
        title.controllerButtonHelp = [.. title.controllerButtonHelp, hints.SceneObject];
        pages.Add(commands);
        return commands;
    }

    protected override void OnFrame()
    {
        if (pages.FindLast(static page => page.IsActive) is not { } front)
            return;
        if (!title.controllerButtonHelp[front.BarIndex].ActiveSelf)
        {
            hasControls = front.HasControls;
            title.SetControllerButtonHelp(front.BarIndex);
        }
        if (!TitleScreenScript.IsCovered && !title.franchiseManager.warningWindow.IsVisible())
            front.Poll();
    }
}
