using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

/// <summary>One user's strategy presets. Each trades two ratings of his whole roster against two others until it is replaced.</summary>
public sealed class TeamStrategy : Component
{
    /// <summary>Rating points gained and lost.</summary>
    public const int Trade = 3;

    public sealed record Preset(string Name, string Description, PlayerCharacteristic[] Raised, PlayerCharacteristic[] Lowered);

    public static readonly IReadOnlyList<Preset> Offensive =
    [
        new("BALANCED", "A balanced offensive attack", [], []),
        new("AERIAL ASSAULT", "Receiver squad goals", [CATCH, SPEED], [BLKING, TLK_BRK]),
        new("GROUND & POUND", "Protect the football", [TLK_BRK, FUMBLE], [ENDUR, CATCH]),
        new("GUNSLINGER", "Laser Guided Rockets", [THR_ACC, THR_PWR], [CATCH, ENDUR]),
        new("TRENCH WARFARE", "Its feeding time for the hogs", [BLKING, ENDUR], [CATCH, SPEED]),
    ];

    public static readonly IReadOnlyList<Preset> Defensive =
    [
        new("BALANCED", "A balanced defensive attack", [], []),
        new("DEFEND PASS", "Throw away the keys, we're in lockdown", [COVER, SPEED], [TACKLE, HIT_PWR]),
        new("DEFEND RUN", "Ever met a brick wall?  Want to?", [TACKLE, HIT_PWR], [COVER, ENDUR]),
        new("BALL HAWK", "Lotto-time, I'm about to pick-6", [COVER, AWARE], [ENDUR, TACKLE]),
        new("STRIP SACK", "Tuck rule is a travesty", [HIT_PWR, BLK_BRK], [TACKLE, SPEED]),
    ];

    (Preset Preset, TeamAttributes Roster)? currentOffensiveStrategy, currentDefensiveStrategy;

    public void SetOffensiveStrategy(int index) => Replace(ref currentOffensiveStrategy, (Offensive[index], Game.Offense.Roster));

    public void SetDefensiveStrategy(int index) => Replace(ref currentDefensiveStrategy, (Defensive[index], Game.Defense.Roster));

    /// <summary>Takes both presets back. A franchise plays with its stored rosters, so this has to come before they are saved.</summary>
    public void RestoreRatings()
    {
        Replace(ref currentOffensiveStrategy, null);
        Replace(ref currentDefensiveStrategy, null);
    }

    protected override void OnDestroyed() => RestoreRatings();

    static void Replace(ref (Preset Preset, TeamAttributes Roster)? current, (Preset Preset, TeamAttributes Roster)? next)
    {
        current?.Roster.UpdateAllPlayersAttributes(Changes(current.Value.Preset, -Trade));
        next?.Roster.UpdateAllPlayersAttributes(Changes(next.Value.Preset, Trade));
        current = next;
    }

    static Dictionary<PlayerCharacteristic, int> Changes(Preset preset, int points) =>
        preset.Raised.Select(rating => (rating, points)).Concat(preset.Lowered.Select(rating => (rating, -points))).ToDictionary();
}
