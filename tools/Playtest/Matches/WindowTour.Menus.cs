namespace ZentrikFootball.Playtest;

// The menus, the popups between plays and the breaks.
public sealed partial class WindowTour
{
    const int BannerFrames = 30;

    void VisitMenus()
    {
        FillStatistics();
        Show("pause", "key Escape");
        Show("game-statistics", "click Game statistics");
        Do("key Escape\nclick Player statistics");
        foreach (var category in Enum.GetNames<StatCategory>())
            Show($"player-statistics-{category.ToLowerInvariant()}", $"click {category}");
        Show("options-audio", "key Escape\nclick Options");
        foreach (var page in (string[])["Video", "Game", "Penalties"])
            Show($"options-{page.ToLowerInvariant()}", $"click {page}");
        Show("options-list", "click Game\nclick Aim with a circle");
        Do("key Escape Escape\nclick Controls\nkey Left Left Left Left Left Left");
        foreach (var page in Enum.GetValues<ControlPage>())
            Show($"controls-{(int)page + 1}", page == 0 ? "" : "key Right");
        Show("feedback", "key Escape\nclick Send feedback\nclick What would you like\ntype More snow, please.\nclick Send");
        Show("confirm-exit", "click Cancel\nclick Exit game");
        Do("key Escape Escape");
        session.SkipToFirstDown(MatchSide.User);
        InjuryManager.CreateAndSetPlayerInjury(MatchSide.User.Roster, MatchSide.User.DepthChart, 1, true);
        Show("depth-chart", "key B Enter Down");
        var injured = Array.FindIndex(Gui.depthChartWindow.playerLines, static line => line.isInjured);
        Show("depth-chart-injured", string.Concat(Enumerable.Repeat("key Down\n", injured - 1)));
        Do("key Escape");
    }

    void VisitPopups()
    {
        Gui.injuryPopup.ShowInjuredPlayer(MatchSide.User.Roster, 1, true);
        Gui.injuryPopup.ShowReturningPlayer(MatchSide.User.Roster, 2, true);
        Do("key G\nwait 3");
        foreach (var card in Enum.GetValues<PopupWindow>())
        {
            MatchManager.instance.LastPlay = new()
            {
                Type = card == PopupWindow.QB ? PlayType.Pass : PlayType.Run,
                Spot = card == PopupWindow.DEF ? -1 : 1,
                Passer = 0,
                Attacker = 0,
                Defender = 0,
            };
            for (var tries = 0; tries == 0 || PopupStats.self.popWindowChoice != card && tries < 100; tries++)
                PopupStats.self.UpdateStats();
            PopupStats.self.ShowWindow();
            Show($"stats-{card.ToString().ToLowerInvariant()}");
        }
        Gui.feedback.feedbackSuccess.SetActive(true);
        Show("feedback-sent");
        Gui.feedback.CloseFeedbackSuccess();
        ShowMessageScript.self.ShowMessage("WE'LL BE RIGHT BACK AFTER THIS ...", BannerFrames);
        Show("banner");

        Flag(PenaltyType.Encroachment, MatchSide.Comp);
        Show("penalty");
        Do("click Accept\nuntil select a formation");
        ShowMessageScript.self.ShowMessage("TWO MINUTE WARNING", BannerFrames);
        Show("banner-over-play-calling");
        session.SkipToFirstDown(MatchSide.Comp);
        Do("key G\nwait 1");
        Flag(PenaltyType.Encroachment, MatchSide.User);
        session.StepUntil(static () => Gui.penaltyGUI.penaltyAccept.Fill != Gui.penaltyGUI.penaltyDecline.Fill);
        Show("penalty-computer-decides");
        FinishPlay();

        static void Flag(PenaltyType type, MatchSide side)
        {
            PenaltyManager.instance.CallPenalty(type, side, side.RecordOf(20));
            PenaltyManager.instance.StopPlayBeforeSnap(0);
        }
    }

    void VisitBreaks()
    {
        PlayCallingScreens.Hide();
        Gui.quarterWindow.ShowWindow(MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score, "End of the third quarter", 2);
        Show("quarter");
        Gui.quarterWindow.HideWindow();
        Gui.ShowHalftime();
        Show("halftime");
        Gui.gsw_halftimeButton.SetActive(false);
        Gui.ShowEndOfGame();
        Show("final");
    }

    /// <summary>Figures as wide as a match can make them.</summary>
    static void FillStatistics()
    {
        Fill(MatchSide.User.TeamStats, 48, 213, 388);
        Fill(MatchSide.Comp.TeamStats, 20, 104, 260);
        (Gui.awayScoreTxt.Text, Gui.homeScoreTxt.Text) = ("48", "20");

        static void Fill(TeamGameStats team, int score, int rushYards, int passYards)
        {
            (team.score, team.rushYards, team.passYards) = (score, rushYards, passYards);
            (team.totalRunPlays, team.totalPassPlays) = (rushYards / 5, passYards / 8);
        }
    }
}
