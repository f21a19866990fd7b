using System;

namespace ZentrikFootball;

/// <summary>Everything about one coach: career, contract, ratings and badges.</summary>
sealed class CoachDetails
{
    static readonly (string Name, Func<CoachData, int> Value)[] ratings =
    [
        ("Offense", static coach => coach.Offense), ("Defense", static coach => coach.Defense),
        ("Evaluation", static coach => coach.Evaluation), ("Motivation", static coach => coach.Motivation),
        ("Development", static coach => coach.Development), ("Discipline", static coach => coach.Discipline),
    ];

    static readonly (string Name, Func<CoachData, string> Text)[] factLines =
    [
        ("Age", static coach => $"{coach.Age}"),
        ("Career record", static coach => HubText.CareerRecord(coach.CareerWins, coach.CareerLosses)),
        ("Experience", static coach => $"{coach.Experience} YRS"),
        ("Playoff record", static coach => HubText.CareerRecord(coach.PlayoffWins, coach.PlayoffLosses)),
        ("Salary", static coach => Money.Long(IsUnderContract(coach) ? coach.Salary : AskedSalary(coach))),
        ("Playoff appearances", static coach => $"{coach.PlayoffAppearances}"),
        ("Years remaining", static coach => $"{(IsUnderContract(coach) ? coach.YearsRemainingOnContract : 0)} YRS"),
        ("Championships", static coach => $"{coach.Championships}"),
    ];

    static readonly Color emptyBadge = Color.Lerp(Palette.Panel, Palette.DarkBlue, .4f);

    readonly PortraitPlate portrait;
    readonly Label name;
    readonly Label position;
    readonly Label[] facts;
    readonly GradeBar[] bars;
    readonly BadgeDisplay[] badges;

    public CoachDetails(Layout panel)
    {
        const float TextLeft = 236;
        var half = (panel.Width - 56) / 2;
        portrait = new(panel, 16, 16, 200, 224);
        name = panel.Text(TextLeft, 44, panel.Width - TextLeft - 20, "", TextStyle.Title);
        position = panel.Text(TextLeft, 82, panel.Width - TextLeft - 20, "", TextStyle.Label, color: Palette.BrightBlue);
        facts = [.. factLines.Select((fact, i) =>
            panel.ValueLine(TextLeft + i % 2 * 290, 124 + i / 2 * 33, i % 2 == 0 ? 262 : 298, fact.Name))];
        bars = [.. ratings.Select((rating, i) => new GradeBar(panel, 20 + i % 2 * (half + 16), 278 + i / 2 * 38, half, rating.Name, 130))];
        badges = [.. Enumerable.Range(0, 4).Select(i =>
        {
            var place = panel.Tile(16 + i % 2 * (half + 16), 388 + i / 2 * 128, half + 8, 120, emptyBadge);
            place.Caption(0, place.Height / 2, place.Width, "No badge", Align.Center);
            return new BadgeDisplay(place, 0, 0, place.Width, place.Height);
        })];
    }

    /// <param name="coach">Null for a vacant role.</param>
    public void Show(CoachData? coach, CoachPositions role, int team)
    {
        portrait.Show(coach, team);
        name.Text = coach?.FullName ?? "NO COACH ASSIGNED";
        position.Text = HubText.Of(role) + (coach is null ? "" : $"  |  OVR: {HubText.Grade(CoachData.GetOverall(coach, role))}");
        foreach (var (label, fact) in facts.Zip(factLines))
            label.Text = coach is null ? "-" : fact.Text(coach);
        foreach (var (bar, rating) in bars.Zip(ratings))
            bar.Show(coach is null ? null : rating.Value(coach));
        foreach (var (display, badge) in badges.Zip(BadgeDisplay.BadgesOf(coach)))
            display.ShowCoachBadgeData(badge);
    }

    /// <summary>The record of a released coach keeps his old contract.</summary>
    static bool IsUnderContract(CoachData coach) =>
        coach.YearsRemainingOnContract > 0 && FranchiseManager.self.League.Staff.Members.Contains(coach);

    /// <summary>A coach without a contract shows what he would cost.</summary>
    static int AskedSalary(CoachData coach) => ContractCalculator.GetDesiredCoachSalary(coach, coach.CoachPosition, addVariance: false);
}
