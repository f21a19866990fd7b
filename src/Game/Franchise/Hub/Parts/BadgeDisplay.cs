using System;

namespace ZentrikFootball;

/// <summary>One badge of a coach: icon and title, and where there is room, who can use it and what it does.</summary>
public sealed class BadgeDisplay
{
    const float RoomForDetails = 80;

    readonly Layout tile;
    readonly Image icon;
    readonly Label title;
    readonly Label? requiredRole;
    readonly Label? description;

    public BadgeDisplay(Layout parent, float x, float y, float width, float height)
    {
        var hasDetails = height >= RoomForDetails;
        var size = MathF.Min(height - 8, 64);
        var left = size + 20;
        tile = parent.Tile(x, y, width, height);
        icon = tile.Picture(10, (height - size) / 2, size, size);
        title = tile.Text(left, hasDetails ? 20 : height / 2, width - left - 8, "", TextStyle.Label);
        if (!hasDetails)
            return;
        requiredRole = tile.Caption(left, 42, width - left - 8, "");
        description = tile.Paragraph(left, 54, width - left - 8, height - 56, "", TextStyle.Note);
    }

    public static int[] BadgesOf(CoachData? coach) =>
        coach is null ? [.. Enumerable.Repeat(CoachData.NoBadge, 4)] : [coach.Badge1, coach.Badge2, coach.Badge3, coach.Badge4];

    /// <summary>Hides itself for an empty badge slot.</summary>
    public void ShowCoachBadgeData(int badgeID)
    {
        var badge = BadgeDatabase.GetCoachBadge(badgeID);
        tile.SceneObject.SetActive(badge is not null);
        if (badge is null)
            return;
        icon.Show(badge.icon);
        title.Text = badge.title;
        if (requiredRole is null || description is null)
            return;
        requiredRole.Text = $"REQUIRES: {HubText.Of(badge.requiredRole)}{(badge.allowHigherRoleToActivate ? "+" : "")}";
        description.Text = badge.description;
    }
}
