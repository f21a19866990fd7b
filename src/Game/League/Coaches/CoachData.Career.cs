using System;

namespace ZentrikFootball;

public sealed partial class CoachData
{
    const int GamesInSeason = 16;
    const int MaxAppearances = 10;
    const int MaxTitles = 4;

    /// <summary>Adds as many seasons as he has experience, all won and lost alike.</summary>
    /// <param name="winningPercentage">How many games of a hundred he wins.</param>
    internal void PlayCareer(int winningPercentage)
    {
        var wins = (int)MathF.Round(winningPercentage / 100f * GamesInSeason);
        for (var season = 0; season < Experience; season++)
        {
            CareerWins += wins;
            CareerLosses += GamesInSeason - wins;
            if (wins >= 11 && PlayoffAppearances < MaxAppearances)
                PlayPlayoffs();
        }
    }

    void PlayPlayoffs()
    {
        PlayoffAppearances++;
        var wins = World.Current.Random.Between(0, 4);
        PlayoffWins += wins;
        if (wins == 4 && Championships < MaxTitles)
            Championships++;
        else
            PlayoffLosses++;
    }
}
