using System;

namespace ZentrikFootball;

/// <summary>The draft screen. During the season it is for studying the class; afterwards the user makes his picks here.</summary>
public sealed class DraftManager : HubWindow
{
    const float PageTop = Top + Measures.ControlHeight + 8;

    static readonly Position[] filters =
        [Position.QB, Position.RB, Position.TE, Position.WR, Position.OL, Position.DL, Position.LB, Position.DB, Position.K, Position.P];

    static readonly EmptyNote whenEmpty = new(Icon.Person, "No prospect is left at this position");

    public Label round_Txt = null!, pick_Txt = null!;
    public Button draftButton = null!, confirmButton = null!;
    public SceneObject[] pages = [];

    TabStrip tabs = null!;
    PlayerBrowser browser = null!;
    DraftGuidePage guide = null!;
    DraftPicksPage picks = null!;
    DraftSummaryPage summary = null!;
    HubDialog confirmation = null!;
    PlayerDisplaySlot chosen = null!;

    protected override Control? DefaultControl => tabs.Index == 0 ? browser.Table.SelectedButton : null;

    protected override void Build(Layout window)
    {
        AddBanner("Draft");
        AddAnnouncement();
        round_Txt = window.Caption(Left + FullWidth - 300, 30, 300, "", Align.Right);
        pick_Txt = window.Text(Left + FullWidth - 300, 62, 300, "", TextStyle.Title, Align.Right);
        tabs = new(window, Left, Top, FullWidth, ["Draft players", "Team guide", "Team summary", "Draft summary"], ShowTab);
        BuildPlayersPage(AddTab("prospects", out var playerCommands));
        playerCommands.Bumpers("position", browser.Tabs.Step);
        guide = new(AddTab("team guide", out _), PageTop);
        picks = new(AddTab("team summary", out _), PageTop);
        summary = new(AddTab("draft summary", out var summaryCommands), PageTop);
        summaryCommands.Bumpers("round", summary.StepRound);

        confirmation = AddDialog("Draft this player?", 600, 320);
        chosen = new(confirmation.Body, HubDialog.Padding, 84, confirmation.InnerWidth, 130);
        confirmButton = confirmation.AddConfirm("Draft him", DraftPlayer_User);
    }

    protected override void Open()
    {
        if (!Data.draftStarted)
            Banner.ShowLeague(Standings.WholeLeague);
        SetRoundAndPickText();
        tabs.Select(0);
    }

    protected override void Leave()
    {
        if (League.Calendar.IsSeasonOver())
            Franchise.ShowDashboardTab();
        else
            Franchise.ShowFrontOfficeTab();
    }

    static bool IsScouted(RosterPlayer prospect) => prospect.Roster.scoutingPointsUsed![prospect.Slot] > 0;

    static void FillLine(HubLine line, RosterPlayer prospect)
    {
        var (prospects, slot) = prospect;
        var ratings = TeamAttributes.GetAttributeOrder(prospect.Position)!.Select(TeamAttributes.GetAttributeRating);
        PlayerBrowser.FillRatings(line, prospect, prospects.estimatedOverall![slot],
            ratings.Select(rating => prospects.GetEstimatedRating(slot, rating)));
        if (IsScouted(prospect))
            line.Tint(Palette.Yellow);
    }

    Layout AddTab(string name, out HubCommands commands)
    {
        var page = AddPage(name, out commands);
        commands.Triggers("tab", tabs.Step);
        pages = [.. pages, page.SceneObject];
        return page;
    }

    void BuildPlayersPage(Layout page)
    {
        browser = new(page, PlayerBrowser.RatingColumns, whenEmpty, PageTop, positions: filters)
        {
            FindPlayers = position => League.Draft.FindProspects(position),
            FillLine = FillLine,
        };
        page.Text(Left + 840, Measures.ContentBottom - 26, 170, "Yellow: scouted", TextStyle.Note, Align.Right, Palette.Yellow);
        browser.Table.Highlighted = SetPlayer;
        browser.Table.Picked = _ => draftButton.Press();
        draftButton = browser.Card.AddButton("Draft player", () =>
        {
            DraftGuidePage.ShowProspect(chosen, browser.Table.Selected);
            confirmation.Show(confirmButton);
        });
    }

    void ShowTab(int tab)
    {
        pages.ShowOnly(tab);
        Action[] fills = [() => ShowProspects(0), () => guide.Show(League), () => picks.Show(League), () => summary.Show(League)];
        fills[tab]();
        SelectDefault();
    }

    /// <summary>Opens that position, or the next one at which somebody is left.</summary>
    void ShowProspects(int filter) => browser.Tabs.Select(Enumerable.Range(filter, filters.Length)
        .Select(static next => next % filters.Length)
        .FirstOrDefault(next => League.Draft.FindProspects(filters[next]).Any()));

    void SetRoundAndPickText()
    {
        var pick = League.Draft.OverallPickOf(Data.draftRound, Data.currentPickIndexInRound);
        (round_Txt.Text, pick_Txt.Text, var caption) = Data switch
        {
            { draftStarted: false } => ($"{League.Calendar.SeasonYear}", "DRAFT", "After the season"),
            { draftCompleted: true } => ("DRAFT", "COMPLETED", "Draft completed"),
            _ => ($"ROUND  {Data.draftRound + 1}", $"PICK  {pick}", "Draft player"),
        };
        draftButton.IsInteractable = League.Draft.IsUsersTurn;
        draftButton.SetCaption(caption);
    }

    void SetPlayer(RosterPlayer prospect)
    {
        browser.Card.Show(prospect, PortraitPlate.NoClub);
        browser.Card.Note.Text = DraftGuidePage.EstimateOf(prospect) + (IsScouted(prospect) ? " (SCOUTED)" : "")
            + $"\nTEAM NEEDS: {DepthChartManager.FindTeamPositionNeeds(League.UserRoster, League.UserDepthChart)}";
    }

    void DraftPlayer_User()
    {
        confirmation.Hide();
        var prospect = browser.Table.Selected;
        League.Draft.DraftPlayer_User(prospect.Slot);
        Commit($"YOU DRAFTED {prospect.FullName}, {prospect.Position}, OVR: {prospect.Grade}");
        if (Data.draftCompleted)
        {
            Franchise.ShowDashboardTab();
            return;
        }
        SetRoundAndPickText();
        ShowProspects(browser.Tabs.Index);
    }
}
