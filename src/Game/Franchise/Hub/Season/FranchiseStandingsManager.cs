using System;

namespace ZentrikFootball;

/// <summary>The table of one tier, with the places that lead into its playoffs and into the relegation game.</summary>
public sealed class FranchiseStandingsManager : HubWindow
{
    const float TableTop = Top + Measures.ControlHeight + Measures.Gap, TableHeight = 560;

    static readonly TableColumn[] columns =
    [
        new("#", 70), new("", 60), new("Team", 480, Align.Left), new("Record", 150), new("Points +/-", 150), new("Streak", 150),
        new("Win %", 150),
        new("", 270, Align.Left),
    ];

    public Label promotionPlayoff_Txt = null!, demotionPlayoff_Txt = null!;
    public SceneObject demotionPlayoff_GO = null!;

    HubTable<(int Team, TeamSeasonStats Season)> table = null!;
    TabStrip tiers = null!;
    Label promotionRule = null!;

    int ShowingTier => tiers.Index + 1;

    protected override void Build(Layout window)
    {
        AddBanner("");
        tiers = new(window, Left, Top, 900, ["Tier 1", "Tier 2", "Tier 3"], _ => SetStandings());
        table = new(window, Left, TableTop, FullWidth, TableHeight, columns);
        var legend = window.Panel(Left, TableTop + TableHeight + Measures.Gap, FullWidth, 76);
        legend.Fill(20, 14, 6, 48, Palette.Green);
        promotionPlayoff_Txt = legend.Text(38, 25, 700, "", TextStyle.Label);
        promotionRule = legend.Advice(38, 38, 760, 28);
        var demotion = legend.Section("relegation");
        demotionPlayoff_GO = demotion.SceneObject;
        demotion.Fill(820, 14, 6, 48, Palette.Red);
        demotionPlayoff_Txt = demotion.Text(838, 25, 640, "TIER DEMOTION PLAYOFFS", TextStyle.Label);
        demotion.Advice(838, 38, 640, 28, "The last club defends its place against the champion of the tier below.");
        Commands.Action4("Change tier", () => tiers.StepAround(-1));
    }

    protected override void Open() => tiers.Select(Data.currentTier - 1);

    void SetStandings()
    {
        var teams = League.Standings.GetRegularSeasonTable(ShowingTier);
        var hasRelegation = ShowingTier < LeagueSchedule.Tiers[^1];
        var qualifiers = League.Playoffs.FindQualifiers(ShowingTier);
        var defender = hasRelegation ? League.Playoffs.FindDefender(ShowingTier) : Fixture.Undecided;
        Banner.ShowLeague(ShowingTier);
        Banner.Title.Text = $"{League.Calendar.SeasonYear} {HubText.TitleOfTable(League, ShowingTier)}";
        promotionPlayoff_Txt.Text = ShowingTier == 1 ? "TIER 1 CHAMPIONSHIP PLAYOFFS" : "TIER PROMOTION PLAYOFFS";
        promotionRule.Text = ShowingTier == 1 ? "The first eight play for the title of the league."
            : $"The first four play for the title; the champion then plays for a place in tier {ShowingTier - 1}.";
        demotionPlayoff_GO.SetActive(hasRelegation);
        table.Show(teams, (line, entry) =>
        {
            var (team, season) = entry;
            var rank = teams.IndexOf(entry) + 1;
            var (status, color) = qualifiers.Contains(team) ? ("Playoffs", Palette.Green)
                : team == defender ? ("Relegation game", Palette.Red) : ("", Color.Clear);
            line.Set(rank, "", HubText.Club(team), HubText.Record(season), HubText.Signed(season.teamPlusMinus), "",
                HubText.WinPercentage(season.wins, season.losses));
            line.ShowTeam(1, team);
            HubText.ShowStreak(line.Cells[5], season.streak);
            line.Cells[7].Show(status, color);
            line.Marker.Color = color;
            line.Highlight(team == League.UserTeam);
        });
    }
}
