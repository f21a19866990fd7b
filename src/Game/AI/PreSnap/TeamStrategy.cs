using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

/// <summary>
/// One user's strategy presets. Each trades two ratings of his attackers or defenders against two others until it is replaced.
/// </summary>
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

    static readonly Position[] attackers = [Position.QB, Position.RB, Position.WR, Position.TE, Position.OL];
    static readonly Position[] defenders = [Position.DL, Position.LB, Position.DB];

    Strategy? currentOffensiveStrategy, currentDefensiveStrategy;

    public void SetOffensiveStrategy(int index) =>
        Replace(ref currentOffensiveStrategy, new(Offensive[index], Game.Offense.Roster, attackers));

    public void SetDefensiveStrategy(int index) =>
        Replace(ref currentDefensiveStrategy, new(Defensive[index], Game.Defense.Roster, defenders));

    /// <summary>Takes both presets back. A franchise plays with its stored rosters, so this has to come before they are saved.</summary>
    public void RestoreRatings()
    {
        Replace(ref currentOffensiveStrategy, null);
        Replace(ref currentDefensiveStrategy, null);
    }

    protected override void OnDestroyed() => RestoreRatings();

    static void Replace(ref Strategy? current, Strategy? next)
    {
        current?.Add(-Trade);
        next?.Add(Trade);
        current = next;
    }

    sealed record Strategy(Preset Preset, TeamAttributes Roster, Position[] Positions)
    {
        public void Add(int points) => Roster.UpdateAllPlayersAttributes(
            Preset.Raised.Select(rating => (rating, points)).Concat(Preset.Lowered.Select(rating => (rating, -points))).ToDictionary(),
            Positions);
    }
}
