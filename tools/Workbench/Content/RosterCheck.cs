namespace ZentrikFootball.Workbench;

sealed class RosterCheck : IContentCheck
{
    /// <summary>What a new franchise begins with, less the most that its buildings can cost.</summary>
    const int Budget = 275_000_000 - 10_000_000;

    readonly DepthChart chart = new();

    public IEnumerable<string> Find()
    {
        var overalls = new List<int>();
        for (var team = 0; team < TeamResourcesManager.GetCountOfTeams(); team++)
        {
            var place = $"teams/team_{team}";
            var record = new TeamCharacteristics(team);
            foreach (var fault in FindInLines(team, "ROSTER.CSV", [1, 2, 7]).Concat(FindInLines(team, "COACHINGSTAFF.CSV", [1, 2]))
                .Concat(FindInRoster(record.currentRosterFile)).Concat(FindInStaff(record.GetCoachingStaff()!)))
                yield return $"{place}/{fault}";
            if (record.CountOfPlayersOnTeam() != TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER)
                continue;
            var roster = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
            roster.CopyTeamDataFromTeamCharacteristics(record);
            foreach (var fault in FindMisplaced(roster))
                yield return $"{place}/ROSTER.CSV: {fault}";
            roster.SetInitialContracts();
            roster.SetInitialCoachInformation();
            var money = Budget - roster.GetTotalPlayerSalariesForTeam() - roster.GetTotalCoachSalariesForTeam();
            if (money <= 0)
                yield return $"{place}: a new franchise begins with {ContractCalculator.GetCurrencyDisplay_Short(money)}";
            overalls.Add(record.CalculateTeamOverallRating());
        }
        if (overalls.Count > 0 && overalls.Average() is < 78 or > 83)
            yield return $"teams: the starters of the league have a mean of {overalls.Average():0.0}; 80 to 81 is meant";
    }

    /// <summary>The game leaves such lines out, or takes 0 for the number.</summary>
    /// <param name="words">Columns that hold no numbers.</param>
    static IEnumerable<string> FindInLines(int team, string file, int[] words)
    {
        var lines = TeamResourcesManager.LoadTeamTextFile(team, file).TrimEnd().Split('\n').Select(line => line.Split(',')).ToArray();
        for (var i = 1; i < lines.Length; i++)
            if (lines[i].Length != lines[0].Length)
                yield return $"{file}, line {i + 1}: {lines[i].Length} cells instead of {lines[0].Length}";
            else if (lines[i].Index().FirstOrDefault(
                cell => !words.Contains(cell.Index) && !int.TryParse(cell.Item, out _)) is { Item: { } cell, Index: var column })
                yield return $"{file}, line {i + 1}: \"{cell}\" is no {lines[0][column].Trim()}";
    }

    static IEnumerable<string> FindInRoster(RosterFile roster)
    {
        if (roster.Length() != TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER)
            yield return $"ROSTER.CSV: {roster.Length()} players";
        var players = roster.GetAllPlayers();
        foreach (var same in players.GroupBy(player => player.GetJerseyNumber()).Where(group => group.Count() > 1))
            yield return $"ROSTER.CSV: {same.Count()} players wear {same.Key}";
        foreach (var same in players.GroupBy(player => $"{player.FIRSTNAME} {player.LASTNAME}").Where(group => group.Count() > 1))
            yield return $"ROSTER.CSV: {same.Count()} players are called {same.Key}";
    }

    static IEnumerable<string> FindInStaff(CoachData?[] staff)
    {
        for (var role = 0; role < staff.Length; role++)
            if (staff[role] is null)
                yield return $"COACHINGSTAFF.CSV: there is no {(CoachPositions)role}";
    }

    /// <summary>New clubs play the default chart as it is, so each place of the roster belongs to a job.</summary>
    IEnumerable<string> FindMisplaced(TeamAttributes roster)
    {
        for (var job = StartingPosition.QB; job < StartingPosition.None; job++)
        {
            var slot = DepthChartManager.GetPlayerIndexOfStarter(job, chart);
            var group = DepthChartManager.GetStartingPosition_Generic(chart, slot);
            if (roster.pos[slot] != group)
                yield return $"player {slot} is a {roster.pos[slot]} and starts as {job}";
        }
    }
}
