using Role = ZentrikFootball.CoachBadgeRequiredRole;

namespace ZentrikFootball;

public sealed partial class CoachData
{
    public const int MostBadges = 4;

    int[] Badges => [Badge1, Badge2, Badge3, Badge4];

    /// <summary>Takes the first empty slot; without one nothing happens.</summary>
    public void EarnBadge(int badge)
    {
        if (Badge1 == NoBadge)
            Badge1 = badge;
        else if (Badge2 == NoBadge)
            Badge2 = badge;
        else if (Badge3 == NoBadge)
            Badge3 = badge;
        else if (Badge4 == NoBadge)
            Badge4 = badge;
    }

    /// <param name="validate">Also asks whether his role lets him use it.</param>
    public bool HasBadge(int badge, bool validate) => Badges.Contains(badge)
        && (!validate || BadgeDatabase.GetCoachBadge(badge) is { } definition && DoesCoachMeetBadgeRequiredRole(definition));

    public int GetNumberOfBadges() => Badges.Count(static badge => badge != NoBadge);

    public bool DoesCoachMeetBadgeRequiredRole(CoachBadge badge)
    {
        var required = badge.requiredRole;
        // Roles and requirements stand in the same order, but each group of requirements begins with one for the whole group.
        var (shift, group) = CoachPosition switch
        {
            CoachPositions.Head_Coach => (1, Role.Head_Coach),
            <= CoachPositions.ST_Coordinator => (2, Role.Any_Coordinator),
            <= CoachPositions.DB_Coach => (3, Role.Any_Position_Coach),
            <= CoachPositions.North_East_Scout => (4, Role.Any_Scout),
            _ => (0, Role.Any),
        };
        return required == Role.Any
            || shift > 0 && (required == group || required == (Role)((int)CoachPosition + shift))
            || badge.allowHigherRoleToActivate && Outranks(required);
    }

    bool Outranks(Role required) => CoachPosition switch
    {
        CoachPositions.Head_Coach => true,
        CoachPositions.OFF_Coordinator => required is >= Role.Any_Position_Coach and <= Role.OL_Coach,
        CoachPositions.DEF_Coordinator => required is Role.Any_Position_Coach or >= Role.DL_Coach and <= Role.DB_Coach,
        CoachPositions.ST_Coordinator => required is >= Role.Any_Position_Coach and <= Role.DB_Coach,
        _ => false,
    };
}
