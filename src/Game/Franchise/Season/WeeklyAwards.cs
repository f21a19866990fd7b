namespace ZentrikFootball;

/// <summary>The players of the week so far. Of equal scores the earlier game's player stays.</summary>
sealed class WeeklyAwards
{
    public Award Offense { get; } = new(AwardType.Offensive_Player_Of_The_Week);

    public Award Defense { get; } = new(AwardType.Defensive_Player_Of_The_Week);

    public void Consider(Award? offensivePlayerOfTheGame, Award? defensivePlayerOfTheGame)
    {
        Challenge(Offense, offensivePlayerOfTheGame);
        Challenge(Defense, defensivePlayerOfTheGame);
    }

    static void Challenge(Award holder, Award? challenger)
    {
        if (challenger?.statScore > holder.statScore)
            holder.CopyAwardData(challenger, holder.awardType);
    }
}
