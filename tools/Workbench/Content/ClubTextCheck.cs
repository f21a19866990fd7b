namespace ZentrikFootball.Workbench;

sealed class ClubTextCheck : IContentCheck
{
    static readonly string[] firstKeys = ["TeamCity", "TeamName", "TeamAbbrev", "TeamLogoAlt", "TeamLogoBG"];

    public IEnumerable<string> Find()
    {
        var teams = Enumerable.Range(0, TeamResourcesManager.GetCountOfTeams()).Select(TeamResourcesManager.LoadTeamFile).ToArray();
        for (var i = 0; i < teams.Length; i++)
        {
            var (team, place) = (teams[i], $"teams/team_{i}/TEAM");
            var keys = team.GetAllNameValuePairs().Keys;
            // Whoever copies a team's text relies on this order.
            if (!keys.Take(firstKeys.Length).SequenceEqual(firstKeys))
                yield return $"{place}: the first keys must be {string.Join(", ", firstKeys)}";
            if (team.GetCity() != TeamResourcesManager.GetTeamAt(i))
                yield return $"{place}: the city is {team.GetCity()}, not {TeamResourcesManager.GetTeamAt(i)}";
            foreach (var key in firstKeys[3..])
                if (team.SafeLoadColor(key) == new Color(1, 0, 1))
                    yield return $"{place}: {key} is no colour";
            if (!Plays.offensivePlaybookNames.Contains(team.GetOffensivePlaybook()))
                yield return $"{place}: there is no offensive playbook {team.GetOffensivePlaybook()}";
            if (!Plays.defensivePlaybookNames.Contains(team.GetDefensivePlaybook()))
                yield return $"{place}: there is no defensive playbook {team.GetDefensivePlaybook()}";
            for (var other = 0; other < i; other++)
            {
                if (teams[other].GetAbbreviation() == team.GetAbbreviation())
                    yield return $"{place}: team {other} is called {team.GetAbbreviation()} too";
                if (teams[other].GetName() == team.GetName())
                    yield return $"{place}: team {other} is called {team.GetName()} too";
            }
        }
    }
}
