namespace ZentrikFootball;

/// <summary>One badge of a coach: icon, title, who can use it and what it does.</summary>
public sealed class BadgeDisplay
{
    /// <summary>From this height on it has larger type.</summary>
    const float LargeHeight = 200;

    readonly Layout tile;
    readonly Image icon;
    readonly Label title;
    readonly Label requiredRole;
    readonly Label description;

    public BadgeDisplay(Layout parent, float x, float y, float width, float height)
    {
        var isLarge = height >= LargeHeight;
        var size = isLarge ? 160 : 64;
        var left = size * 1.3f;
        var textWidth = width - left - 8;
        var step = isLarge ? 44 : 22;
        var first = isLarge ? height / 2 - step : 20;
        tile = parent.Tile(x, y, width, height);
        icon = tile.Picture(size * .15f, (height - size) / 2, size, size);
        title = tile.Text(left, first, textWidth, "", isLarge ? TextStyle.Title : TextStyle.Label);
        requiredRole = tile.Caption(left, first + step, textWidth, "");
        description = tile.Paragraph(left, first + 1.6f * step, textWidth, 64, "", isLarge ? TextStyle.Body : TextStyle.Note);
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
        requiredRole.Text = $"REQUIRES: {HubText.Of(badge.requiredRole)}{(badge.allowHigherRoleToActivate ? "+" : "")}";
        description.Text = badge.description;
    }
}
