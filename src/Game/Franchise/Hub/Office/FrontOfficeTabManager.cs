namespace ZentrikFootball;

/// <summary>The state of the staff and the books, and the ways to everything that is not a player.</summary>
public sealed class FrontOfficeTabManager : HubTab
{
    public Label positionsFilled_Txt = null!, unsignedCoaches_Txt = null!;
    public Label funds_Txt = null!, scoutingPoints_Txt = null!, practice_Txt = null!;

    MenuTile practice = null!, staff = null!, scouting = null!, draft = null!;

    protected override void BuildCards(Layout window)
    {
        const float Width = StatusWidth - 48;
        var status = window.Panel(Left, TabTop, StatusWidth, TabHeight, "Club");
        status.Caption(24, 80, Width, "Coaching staff");
        positionsFilled_Txt = status.Text(24, 114, Width, "", TextStyle.Button);
        unsignedCoaches_Txt = status.Text(24, 150, Width, "", TextStyle.Button);
        funds_Txt = AddFact(0, "Available funds");
        practice_Txt = AddFact(1, "Practice intensity");
        scoutingPoints_Txt = AddFact(2, "Scouting points left");
        var tiles = AddMenu(window,
        [
            (Icon.Sliders, "Practice", "Set the intensity and the drills", Franchise.Show<PracticeStrategyManager>),
            (Icon.Person, "Coaching staff", "Renew, promote and hire", Franchise.Show<CoachingStaffManager>),
            (Icon.Building, "Facilities", "Repair and install", Franchise.Show<FacilitiesManager>),
            (Icon.Eye, "Scouting", "Learn about the draft class", Franchise.Show<ScoutingManager>),
            (Icon.Chart, "Finances", "Three years of income and costs", Franchise.Show<FinancialReportsManager>),
            (Icon.Star, "Draft", "Prospects, needs and your picks", Franchise.ShowDraftWindow),
        ]);
        (practice, staff, scouting, draft) = (tiles[0], tiles[1], tiles[3], tiles[5]);

        Label AddFact(int row, string caption)
        {
            status.Fill(24, 196 + row * 152, Width, 1, Palette.Line);
            return status.Fact(24, 238 + row * 152, Width, caption);
        }
    }

    protected override void SetAllCards()
    {
        var roles = CoachingStaff.Roles.Length;
        var vacant = League.Staff.GetNumberOfVacantPositions();
        var expired = League.Staff.GetNumberOfExpiredContracts();
        positionsFilled_Txt.Show($"•  {roles - vacant}/{roles} POSITIONS FILLED", vacant > 0 ? Palette.Yellow : Color.White);
        unsignedCoaches_Txt.Show($"•  {expired} UNSIGNED CONTRACTS", expired > 0 ? Palette.Red : Color.White);
        funds_Txt.Text = Money.Long(League.Finances.Funds);
        practice_Txt.Text = PracticePlan.IntensityWords[League.Practice.Intensity];
        scoutingPoints_Txt.Text = $"{Data.scoutingPointsAvailable.Sum()}";

        practice.ShowAlert(League.Practice.RemainingPoints, "to spend on drills");
        staff.ShowAlert(expired > 0 ? expired : vacant, expired > 0 ? "to renew" : "vacant");
        scouting.ShowAlert(League.Scouting.SpendablePoints, "to spend before the draft");
        draft.ShowAlert(League.Draft.IsUsersTurn ? "It is your pick" : "");
    }
}
