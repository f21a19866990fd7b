using System;

namespace ZentrikFootball;

/// <summary>
/// Who leaves the league for good. In the user's club the old and weak retire at the end of a season, in the others only the oldest, before
/// the next one.
/// </summary>
public static class Retirements
{
    const int YoungestPlayer = 26;
    const int YoungestCoach = 60;
    const int OldestInCompTeam = 39;

    public static void DetermineRetirees(FranchiseLeague league)
    {
        foreach (var coach in league.Staff.Members.ToList())
            if (WillCoachRetire(coach.Age, CoachData.GetOverall(coach, coach.CoachPosition)))
                Retire(league, coach);
        foreach (var player in league.Moves.UserPlayers.ToList())
            if (WillPlayerRetire(player.Age, player.Overall))
                Retire(league, player);
    }

    /// <summary>
    /// Last season's free agents, who would be gone too, take their places. Not earlier, because the windows look up that season's
    /// statistics by roster slot.
    /// </summary>
    internal static void ReplaceOldestOfCompTeams(FranchiseLeague league)
    {
        var retirees =
            from team in league.Teams
            where team != league.UserTeam
            from player in RosterPlayer.AllOf(league.RosterOf(team))
            where player.Age > OldestInCompTeam
            orderby player.Overall descending
            select (player, team);
        foreach (var (player, team) in retirees.ToList())
        {
            var agents = league.FreeAgency.FindPlayers(player.Position);
            if (agents.FindIndex(static agent => agent.Age <= OldestInCompTeam) is >= 0 and var best)
                league.FreeAgency.Replace(player, agents[best], team);
        }
    }

    public static bool WillCoachRetire(int age, int overall) =>
        age >= YoungestCoach && World.Current.Random.Chance(4 * age - 140 - overall);

    public static bool WillPlayerRetire(int age, int overall) =>
        age >= YoungestPlayer && World.Current.Random.Chance(GetRetirementChance(age, overall));

    /// <summary>In percent; good players stay longer.</summary>
    public static int GetRetirementChance(int age, int overall)
    {
        var bar = overall switch { > 95 => 100, > 90 => 85, > 85 => 70, > 80 => 50, > 75 => 40, _ => 0 };
        return (int)MathF.Round(MathF.Pow(age - 22, 1.4f)) - bar;
    }

    static void Retire(FranchiseLeague league, CoachData coach)
    {
        var role = CoachingStaff.RoleText(coach.CoachPosition);
        Announce(league, coach.Age,
            new() { playerName = coach.FullName, posAndNum = role, portraitID = coach.Portrait, skinID = coach.Skin, isCoach = true });
        league.Staff[coach.CoachPosition] = null;
    }

    static void Retire(FranchiseLeague league, RosterPlayer player)
    {
        var (roster, slot) = player;
        Announce(league, player.Age, new()
        {
            playerName = player.FullName,
            posAndNum = $"{player.Position} #{player.Number}",
            portraitID = roster.portraitID[slot],
            skinID = roster.skinColor[slot],
        });
        league.Moves.PrepareDeparture(player);
        roster.RemovePlayerFromTeam(slot);
    }

    static void Announce(FranchiseLeague league, int age, RetiringPlayer retiree) =>
        league.Data.retiringPlayerList.Add(retiree with { age = age, ageAndOvr = $"AGE: {age}", teamIndex = league.UserTeam });
}
