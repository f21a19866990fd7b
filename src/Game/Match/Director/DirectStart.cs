using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Completes the match set-up from the two team indexes when the match scene is opened without the title screen.</summary>
static class DirectStart
{
    public static void FillSetUp()
    {
        var homeIndex = PersistentData.GetHomeTeamIndex();
        var awayIndex = PersistentData.GetAwayTeamIndex();
        PersistentData.homeTeam = SavedGameManager.self.LoadTeamCharacteristics(homeIndex);
        PersistentData.awayTeam = SavedGameManager.self.LoadTeamCharacteristics(awayIndex);
        PersistentData.stadiumSet ??= StadiumSet.All[0];
        PersistentData.difficulty = PersistentData.offDifficulty;
        ChoosePlaybooks(MatchSide.User.Club, MatchSide.Comp.Club);
        PersistentData.userTeamRatings = MatchSide.User.Club.CalculateTeamRatings();
        PersistentData.compTeamRatings = MatchSide.Comp.Club.CalculateTeamRatings();
        LoadGraphics(homeIndex, awayIndex);
        CopyNames(PersistentData.homeTeam, PersistentData.awayTeam);
        PersistentData.instance.userUniform = LockInUniform(MatchSide.User);
        PersistentData.instance.compUniform = LockInUniform(MatchSide.Comp);
        Commentary.ForceLoadAudioPaths();
    }

    static void ChoosePlaybooks(TeamCharacteristics user, TeamCharacteristics comp)
    {
        Plays.self.SetOffensivePlaybookP1(user.GetOffensivePlaybook());
        Plays.self.SetDefensivePlaybookP1(user.GetDefensivePlaybook());
        Plays.self.SetOffensivePlaybookP2(comp.GetOffensivePlaybook());
        Plays.self.SetDefensivePlaybookP2(comp.GetDefensivePlaybook());
    }

    static void LoadGraphics(int home, int away)
    {
        var assets = AssetManager.instance.teamAssetManager;
        PersistentData.midfieldGraphic = assets.LoadTeamGraphic(home, TeamGraphicType.MIDFIELD);
        PersistentData.endzoneGraphic = assets.LoadTeamGraphic(home, TeamGraphicType.ENDZONE);
        PersistentData.cheerleaderGraphic = assets.LoadCheerleaderUniforms(home);
        PersistentData.homeLogo_large = assets.LoadLogoSprite(home, TeamGraphicType.LARGE_LOGO);
        PersistentData.homeLogo_small = assets.LoadLogoSprite(home, TeamGraphicType.SMALL_LOGO);
        PersistentData.homeLogo_tiny = assets.LoadLogoSprite(home, TeamGraphicType.TINY_LOGO);
        PersistentData.awayLogo_large = assets.LoadLogoSprite(away, TeamGraphicType.LARGE_LOGO);
        PersistentData.awayLogo_small = assets.LoadLogoSprite(away, TeamGraphicType.SMALL_LOGO);
        PersistentData.awayLogo_tiny = assets.LoadLogoSprite(away, TeamGraphicType.TINY_LOGO);
    }

    static void CopyNames(TeamCharacteristics home, TeamCharacteristics away)
    {
        PersistentData.homeBackgroundColor = home.GetLogoBackground();
        PersistentData.homeAltColor = home.GetLogoAlternate();
        PersistentData.homeTeamCity = home.GetCity();
        PersistentData.homeTeamName = home.GetName();
        PersistentData.homeTeamAbbrev = home.GetAbbreviation();
        PersistentData.awayBackgroundColor = away.GetLogoBackground();
        PersistentData.awayAltColor = away.GetLogoAlternate();
        PersistentData.awayTeamCity = away.GetCity();
        PersistentData.awayTeamName = away.GetName();
        PersistentData.awayTeamAbbrev = away.GetAbbreviation();
    }

    static UniformSet LockInUniform(MatchSide side)
    {
        var uniforms = UniformAssetManager.GetUniformSet(side.TeamIndex);
        uniforms.LockInUniform(uniforms.GetUniformIndexByName(side.IsHome ? "HOME" : "AWAY"));
        return uniforms;
    }
}
