namespace ZentrikFootball;

/// <summary>
/// A strip that lists player one's main controls for what he is doing right now. It stands on the score bar, in the place of the
/// formation tab, because the players ahead of the ball are at the top of the picture.
/// </summary>
public sealed class SituationHints : Component
{
    const float Height = 36;

    /// <summary>One for each of <see cref="ControlSheet.Pages"/>.</summary>
    public SceneObject[] strips = [];

    public static void Build(Layout screen) =>
        screen.Add<SituationHints>().strips = [.. ControlSheet.Pages.Select(page => BuildStrip(screen, page))];

    protected override void OnLateFrame()
    {
        var page = FindPage();
        strips.ShowOnly((int?)page ?? -1);
        GUIManager.instance.formationInd.Get<Group>()!.Alpha = page is null ? 1 : 0;
    }

    static SceneObject BuildStrip(Layout screen, ControlSheet.Page page)
    {
        var strip = screen.Area(0, ScoreBarLayout.Top - Height - 4, screen.Width, Height, page.Title).Row(0, Align.Center);
        var plate = strip.Slant(0, 0, 0, Height, Palette.DarkBlue.WithAlpha(.85f)).Inside().Row(24);
        var stack = plate.SceneObject.Get<Stack>()!;
        stack.FitsContent = true;
        stack.Padding = 22;
        foreach (var entry in page.Entries.Where(static entry => entry.Brief.Length > 0))
            entry.AddTo(plate.Text(0, 0, 160, entry.Brief, TextStyle.Caption)).FitsText = true;
        return strip.Hidden();
    }

    static ControlPage? FindPage()
    {
        var isWanted = SavedGameManager.self.gameSettings.TutorialEnabled && Game.HasHumanControl;
        if (!isWanted || Game.IsPlayInactive || !GUIManager.instance.AcceptsMatchInput)
            return null;
        var players = PlayersManager.instance;
        var isDefending = Game.IsPlayerOneOnOffense == Game.IsTurnover;
        var awaitsKick = Game.IsPuntOrKickoff && Game.IsNotTurnover;
        if (isDefending)
            return awaitsKick ? null : ControlPage.Defense;
        if (!players.userPlayer || players.userPlayer != players.ballHolder)
            return null;
        if (!Game.IsPass || Game.BallIsThrown || players.convergeOnBall)
            return ControlPage.Running;
        return MatchManager.instance.buttonPassing ? ControlPage.ButtonPassing : ControlPage.AimedPassing;
    }
}
