using System;

namespace ZentrikFootball;

/// <summary>
/// The badges of coaches, from the bundle "badges". Its table "coaches" has the columns badge, title, role ("+" after the role lets
/// higher ones use the badge) and description; its sprites have the badges' names.
/// </summary>
public static class BadgeDatabase
{
    static readonly WorldSlot<Dictionary<int, CoachBadge>> badges = new();
    static readonly WorldSlot<Dictionary<int, PlayerBadge>> playerBadges = new();

    internal static Bundle? Bundle => World.Current.Assets.LoadBundle("badges");

    /// <summary>Null for <see cref="CoachData.NoBadge"/> and for an id that the table lacks.</summary>
    public static CoachBadge? GetCoachBadge(int badgeID)
    {
        if (badgeID == CoachData.NoBadge)
            return null;
        if ((badges.Value ??= Load()).TryGetValue(badgeID, out var badge))
            return badge;
        Log.Info($"No coach badge was found in the database with badgeID: {badgeID}");
        return null;
    }

    /// <summary>
    /// From the tables in the folder "player badges", with the columns id, title and description. Null for an unknown id.
    /// </summary>
    public static PlayerBadge? GetPlayerBadge(int badgeID)
    {
        if ((playerBadges.Value ??= LoadPlayerBadges()).TryGetValue(badgeID, out var badge))
            return badge;
        Log.Info($"No player badge was found in the database with badgeID: {badgeID}");
        return null;
    }

    static Dictionary<int, PlayerBadge> LoadPlayerBadges() => World.Current.Assets.All<Table>("player badges")
        .SelectMany(static table => table.Rows)
        .Select(static row => new PlayerBadge(row.Int("id"), row["title"], row["description"]))
        .ToDictionary(static badge => badge.badgeID);

    static Dictionary<int, CoachBadge> Load() =>
        (Bundle?.Get<Table>("coaches")?.Rows ?? []).Select(Read).ToDictionary(static badge => badge.badgeID);

    static CoachBadge Read(TableRow row)
    {
        var allowsHigherRoles = row["role"].EndsWith('+');
        if (!Enum.TryParse<CoachBadgeRequiredRole>(row["role"].TrimEnd('+'), out var role))
            throw row.Fault("role", "is no role");
        return new((int)row.Enum<CoachBadgeName>("badge"), row["title"], row["description"], role, allowsHigherRoles);
    }
}
