using System;

namespace ZentrikFootball;

/// <summary>One region at a time: its scout and his points, and its prospects at the positions that he looks for.</summary>
public sealed class ScoutingManager : HubWindow
{
    const float ScoutWidth = 400, TableTop = Top + Measures.ControlHeight + Measures.Gap;

    static readonly ScoutingRegion[] allRegions = Enum.GetValues<ScoutingRegion>();

    static readonly TableColumn[] columns =
        [new("Prospect", 240, Align.Left), new("Pos", 70), new("Est OVR", 90), new("Scouted", 150), new("", 70), new("Spent", 80)];

    static readonly EmptyNote whenEmpty = new(Icon.Eye, "No prospect fits the focus", "Choose other positions with Change focus.");

    public Label scoutingFocus_Txt = null!;
    public Image scoutingRegion_Img = null!;
    public Button spendScoutPoint_Btn = null!;

    TabStrip regions = null!;
    HubTable<int> table = null!;
    PlayerDisplaySlot scout = null!;
    GradeBar scoutRating = null!;
    Image[] points = [];
    Label pointsLeft = null!;
    PlayerPanel prospect = null!;
    ScoutingFocusDialog focus = null!;
    ScoutingReportDialog report = null!;

    protected override Control? DefaultControl => table.SelectedButton;

    ScoutingRegion Region => allRegions[regions.Index];

    protected override void Build(Layout window)
    {
        const float TableLeft = ScoutWidth + Measures.Gap, Height = Measures.ContentBottom - TableTop;
        AddBusinessBanner("Scouting");
        var regionNames = Array.ConvertAll(allRegions, static region => HubText.Of(region));
        regions = new(window, Left, Top, PlayerBrowser.TableWidth, regionNames, _ => ShowRegion());
        BuildScout(window.Panel(Left, TableTop, ScoutWidth, Height));
        table = new(window, Left + TableLeft, TableTop, PlayerBrowser.TableWidth - TableLeft, Height, columns, whenEmpty)
        {
            Highlighted = SelectLine,
            Picked = _ => spendScoutPoint_Btn.Press(),
        };
        prospect = new(window, Top);
        spendScoutPoint_Btn = prospect.AddButton("Spend point", () => Franchise.Debounce(SpendScoutingPoint));
        Commands.Triggers("region", regions.Step).Action3("Focus", ShowFocus).Action4("National report", ShowReport);
        focus = new(this, positions =>
        {
            League.Scouting.SetFocus(Region, positions);
            Commit();
            ShowRegion();
        });
        report = new(this, () => Commit());
    }

    protected override void Open() => regions.Select(0);

    protected override void Leave() => Franchise.ShowFrontOfficeTab();

    void BuildScout(Layout panel)
    {
        const float Inner = ScoutWidth - 40;
        scoutingRegion_Img = panel.Picture(60, -20, 280, 280);
        scout = new(panel, 20, 236, Inner, 100);
        scoutRating = new(panel, 20, 362, Inner, "Rating", 90);
        panel.Text(20, 404, 150, "Points", TextStyle.Label, color: Palette.LightGray);
        points = [.. Enumerable.Range(0, Scouting.PointsPerSeason).Select(i => panel.Slant(110 + i * 52, 392, 48, 24, Color.Clear))];
        pointsLeft = panel.Text(272, 404, Inner - 252, "", TextStyle.Button, Align.Right);
        panel.Text(20, 446, 90, "Focus", TextStyle.Label, color: Palette.LightGray);
        scoutingFocus_Txt = panel.Text(110, 446, Inner - 90, "", TextStyle.Button);
        panel.Button(20, panel.Height - 128, Inner, "Change focus", ShowFocus);
        panel.Button(20, panel.Height - 68, Inner, "National report", ShowReport);
    }

    void ShowFocus() => focus.Show(Region, League.Scouting.FocusOf(Region));

    void ShowReport() => report.Show(League);

    void ShowRegion() => ShowRegion(selectedProspect: -1);

    void ShowRegion(int selectedProspect)
    {
        var scouting = League.Scouting;
        var prospects = scouting.FindProspects(Region);
        ShowScout(League.Staff[Scouting.RoleOf(Region)]);
        scoutingRegion_Img.Show(HubArt.Map(Region));
        scoutingFocus_Txt.Text = string.Join(", ", scouting.FocusOf(Region));
        pointsLeft.Text = $"{scouting.PointsOf(Region)} left";
        regions.ShowAlerts(tab => scouting.FindObstacle(allRegions[tab]) is null);
        foreach (var (i, marker) in points.Index())
            marker.Color = points.Length - i <= scouting.PointsOf(Region) ? Palette.Green : Palette.Red;
        prospect.Hide();
        table.Frame.Legend.Text =
            Data.draftCompleted ? Scouting.NextClassNote : "The better a prospect is scouted, the truer his estimate.";
        table.Show(prospects, FillLine, prospects.IndexOf(selectedProspect));
        SelectDefault();
    }

    void ShowScout(CoachData? coach)
    {
        scout.Portrait.Show(coach, League.UserTeam);
        scout.SetLines(coach?.FullName ?? "NO SCOUT ASSIGNED", HubText.Of(Scouting.RoleOf(Region)),
            coach is null ? "" : $"AGE: {coach.Age}  |  EXP: {coach.Experience} YRS");
        scoutRating.Show(coach is null ? null : CoachData.GetOverall(coach, Scouting.RoleOf(Region)));
    }

    void FillLine(HubLine line, int slot)
    {
        var prospects = League.DraftClass;
        var known = prospects.scoutPercentage![slot];
        line.Set(prospects.GetFirstLetterAndLastName(slot), prospects.pos[slot], HubText.Grade(prospects.estimatedOverall![slot]), "",
            $"{known}%", prospects.scoutingPointsUsed![slot]);
        line.ShowBar(3, known);
    }

    void SelectLine(int slot)
    {
        var obstacle = League.Scouting.FindObstacle(slot);
        prospect.Show(new(League.DraftClass, slot), PortraitPlate.NoClub);
        prospect.Note.Show(obstacle ?? "A POINT SHARPENS HIS ESTIMATE", obstacle is null ? Color.White : Palette.Orange);
        spendScoutPoint_Btn.IsInteractable = obstacle is null;
    }

    void SpendScoutingPoint()
    {
        var slot = table.Selected;
        League.Scouting.SpendScoutingPoint(slot);
        Commit();
        ShowRegion(slot);
    }
}
