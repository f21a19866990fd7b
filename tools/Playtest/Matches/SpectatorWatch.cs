namespace ZentrikFootball.Playtest;

/// <summary>
/// Counts in a match what a spectator would shake his head at: men who leave the field or run away from a run, and quarterbacks who turn
/// their back on it. Each may happen now and then, but not all the time.
/// </summary>
sealed class SpectatorWatch
{
    const float Yard = FieldObjectsManager.ONE_YARD_LENGTH;

    /// <summary>Field units that a receiver and a defender may step over a line, and that a defender may run away from a run.</summary>
    const float ReceiverOverstep = Yard / 2, DefenderOverstep = 1.5f * Yard, LongestRetreat = 4 * Yard;

    /// <summary>A longer match has more cases of everything.</summary>
    const float UsualPlays = 100;

    sealed class Sighting
    {
        public float Outside, Retreat;
        public Vector3 Place;
    }

    readonly PlayersManager players = PlayersManager.instance;
    readonly Dictionary<PlayerAI, Sighting> men = [];
    readonly Dictionary<string, (int Cases, int Forgiven)> sights = [];
    PlayerAI? runner;
    int plays;

    public IEnumerable<string> Complaints => sights
        .Where(sight => sight.Value.Cases > sight.Value.Forgiven * MathF.Max(1, plays / UsualPlays))
        .Select(static sight => $"{sight.Value.Cases} times {sight.Key}.");

    public void Begin()
    {
        runner = null;
        men.Clear();
        foreach (var man in players.Everyone)
            men[man] = new() { Place = man.trans.Position };
    }

    /// <summary>After every frame of a live play.</summary>
    public void Update()
    {
        if (Game.IsRun && Game.BallIsThrown && players.Carrier is { IsQB: false } carrier)
            runner ??= carrier;
        foreach (var (man, seen) in men)
            Watch(man, seen);
    }

    void Watch(PlayerAI man, Sighting seen)
    {
        var at = man.trans.Position;
        if (man != players.Carrier && man is { isTackled: false, isTackling: false })
            seen.Outside = MathF.Max(seen.Outside,
                MathF.Max(MathF.Abs(at.X) - FieldObjectsManager.RIGHT_OUT_OF_BOUNDS, at.Z - FieldObjectsManager.BACK_OF_ENDZONE_NORTH));
        // Once he has lost the ball, they run after somebody else.
        if (runner is not null && runner == players.Carrier && Game.IsNotTurnover
            && man is { onOffense: false, isEngagedInBlock: false } && seen.Retreat < LongestRetreat)
        {
            var step = Vector3.Dot(at - seen.Place, Vector3.Normalize(at - runner.trans.Position));
            seen.Retreat = step > 0 ? seen.Retreat + step : 0;
        }
        seen.Place = at;
    }

    /// <summary>At the whistle.</summary>
    public void End()
    {
        if (!Game.IsRunOrPass)
            return;
        plays++;
        Count("a receiver left the field", forgiven: 5, man => man.onOffense && Game.IsPass && men[man].Outside > ReceiverOverstep);
        Count("a defender left the field", forgiven: 3, man => !man.onOffense && men[man].Outside > DefenderOverstep);
        Count("a defender ran away from a run", forgiven: 6, man => men[man].Retreat >= LongestRetreat);
        Count("a quarterback turned his back on a run", forgiven: 5, man => runner is not null && man.IsQB
            && Vector3.Dot(man.trans.Forward, runner.trans.Position - man.trans.Position) < 0);
    }

    /// <param name="forgiven">About twice what the worst of a hundred sound matches had.</param>
    void Count(string what, int forgiven, Func<PlayerAI, bool> isSeen) =>
        sights[what] = (sights.GetValueOrDefault(what).Cases + men.Keys.Count(isSeen), forgiven);
}
