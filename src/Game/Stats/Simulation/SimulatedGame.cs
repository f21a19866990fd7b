using System;

namespace ZentrikFootball;

/// <summary>Draws team totals and the score first, then deals the plays out to the starters. It never ends level.</summary>
sealed class SimulatedGame(SimulatedTeam home, SimulatedTeam away, int quarterLength)
{
    const int Touchdown = 7;
    const int FieldGoal = 3;
    const int PlaysPerBigPlay = 40;

    readonly Rng random = World.Current.Random;
    readonly float scale = quarterLength switch { 0 => .6f, 1 => .9f, 2 => 1.2f, _ => 1.4f };

    public GameResults Play()
    {
        ForBothSides(DrawTeamTotals);
        DrawScore();
        ForBothSides(DealOffense);
        var drops = Draw(0, 7);
        ForBothSides((team, _) =>
            DealAmong(drops, slot => team.Players.targeted[slot] - team.Players.receptions[slot], team.Players.drops));
        ForBothSides(DealDefense);
        return new(home.Summarize(), away.Summarize());
    }

    void ForBothSides(Action<SimulatedTeam, SimulatedTeam> step)
    {
        step(home, away);
        step(away, home);
    }

    void DrawTeamTotals(SimulatedTeam team, SimulatedTeam opponent)
    {
        team.EstimatedPassYards = Scaled(Draw(200, 325) + Draw(30, 50) * team.PassOffense - Draw(30, 40) * opponent.PassDefense);
        team.EstimatedRushYards = Scaled(Draw(80, 140) + Draw(20, 40) * team.RunOffense - Draw(20, 30) * opponent.RunDefense);
        team.Stats.turnovers = Scaled(Draw(0, Math.Clamp(opponent.Defense - team.Offense + 4, 3, 7)));
        team.Stats.sacks = Scaled(Draw(0, (team.Defense + 7) / 2));
    }

    void DrawScore()
    {
        var homeAdvantage = DrawStrength(home, away) - DrawStrength(away, home);
        DrawRegularScore(home, homeAdvantage);
        DrawRegularScore(away, -homeAdvantage);
        var trailing = home.Stats.score > away.Stats.score ? away : home;
        AddScore(trailing, touchdowns: Draw(0, 2), fieldGoals: Draw(0, 3));
        if (home.Stats.score == away.Stats.score)
            AddScore(home, touchdowns: 0, fieldGoals: 1);
    }

    int DrawStrength(SimulatedTeam team, SimulatedTeam opponent) => team.EstimatedPassYards + team.EstimatedRushYards
        + 15 * team.SpecialTeams + 10 * team.Stats.sacks + opponent.Stats.turnovers * Draw(50, 100);

    void DrawRegularScore(SimulatedTeam team, int advantage) =>
        AddScore(team, Draw(0, 3) + Math.Clamp(advantage, 0, 3 * Touchdown) / Touchdown, fieldGoals: Draw(0, 4));

    static void AddScore(SimulatedTeam team, int touchdowns, int fieldGoals)
    {
        team.Touchdowns += touchdowns;
        team.Stats.score += Touchdown * touchdowns + FieldGoal * fieldGoals;
    }

    void DealOffense(SimulatedTeam team, SimulatedTeam opponent)
    {
        var runTouchdowns = Draw(0, team.Touchdowns + 1);
        var passTouchdowns = team.Touchdowns - runTouchdowns;
        DealCarries(team);
        DealAmong(runTouchdowns, slot => team.Players.rushes[slot], team.Players.tds);
        DealPasses(team);
        team.Players.qbTds[team.Quarterback] += DealAmong(passTouchdowns, slot => team.Players.receptions[slot], team.Players.tds);
        team.Players.qbInts[team.Quarterback] += team.InterceptionsThrown;
        team.Stats.totalPassPlays = team.Players.qbAtt[team.Quarterback] + opponent.Stats.sacks;
        for (var i = 0; i < team.FumblesLost; i++)
            Deal(1, Draw(0, 2) != 0 ? team.Receivers : team.Runners, team.Players.fumbles);
    }

    void DealCarries(SimulatedTeam team)
    {
        var players = team.Players;
        team.Stats.totalRunPlays = Math.Max(0, Draw(15, 25) + ExtraPlaysFor(team.RunningBackRating) + team.EstimatedRushYards / 30);
        for (var carry = 0; carry < team.Stats.totalRunPlays; carry++)
        {
            var runner = random.Pick(team.Runners);
            var yards = DrawGain(-2, team.RunOffense + 5);
            players.rushes[runner]++;
            players.rushYards[runner] += yards;
            players.longestRun[runner] = Math.Max(players.longestRun[runner], yards);
            team.Stats.rushYards += yards;
        }
    }

    void DealPasses(SimulatedTeam team)
    {
        var players = team.Players;
        var passer = team.Quarterback;
        var plays = Draw(25, 35) + ExtraPlaysFor(team.QuarterbackRating) + team.EstimatedPassYards / 50;
        var attempts = Math.Max(plays, team.InterceptionsThrown);
        var completionRate = team.PassOffense * .04f + random.Float(.45f, .6f);
        var completions = Math.Clamp((int)MathF.Round(completionRate * attempts), 0, attempts - team.InterceptionsThrown);
        for (var completion = 0; completion < completions; completion++)
        {
            var receiver = random.Pick(team.Receivers);
            var yards = DrawGain(3, team.PassOffense + 10);
            players.receptions[receiver]++;
            players.targeted[receiver]++;
            players.recYards[receiver] += yards;
            players.longestRec[receiver] = Math.Max(players.longestRec[receiver], yards);
            players.qbLongestPass[passer] = Math.Max(players.qbLongestPass[passer], yards);
            team.Stats.passYards += yards;
        }
        Deal(attempts - completions, team.Receivers, players.targeted);
        players.qbAtt[passer] += attempts;
        players.qbComp[passer] += completions;
        players.qbPassYards[passer] += team.Stats.passYards;
    }

    void DealDefense(SimulatedTeam team, SimulatedTeam opponent)
    {
        var players = team.Players;
        var tackles = Draw(45, 55);
        Deal(tackles / 2, team.PassDefenders, players.tackles);
        Deal(tackles - tackles / 2, team.RunDefenders, players.tackles);
        Deal(Draw(1, 4), team.PassDefenders, players.knockDowns);
        Deal(team.Stats.sacks, team.RunDefenders, players.sacks);
        Deal(opponent.InterceptionsThrown, team.PassDefenders, players.ints);
        Deal(opponent.FumblesLost, team.RunDefenders, players.forcedFumbles);
        Deal(opponent.FumblesLost, team.RunDefenders, players.fumRec);
    }

    /// <summary>A good player gets the ball more often.</summary>
    static int ExtraPlaysFor(int rating) => (rating - 70) / 3;

    void Deal(int times, List<int> candidates, int[] counter)
    {
        for (var i = 0; i < times; i++)
            counter[random.Pick(candidates)]++;
    }

    /// <summary>Every time is another one of the plays that the players have had.</summary>
    /// <returns>How often there was one left.</returns>
    int DealAmong(int times, Func<int, int> playsOf, int[] counter)
    {
        var plays = Enumerable.Range(0, counter.Length).SelectMany(slot => Enumerable.Repeat(slot, playsOf(slot))).ToList();
        var dealt = Math.Min(times, plays.Count);
        for (var i = 0; i < dealt; i++)
        {
            var play = random.Int(0, plays.Count);
            counter[plays[play]]++;
            plays.RemoveAt(play);
        }
        return dealt;
    }

    int DrawGain(int least, int below) => Draw(0, PlaysPerBigPlay) == 0 ? Draw(10, 99) : Draw(least, below);

    /// <summary>For very weak units the range can be empty; they get its lower bound.</summary>
    int Draw(int least, int below) => random.Int(least, Math.Max(least, below));

    int Scaled(int value) => (int)MathF.Round(scale * value);
}
