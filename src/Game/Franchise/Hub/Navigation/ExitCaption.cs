namespace ZentrikFootball;

/// <summary>While its object is shown, the title's back button says that it leaves the franchise.</summary>
public sealed class ExitCaption : Component
{
    public HintBar backButton = null!;

    protected override void OnEnabled() => backButton.Rename("Leave franchise");

    protected override void OnDisabled()
    {
        if (backButton)
            backButton.Rename("Back");
    }
}
