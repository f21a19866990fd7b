namespace ZentrikFootball;

/// <summary>What a badge is called, and who can use it.</summary>
/// <param name="badgeID">A <see cref="CoachBadgeName"/>.</param>
/// <param name="allowHigherRoleToActivate">The bosses of the required role can use it too.</param>
public sealed record CoachBadge(
    int badgeID, string title, string description, CoachBadgeRequiredRole requiredRole, bool allowHigherRoleToActivate)
{
    /// <summary>Drawn on first use, so that rules which ask for a badge wait for no picture.</summary>
    public Sprite? icon => BadgeDatabase.Bundle?.Get<Sprite>($"{(CoachBadgeName)badgeID}");
}
