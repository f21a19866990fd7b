namespace ZentrikFootball;

/// <summary>For touch screens: gives the play-calling screen another size, and arrow buttons for its list and its pages.</summary>
public sealed class PlaybookUIMobileManager : Component
{
    public PlaybookManager playbookManager = null!;

    /// <summary>The screen's panel.</summary>
    public Box playbookRecTransform = null!;

    /// <summary>The on-screen controls; only beside them does the screen need the other height.</summary>
    public SceneObject controls = null!;

    /// <summary>Without another height there is no other width either.</summary>
    public bool overrideHeight, overrideWidth;

    public float height = 400, width = 1000;

    public void ButtonUp()
    {
        if (playbookManager.playSelectWindow.IsActive)
            playbookManager.ScrollPlaySelectUp();
        else
            playbookManager.ScrollFormationUp();
    }

    public void ButtonDown()
    {
        if (playbookManager.playSelectWindow.IsActive)
            playbookManager.ScrollPlaySelectDown();
        else
            playbookManager.ScrollFormationDown();
    }

    protected override void OnEnabled()
    {
        if (!overrideHeight)
            return;
        if (controls.IsActive)
            playbookRecTransform.Height = height;
        if (overrideWidth)
            playbookRecTransform.Width = width;
    }
}
