using System;

namespace ZentrikFootball;

/// <summary>One side of a simulated game: its strengths, who gets the ball, and its numbers so far.</summary>
sealed class SimulatedTeam
{
    const int AverageRating = 72;
    const float RatingPerStep = 5;

    public SimulatedTeam(int teamIndex, TeamAttributes roster, DepthChart depthChart)
    {
        TeamIndex = teamIndex;
        Roster = roster;
        Quarterback = depthChart.GetStartingQB();
        QuarterbackRating = SimulationManager.RateStarter(roster, depthChart, StartingPosition.QB);
        RunningBackRating = SimulationManager.RateStarter(roster, depthChart, StartingPosition.RB);
        Players = new(roster.playersOnRoster);
        var ratings = SimulationManager.GetTeamRating(roster, depthChart);
        var units = Array.ConvertAll(ratings, static rating => (int)MathF.Round((rating - AverageRating) / RatingPerStep));
        PassOffense = units[0];
        RunOffense = units[1];
        PassDefense = units[2];
        RunDefense = units[3];
        SpecialTeams = units[4];
        Runners = SimulationManager.BuildRunnerList(depthChart);
        Receivers = SimulationManager.BuildReceiverList(depthChart);
        RunDefenders = SimulationManager.BuildRushDefList(depthChart);
        PassDefenders = SimulationManager.BuildPassDefList(depthChart);
    }

    public int TeamIndex { get; }
    public TeamAttributes Roster { get; }
    public int Quarterback { get; }
    public int QuarterbackRating { get; }
    public int RunningBackRating { get; }
    public TeamGameStats Stats { get; } = new();
    public PlayerStats Players { get; }

    // Steps of five rating points above or below an average unit.
    public int PassOffense { get; }
    public int RunOffense { get; }
    public int PassDefense { get; }
    public int RunDefense { get; }
    public int SpecialTeams { get; }
    public int Offense => PassOffense + RunOffense;
    public int Defense => PassDefense + RunDefense;

    public List<int> Runners { get; }
    public List<int> Receivers { get; }
    public List<int> RunDefenders { get; }
    public List<int> PassDefenders { get; }

    // They decide the score and the number of plays; the yards that are booked come from the single plays.
    public int EstimatedPassYards { get; set; }
    public int EstimatedRushYards { get; set; }

    public int Touchdowns { get; set; }

    public int InterceptionsThrown => (int)MathF.Round(Stats.turnovers * .6f);

    public int FumblesLost => Stats.turnovers - InterceptionsThrown;

    public GameSummary Summarize() => GameSummary.Create(TeamIndex, Roster, Stats, Players);
}
