namespace ZentrikFootball;

/// <summary>One side's counters that change during a live play, as they stood at the snap.</summary>
sealed class BoxScoreSnapshot(MatchSide side)
{
    readonly PlayerStats players = new(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
    int sacks, userSacks, userInts, droppedPasses, thirdDownAtt;

    public void Take()
    {
        side.PlayerStats.CopyTo(players);
        var team = side.TeamStats;
        sacks = team.sacks;
        userSacks = team.userSacks;
        userInts = team.userInts;
        droppedPasses = team.droppedPasses;
        thirdDownAtt = team.thirdDownAtt;
    }

    public void Restore()
    {
        players.CopyTo(side.PlayerStats);
        var team = side.TeamStats;
        team.sacks = sacks;
        team.userSacks = userSacks;
        team.userInts = userInts;
        team.droppedPasses = droppedPasses;
        team.thirdDownAtt = thirdDownAtt;
    }
}
