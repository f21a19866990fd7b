namespace ZentrikFootball;

/// <summary>The banner across the top of the screen, above the play: "TOUCHDOWN", "FUMBLE" and the like, one at a time.</summary>
public sealed class ShowMessageScript : Component
{
    const float Height = 96;
    const float Padding = 64;

    /// <summary>A longer text is shrunk, so that the banner stays clear of the pause button.</summary>
    const float MaxWidth = 1000;

    static readonly WorldSlot<ShowMessageScript> current = new();

    public SceneObject banner = null!;
    public Label staticText = null!;

    readonly Queue<(string Text, int Frames)> waiting = [];
    int showTimer;

    public static ShowMessageScript self => current.Value!;

    public bool showingText => showTimer > 0;

    public static void Build(Layout screen)
    {
        var message = screen.Add<ShowMessageScript>();
        var row = screen.Area(0, 16, screen.Width, Height, "banner").SlidingIn().Row(6 - Height * Measures.Slope, Align.Center);
        var faded = Color.Lerp(Palette.BrightBlue, Palette.DarkBlue, .45f);
        row.Slant(0, 0, 30, Height, faded);
        row.Slant(0, 0, 44, Height, Palette.BrightBlue);
        message.staticText = row.Slant(0, 0, 0, Height, Palette.DarkBlue).Add<Label>();
        message.staticText.Style = TextStyle.Hero;
        message.staticText.Align = Align.Center;
        message.staticText.Inset = Padding;
        row.Slant(0, 0, 44, Height, Palette.BrightBlue);
        row.Slant(0, 0, 30, Height, faded);
        message.banner = row.Hidden();
    }

    /// <summary>Waits while another message shows. One that shows or waits already isn't repeated.</summary>
    public void ShowMessage(string m, int numberOfFrames)
    {
        if (!showingText)
            Show(m, numberOfFrames);
        else if (staticText.Text != m && waiting.All(message => message.Text != m))
            waiting.Enqueue((m, numberOfFrames));
    }

    protected override void OnCreated() => current.Value = this;

    protected override void OnFrame()
    {
        if (!showingText || --showTimer > 0)
            return;
        banner.SetActive(false);
        if (waiting.TryDequeue(out var next))
            Show(next.Text, next.Frames);
    }

    void Show(string text, int frames)
    {
        showTimer = frames;
        staticText.Text = text;
        staticText.Box.Width = Math.Min(staticText.NaturalWidth, MaxWidth);
        banner.SetActive(true);
    }
}
