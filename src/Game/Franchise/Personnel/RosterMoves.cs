using System;

namespace ZentrikFootball;

/// <summary>Players joining, leaving and changing rosters, with their statistics and the depth chart kept in step.</summary>
public sealed class RosterMoves(FranchiseLeague league)
{
    /// <summary>The main roster, then the practice squad.</summary>
    public IEnumerable<RosterPlayer> UserPlayers =>
        RosterPlayer.AllOf(league.UserRoster)
            .Concat(league.PracticeSquadSlots.Select(slot => new RosterPlayer(league.PracticeSquad, slot)));

    /// <summary>On the main roster and the practice squad together.</summary>
    public int FreePlaces => league.UserRoster.FindNumberOfOpenRosterSpots()
        + Math.Max(0, TeamAssetManager.NUMBER_OF_PLAYERS_ON_PRACTICE_SQUAD - league.PracticeSquad.FindNumberOfFilledRosterSpots());

    /// <summary>Whoever joins the club now finds no place on the main roster.</summary>
    public bool IsRosterFull => league.UserRoster.FindNumberOfOpenRosterSpots() == 0;

    /// <summary>He keeps his contract and number, and is a reserve until the depth chart is changed.</summary>
    /// <returns>Why he was not moved; null when he was.</returns>
    public string? SendPlayerToActiveRoster(int squadSlot)
    {
        var slot = league.UserRoster.FindNextOpenRosterIndex();
        if (slot < 0)
            return "YOUR ACTIVE ROSTER IS ALREADY FULL";
        StatsOf(league.PracticeSquad).SendPlayerToAnotherRoster(squadSlot, StatsOf(league.UserRoster), slot);
        league.PracticeSquad.SendPlayerToAnotherRoster(squadSlot, league.UserRoster, slot);
        return null;
    }

    /// <summary>The next player on the depth chart takes his place.</summary>
    /// <returns>Why he was not moved; null when he was.</returns>
    public string? SendPlayerToPracticeSquad(int rosterSlot)
    {
        var squad = league.PracticeSquad;
        if (squad.FindNumberOfFilledRosterSpots() >= TeamAssetManager.NUMBER_OF_PLAYERS_ON_PRACTICE_SQUAD)
            return "YOUR PRACTICE SQUAD IS ALREADY FULL";
        var slot = squad.FindNextOpenRosterIndex();
        DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(league.UserDepthChart, league.UserRoster, rosterSlot, isUser: true);
        StatsOf(league.UserRoster).SendPlayerToAnotherRoster(rosterSlot, StatsOf(squad), slot);
        league.UserRoster.SendPlayerToAnotherRoster(rosterSlot, squad, slot);
        return null;
    }

    public void SetBestStarters(int team) =>
        DepthChartManager.SetBestStartersForAllPositions(league.DepthChartOf(team), league.RosterOf(team), team == league.UserTeam);

    /// <summary>Copies a player into the first open slot of the main roster, or else of the practice squad.</summary>
    /// <returns>His new place.</returns>
    internal RosterPlayer AddNewPlayerToUsersRoster(RosterPlayer player) => league.UserRoster.FindNextOpenRosterIndex() >= 0
        ? Add(player, league.UserRoster, sharesNumbersWith: league.PracticeSquad)
        : Add(player, league.PracticeSquad, sharesNumbersWith: league.UserRoster);

    /// <summary>The roster must have an open slot.</summary>
    internal RosterPlayer AddNewPlayerToCompRoster(RosterPlayer player, int team) => Add(player, league.RosterOf(team), null);

    /// <summary>Takes one of the user's players off the depth chart and out of the statistics; the caller empties his slot.</summary>
    internal void PrepareDeparture(RosterPlayer player)
    {
        if (player.Roster == league.UserRoster)
            DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(league.UserDepthChart, player.Roster, player.Slot, isUser: true);
        if (player.Roster != league.DraftClass)
            StatsOf(player.Roster).RemovePlayerFromTeam(player.Slot);
    }

    /// <summary>Of a team's roster or of the practice squad.</summary>
    internal PlayerStats StatsOf(TeamAttributes roster) => roster == league.PracticeSquad
        ? league.Records.PlayerStats.GetPSquadPlayerStats()
        : league.PlayerStatsOf(Array.IndexOf(league.Records.Rosters.teamAttributes, roster));

    RosterPlayer Add(RosterPlayer player, TeamAttributes roster, TeamAttributes? sharesNumbersWith)
    {
        var slot = roster.FindNextOpenRosterIndex();
        roster.AddPlayerToRoster(slot, player.Roster, player.Slot, sharesNumbersWith);
        StatsOf(roster).AddNewPlayer(slot);
        return new(roster, slot);
    }
}
