namespace ZentrikFootball;

/// <summary>What a badge is called, and who can use it.</summary>
/// <param name="badgeID">A <see cref="CoachBadgeName"/>.</param>
/// <param name="allowHigherRoleToActivate">The bosses of the required role can use it too.</param>
public sealed record CoachBadge(
    int badgeID, string title, string description, Sprite? icon, CoachBadgeRequiredRole requiredRole, bool allowHigherRoleToActivate);
