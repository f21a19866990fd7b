using static ZentrikFootball.CoachBadgeName;
using Role = ZentrikFootball.CoachBadgeRequiredRole;

namespace ZentrikFootball.Tests;

public sealed class CoachTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(CoachPositions.Head_Coach, 50, 50)]
    [InlineData(CoachPositions.Head_Coach, 99, 99, Champion, Players_Coach, Cultivator, Mentor)]
    [InlineData(CoachPositions.OFF_Coordinator, 0, 3, Cultivator, Cultivator)]
    [InlineData(CoachPositions.DEF_Coordinator, 0, 7, Film_Studies, Blitz_Pro)]
    [InlineData(CoachPositions.QB_Coach, 0, 0, DB_Expert)]
    [InlineData(CoachPositions.Generic, 80, 0)]
    public void A_coach_is_rated_by_his_role_and_each_badge_once(
        CoachPositions role, int everyRating, int overall, params CoachBadgeName[] badges)
    {
        var coach = MakeCoach(role, [.. badges.Select(badge => (int)badge)]);
        coach.Offense = coach.Defense = coach.Evaluation = coach.Motivation = coach.Development = coach.Discipline = everyRating;
        Assert.Equal(overall, CoachData.GetOverall(coach, role));
    }

    [Theory]
    [InlineData(CoachPositions.Head_Coach, "Any Head_Coach", "*")]
    [InlineData(CoachPositions.OFF_Coordinator, "Any Any_Coordinator Off_Coordinator",
        "Any_Position_Coach QB_Coach RB_Coach Receivers_Coach OL_Coach")]
    [InlineData(CoachPositions.DEF_Coordinator, "Any Any_Coordinator Def_Coordinator", "Any_Position_Coach DL_Coach LB_Coach DB_Coach")]
    [InlineData(CoachPositions.REC_Coach, "Any Any_Position_Coach Receivers_Coach", "")]
    [InlineData(CoachPositions.North_East_Scout, "Any Any_Scout North_East_Scout", "")]
    [InlineData(CoachPositions.Generic, "Any", "")]
    public void A_badge_works_in_its_role_and_perhaps_above(CoachPositions role, string own, string asBoss)
    {
        var coach = MakeCoach(role);
        Assert.Equal(own, Met(false));
        Assert.Equal(asBoss == "*" ? string.Join(' ', Enum.GetNames<Role>()) : $"{own} {asBoss}".Trim(), Met(true));

        string Met(bool allowsHigher) => string.Join(' ', Enum.GetValues<Role>()
            .Where(required => coach.DoesCoachMeetBadgeRequiredRole(new(0, "", "", required, allowsHigher))));
    }

    [Fact]
    public void A_new_badge_takes_the_first_empty_slot()
    {
        var coach = MakeCoach(CoachPositions.Head_Coach, 5, -1, 7, -1);
        coach.EarnBadge(9);
        Assert.Equal((9, -1, 3), (coach.Badge2, coach.Badge4, coach.GetNumberOfBadges()));
        coach.EarnBadge(10);
        coach.EarnBadge(11);
        Assert.Equal((5, 9, 7, 10), (coach.Badge1, coach.Badge2, coach.Badge3, coach.Badge4));
    }

    static CoachData MakeCoach(CoachPositions role, params int[] badges)
    {
        int[] slots = [.. badges, .. Enumerable.Repeat(CoachData.NoBadge, 4 - badges.Length)];
        return new() { CoachPosition = role, Badge1 = slots[0], Badge2 = slots[1], Badge3 = slots[2], Badge4 = slots[3] };
    }
}
