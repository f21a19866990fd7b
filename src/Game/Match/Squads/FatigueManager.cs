namespace ZentrikFootball;

/// <summary>Drains and restores the players' energy, which the rosters keep from 0 to 100 (fresh).</summary>
public static class FatigueManager
{
    public const float Fresh = 100;
    const float PlayRecovery = 15, RunPerYard = .5f, YardsPerUnit = 2;

    /// <summary>Fraction of a drain that each point of endurance saves.</summary>
    const float EnduranceRelief = .0025f;

    static readonly Color fatigue1 = Color.Of(204, 204, 204), fatigue2 = Color.Of(241, 196, 15), fatigue3 = Color.Of(231, 76, 60);

    /// <param name="amt">Positive to drain, negative to recover.</param>
    public static void AddFatigue(bool onUserTeam, int index, float amt)
    {
        var roster = MatchSide.Of(onUserTeam).Roster;
        if (amt > 0)
            amt *= 1 - EnduranceRelief * roster.endurance[index];
        roster.fatigue[index] = Math.Clamp(roster.fatigue[index] - amt, 0, Fresh);
    }

    public static void DoSpecialAction(PlayerAI p) => Drain(p, 3);
    public static void EngageBlock(PlayerAI p) => Drain(p, 3);
    public static void CatchBall(PlayerAI p) => Drain(p, 5);
    public static void BreakTackle(PlayerAI p) => Drain(p, 7);
    public static void PullLineman(PlayerAI p) => Drain(p, 10);
    public static void AttemptingTackle(PlayerAI p) => Drain(p, 5);
    public static void MakeTackle(PlayerAI p) => Drain(p, 5);

    public static void RunDistance(PlayerAI p) =>
        Drain(p, YardsPerUnit * Vector3.Distance(p.GetStartingPos(), p.trans.Position) * RunPerYard);

    public static void RecoverAllPlayers() => RecoverAll(PlayRecovery);

    public static void ResetAllFatigueVales() => RecoverAll(Fresh);

    public static Color GetFatigueColor(float fatigue) => fatigue switch { > 85 => fatigue1, > 65 => fatigue2, _ => fatigue3 };

    static void Drain(PlayerAI player, float amount)
    {
        if (PersistentData.playerFatigueOn)
            AddFatigue(player.onUserTeam, player.indexOnTeam, amount);
    }

    static void RecoverAll(float amount)
    {
        for (var index = 0; index < PlayersManager.playersOnRoster; index++)
        {
            AddFatigue(true, index, -amount);
            AddFatigue(false, index, -amount);
        }
    }
}
