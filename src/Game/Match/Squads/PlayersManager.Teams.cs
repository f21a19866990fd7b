using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The two rosters of the match, their uniforms and their benches.
public sealed partial class PlayersManager
{
    const float PregameStart = 15, PregameSpacing = 18f / Slot.Count;

    public void DressSidelines()
    {
        foreach (var side in (MatchSide[])[MatchSide.User, MatchSide.Comp])
        {
            var sideline = (side.IsHome ? homeSideline : awaySideline)!;
            sideline.Init(side.Roster, side.Uniform, side.IsUser);
            sideline.SetBaseUniforms();
            foreach (var (i, slot) in FindReserves(side).Take(sideline.players.Length).Index())
                sideline.SetCustomUniform(i, slot);
        }
    }

    /// <summary>The roster without those who begin on the field. They come last, for a club that has too few others.</summary>
    static IEnumerable<int> FindReserves(MatchSide side)
    {
        var (roster, chart) = (side.Roster, side.DepthChart);
        short[] starters =
            [.. chart.singleBackPlayers_Slot, .. chart.iFormPlayers_Normal, .. chart.fourThreePlayers, .. chart.threeFourPlayers];
        return Enumerable.Range(0, playersOnRoster).Where(slot => roster.pos[slot] != Position.None)
            .OrderBy(slot => starters.Contains((short)slot));
    }

    protected override void OnFirstFrame()
    {
        userTeamAtt = CreateTeamPlayers(MatchSide.User);
        compTeamAtt = CreateTeamPlayers(MatchSide.Comp);
        SetPlayersForPregame(curUserScriptRef, LEFT_OUT_OF_BOUNDS);
        SetPlayersForPregame(curCompScriptRef, RIGHT_OUT_OF_BOUNDS);
        Gui.playerStatsWindow.SetTeamReferences(userTeamAtt, Stats.userTeamPlayerStats, compTeamAtt, Stats.compTeamPlayerStats);
        DeactivatePlayers();
    }

    static TeamAttributes CreateTeamPlayers(MatchSide side)
    {
        foreach (var player in side.Eleven)
            player.uniManager.SetUniform(side.Uniform);
        var roster = LoadRoster(side.TeamIndex);
        roster.onUserTeam = side.IsUser;
        return roster;
    }

    /// <summary>A franchise match plays on the stored roster itself, so that injuries last.</summary>
    public static TeamAttributes LoadRoster(int teamIndex)
    {
        if (Game.IsSeasonMode)
            return SavedGameManager.self.GetTeamRostersData().GetTeamRoster(teamIndex);
        var roster = new TeamAttributes(playersOnRoster);
        roster.CopyTeamDataFromTeamCharacteristics(SavedGameManager.self.LoadTeamCharacteristics(teamIndex));
        return roster;
    }

    static void SetPlayersForPregame(List<PlayerAI> eleven, float sideline)
    {
        var random = World.Current.EffectsRandom;
        foreach (var (slot, player) in eleven.Index())
        {
            player.SetPosition(new(sideline + random.Float(0, 1), 0, PregameStart + slot * PregameSpacing + random.Float(0, 1)));
            player.SetRotation(new Vector3(0, -MathF.Sign(sideline) * random.Float(80, 100), 0));
        }
    }
}
