using System;

namespace ZentrikFootball;

/// <summary>The state of the roster, and the ways to everything that concerns players.</summary>
public sealed class PersonnelTabManager : HubTab
{
    public Label activeRosterSpots_Txt = null!, teamNeeds_Txt = null!, unsignedPlayer_Txt = null!, practiceSquadSpots_Txt = null!;

    CircularStatDisplay morale = null!;
    MenuTile contracts = null!, freeAgency = null!, practiceSquad = null!, injuries = null!;

    protected override void BuildCards(Layout window)
    {
        const float Width = StatusWidth - 48;
        var status = window.Panel(Left, TabTop, StatusWidth, TabHeight, "Roster");
        status.Caption(24, 80, Width, "Active roster");
        activeRosterSpots_Txt = status.Text(24, 114, Width, "", TextStyle.Button);
        teamNeeds_Txt = status.Text(24, 150, Width, "", TextStyle.Button);
        unsignedPlayer_Txt = status.Text(24, 186, Width, "", TextStyle.Button, color: Palette.Orange);
        status.Fill(24, 220, Width, 1, Palette.Line);
        status.Caption(24, 250, Width, "Practice squad");
        practiceSquadSpots_Txt = status.Text(24, 284, Width, "", TextStyle.Button);
        status.Fill(24, 320, Width, 1, Palette.Line);
        morale = new(status, 24, 360, Width, 200);
        var tiles = AddMenu(window,
        [
            (Icon.Jersey, "Depth chart", "Choose who starts", () => Franchise.depthChartWindow.ShowDepthChart()),
            (Icon.Clipboard, "Contracts", "Sign and release your players", Franchise.Show<PlayerContractsManager>),
            (Icon.Person, "Free agency", "Sign players without a club", Franchise.Show<FreeAgencyManager>),
            (Icon.Swap, "Trades", "Exchange players and draft picks", Franchise.Show<TradesManager>),
            (Icon.Shield, "Practice squad", "Call reserves up to the roster", Franchise.Show<PracticeSquadManager>),
            (Icon.FirstAid, "Injury report", "Who is out, and for how long", Franchise.Show<InjuryReportManager>),
            (Icon.Star, "Team morale", "What lifts the team, and what it brings", Franchise.Show<TeamMoraleManager>),
        ]);
        (contracts, freeAgency, practiceSquad, injuries) = (tiles[1], tiles[2], tiles[4], tiles[5]);
    }

    protected override void SetAllCards()
    {
        var roster = League.UserRoster;
        var filled = roster.FindNumberOfFilledRosterSpots();
        var unsigned = League.Contracts.FindUnsignedPlayers().Count;
        var squad = League.PracticeSquad.FindNumberOfFilledRosterSpots();
        activeRosterSpots_Txt.Show($"•  ROSTER SPOTS: {filled}/{roster.playersOnRoster}",
            filled < roster.playersOnRoster ? Palette.Red : Color.White);
        teamNeeds_Txt.Text = $"•  TEAM NEEDS: {DepthChartManager.FindTeamPositionNeeds(roster, League.UserDepthChart)}";
        unsignedPlayer_Txt.Text = unsigned > 0 ? $"•  {unsigned} UNSIGNED PLAYERS" : "";
        practiceSquadSpots_Txt.Text = $"•  ROSTER SPOTS {squad}/{TeamAssetManager.NUMBER_OF_PLAYERS_ON_PRACTICE_SQUAD}";
        morale.SetValues("Team morale", $"{League.Morale.GetTeamMorale_Int()}%", "", League.Morale.GetTeamMorale_Float());

        var openSpots = roster.playersOnRoster - filled;
        contracts.ShowAlert(unsigned, "unsigned");
        // The places of the coming draft picks are no reason to sign anybody.
        var isBeforeDraft = League.Calendar.IsSeasonOver() && !Data.draftCompleted;
        freeAgency.ShowAlert(isBeforeDraft ? 0 : Math.Max(0, openSpots - League.Contracts.UnsignedDraftPicks.Count()),
            "to sign before the next game");
        practiceSquad.ShowAlert(openSpots > 0 ? squad : 0, "ready to be called up");
        injuries.ShowAlert(League.Moves.UserPlayers.Count(static player => player.IsInjured), "injured");
    }
}
