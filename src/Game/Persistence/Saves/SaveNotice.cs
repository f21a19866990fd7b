namespace ZentrikFootball;

/// <summary>One sentence about saved files at the top of whatever screen is shown. It takes no input and outlasts scene changes.</summary>
public sealed class SaveNotice : Component
{
    const int LayerOrder = 1100;
    const float SecondsShown = 8;
    const float Width = 1040;

    static readonly WorldSlot<SaveNotice> current = new();

    public SceneObject banner = null!;
    public Label messageLabel = null!;

    double shownUntil;

    public static void Show(string text)
    {
        var notice = current.Value is { } known && known ? known : current.Value = Build();
        notice.messageLabel.Text = text;
        notice.shownUntil = World.Current.Clock.RealTime + SecondsShown;
        notice.banner.SetActive(true);
    }

    protected override void OnFrame() => banner.SetActive(SceneObject.World.Clock.RealTime < shownUntil);

    static SaveNotice Build()
    {
        var screen = Layout.Screen("Save Notice", LayerOrder, takesFocus: false);
        screen.SceneObject.KeepAcrossScenes();
        var notice = screen.Add<SaveNotice>();
        var banner = screen.Area((screen.Width - Width) / 2, Measures.Gap, Width, Measures.HeadingHeight, "banner");
        banner.Add<Image>().Color = Palette.Danger;
        notice.banner = banner.SceneObject;
        notice.messageLabel = banner.Text(Measures.Gap, banner.Height / 2, Width - 2 * Measures.Gap, "", TextStyle.Body, Align.Center);
        return notice;
    }
}
