namespace ZentrikFootball;

/// <summary>Writes the two chosen teams into the match set-up.</summary>
static class MatchHandOff
{
    /// <summary>A team as it would take the field: in a franchise with that franchise's roster, rated by its depth chart.</summary>
    public static (TeamCharacteristics Team, int[] Ratings) LoadTeam(int index)
    {
        var team = SavedGameManager.self.LoadTeamCharacteristics(index);
        if (!Game.IsSeasonMode)
            return (team, team.CalculateTeamRatings());
        var franchise = FranchiseManager.self;
        var roster = franchise.teamRosters.GetTeamRoster(index);
        team.SetRosterFile(new(roster));
        var ratings = roster.GetTeamRatings(franchise.depthCharts.GetDepthChartForTeam(index));
        ratings[0] = team.CalculateTeamOverallRating();
        return (team, ratings);
    }

    public static void StoreTeams(int homeIndex, int awayIndex)
    {
        // The "user" ratings are the home team's, whoever plays it.
        (PersistentData.homeTeam, PersistentData.userTeamRatings) = LoadTeam(homeIndex);
        (PersistentData.awayTeam, PersistentData.compTeamRatings) = LoadTeam(awayIndex);

        var home = PersistentData.homeTeam;
        PersistentData.homeTeamCity = home.GetCity();
        PersistentData.homeTeamName = home.GetName();
        PersistentData.homeTeamAbbrev = home.GetAbbreviation();
        PersistentData.homeBackgroundColor = home.GetLogoBackground();
        PersistentData.homeAltColor = home.GetLogoAlternate();
        PersistentData.homeLogo_large = AssetManager.GetLargeTeamLogo(homeIndex);
        PersistentData.homeLogo_small = AssetManager.GetSmallTeamLogo(homeIndex);
        PersistentData.homeLogo_tiny = AssetManager.GetTinyTeamLogo(homeIndex);

        var away = PersistentData.awayTeam;
        PersistentData.awayTeamCity = away.GetCity();
        PersistentData.awayTeamName = away.GetName();
        PersistentData.awayTeamAbbrev = away.GetAbbreviation();
        PersistentData.awayBackgroundColor = away.GetLogoBackground();
        PersistentData.awayAltColor = away.GetLogoAlternate();
        PersistentData.awayLogo_large = AssetManager.GetLargeTeamLogo(awayIndex);
        PersistentData.awayLogo_small = AssetManager.GetSmallTeamLogo(awayIndex);
        PersistentData.awayLogo_tiny = AssetManager.GetTinyTeamLogo(awayIndex);

        if (homeIndex == awayIndex)
        {
            // A club that plays itself would have the same texts for both teams.
            (PersistentData.homeTeamCity, PersistentData.homeTeamAbbrev) = ("Home", "HOME");
            (PersistentData.awayTeamCity, PersistentData.awayTeamAbbrev) = ("Away", "AWAY");
        }

        var assets = AssetManager.instance.teamAssetManager;
        PersistentData.midfieldGraphic = assets.LoadTeamGraphic(homeIndex, TeamGraphicType.MIDFIELD);
        PersistentData.endzoneGraphic = ClubArt.PaintRenamedEndzone(home) ?? assets.LoadTeamGraphic(homeIndex, TeamGraphicType.ENDZONE);
        PersistentData.crowdGraphic = assets.LoadCrowdGraphic(homeIndex);
        PersistentData.cheerleaderGraphic = assets.LoadCheerleaderUniforms(homeIndex);
    }
}
