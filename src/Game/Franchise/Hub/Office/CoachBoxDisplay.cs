using System;

namespace ZentrikFootball;

/// <summary>One member of the staff in the promotion dialog, rated for the role that is to be filled.</summary>
sealed class CoachBoxDisplay
{
    const int Columns = 3;
    const float Width = 480, Height = 100;

    readonly PortraitPlate portrait;
    readonly Label name;
    readonly Label ageAndExperience;
    readonly GradeBar rating;

    public CoachBoxDisplay(Layout dialog, CoachPositions role, Action<CoachPositions> choose)
    {
        var (row, column) = Math.DivRem((int)role, Columns);
        var tile = dialog.ButtonTile(HubDialog.Padding + column * (Width + 8), 80 + row * (Height + 8), Width, Height, HubText.Of(role),
            () => choose(role));
        Button = tile.AsButton();
        portrait = new(tile, 5, 5, 90, 90);
        name = tile.Text(108, 22, Width - 120, "", TextStyle.Subheading);
        ageAndExperience = tile.Caption(108, 50, Width - 120, "");
        rating = new(tile, 108, 78, Width - 116, HubText.Of(role), 180);
    }

    public Button Button { get; }

    public void SetCoachData(CoachData? coach, CoachPositions roleToBeFilled, int team)
    {
        portrait.Show(coach, coach is null ? PortraitPlate.NoClub : team);
        name.Text = coach?.FullName ?? "NO COACH ASSIGNED";
        ageAndExperience.Text = coach is null ? "" : $"AGE: {coach.Age}  |  EXPERIENCE: {coach.Experience} YRS";
        rating.Show(coach is null ? null : CoachData.GetOverall(coach, roleToBeFilled));
    }
}
