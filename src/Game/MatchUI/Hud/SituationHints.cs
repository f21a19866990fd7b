namespace ZentrikFootball;

/// <summary>
/// A strip that lists a player's main controls for what he is doing right now. It stands on the score bar, in the place of the formation
/// tab, because the players ahead of the ball are at the top of the picture. Of two players each has his own, marked with the color of his
/// name plates.
/// </summary>
public sealed class SituationHints : Component
{
    const float Height = 36, Gap = 4;

    /// <summary>One strip for each of <see cref="ControlSheet.Pages"/>.</summary>
    readonly List<(MatchSide Side, SceneObject[] Strips)> players = [];

    public static void Build(Layout screen)
    {
        var hints = screen.Add<SituationHints>();
        var top = ScoreBarLayout.Top;
        foreach (var side in PlayCallingScreens.Sides.Reverse()) // from the lowest strip up
        {
            top -= Height + Gap;
            hints.players.Add((side, [.. ControlSheet.Pages.Select(page => hints.BuildStrip(screen, top, page, side))]));
        }
    }

    protected override void OnLateFrame()
    {
        var isShown = false;
        foreach (var (side, strips) in players)
        {
            var page = FindPage(side);
            strips.ShowOnly((int?)page ?? -1);
            isShown |= page is not null;
        }
        GUIManager.instance.formationInd.Get<Group>()!.Alpha = isShown ? 0 : 1;
    }

    SceneObject BuildStrip(Layout screen, float top, ControlSheet.Page page, MatchSide side)
    {
        var strip = screen.Area(0, top, screen.Width, Height, page.Title).Row(0, Align.Center);
        if (Game.IsPlayerVsPlayer)
            AddName(strip, side.IsUser ? "P1" : "P2", NamePlate.ColorOf(side));
        var plate = strip.Slant(0, 0, 0, Height, Palette.DarkBlue.WithAlpha(.85f)).Inside().Row(24);
        var stack = plate.SceneObject.Get<Stack>()!;
        stack.FitsContent = true;
        stack.Padding = 22;
        var touchFilter = plate.Add<TouchFilter>();
        foreach (var entry in page.Entries.Where(static entry => entry.Brief.Length > 0))
        {
            var label = plate.Text(0, 0, 160, entry.Brief, TextStyle.Caption);
            entry.AddTo(label).FitsText = true;
            if (!entry.WorksByTouch)
                touchFilter.HideByTouch(label.SceneObject);
        }
        strip.SceneObject.ShowHintsTo(() => side.Control.User);
        return strip.Hidden();
    }

    static void AddName(Layout strip, string name, Color color)
    {
        const float Width = 64;
        strip.Slant(0, 0, Width, Height, color).Inside()
            .Text(0, Height / 2, Width, name, TextStyle.Caption, Align.Center, Palette.On(color));
    }

    static ControlPage? FindPage(MatchSide side)
    {
        // Without his controller he would be shown player one's keys.
        if (!side.IsUser && !UserManager.instance.IsControllerAttached(Player.Two))
            return null;
        var isWanted = SavedGameManager.self.gameSettings.TutorialEnabled && Game.HasHumanControl;
        if (!isWanted || Game.IsPlayInactive || !GUIManager.instance.AcceptsMatchInput)
            return null;
        var players = PlayersManager.instance;
        var isDefending = side.IsOnOffense == Game.IsTurnover;
        var awaitsKick = Game.IsPuntOrKickoff && Game.IsNotTurnover;
        if (isDefending)
            return awaitsKick ? null : ControlPage.Defense;
        if (side.Control.Current is not { } player || player != players.Carrier)
            return null;
        if (!Game.IsPass || Game.BallIsThrown || players.convergeOnBall)
            return ControlPage.Running;
        return side.Control.IsButtonPassing ? ControlPage.ButtonPassing : ControlPage.AimedPassing;
    }
}
