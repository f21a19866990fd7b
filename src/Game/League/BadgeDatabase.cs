using System;

namespace ZentrikFootball;

/// <summary>
/// The badges of coaches, from the bundle "badges": its text "coaches" has a line for each, with name, title, required role ("+"
/// after it lets higher roles use the badge) and description between bars; its sprites have the badges' names.
/// </summary>
public static class BadgeDatabase
{
    static readonly WorldSlot<Dictionary<int, CoachBadge>> badges = new();

    /// <summary>None for <see cref="CoachData.NoBadge"/> and for an id that the table lacks.</summary>
    public static CoachBadge? GetCoachBadge(int badgeID)
    {
        if (badgeID == CoachData.NoBadge)
            return null;
        if ((badges.Value ??= Load()).TryGetValue(badgeID, out var badge))
            return badge;
        Log.Info($"No coach badge was found in the database with badgeID: {badgeID}");
        return null;
    }

    static Dictionary<int, CoachBadge> Load()
    {
        var bundle = World.Current.Assets.LoadBundle("badges");
        var table = bundle?.Get<string>("coaches") ?? "";
        return RuleTable.Parse(table).Select(row => Read(row, bundle!)).ToDictionary(static badge => badge.badgeID);
    }

    static CoachBadge Read(string[] row, Bundle bundle) => new(
        (int)Enum.Parse<CoachBadgeName>(row[0]), row[1], row[3], bundle.Get<Sprite>(row[0]),
        Enum.Parse<CoachBadgeRequiredRole>(row[2].TrimEnd('+')), row[2].EndsWith('+'));
}
