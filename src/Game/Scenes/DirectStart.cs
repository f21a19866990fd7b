namespace ZentrikFootball;

/// <summary>Completes the match set-up from the two team indexes when the match scene is opened without the title screen.</summary>
sealed class DirectStart : Component
{
    protected override void OnCreated()
    {
        if (PersistentData.awayLogo_large is not null)
            return;
        if (PersistentData.compTeamIndex == PersistentData.userTeamIndex)
            PersistentData.compTeamIndex = (PersistentData.userTeamIndex + 1) % TeamAssetManager.NUMBER_OF_BASE_TEAMS;
        MatchHandOff.StoreTeams(PersistentData.GetHomeTeamIndex(), PersistentData.GetAwayTeamIndex());
        PersistentData.stadiumSet ??= StadiumSet.All[0];
        PersistentData.difficulty = PersistentData.offDifficulty;
        ChoosePlaybooks(MatchSide.User.Club, MatchSide.Comp.Club);
        PersistentData.instance.userUniform = LockInUniform(MatchSide.User);
        PersistentData.instance.compUniform = LockInUniform(MatchSide.Comp);
    }

    static void ChoosePlaybooks(TeamCharacteristics user, TeamCharacteristics comp)
    {
        Plays.self.SetOffensivePlaybookP1(user.GetOffensivePlaybook());
        Plays.self.SetDefensivePlaybookP1(user.GetDefensivePlaybook());
        Plays.self.SetOffensivePlaybookP2(comp.GetOffensivePlaybook());
        Plays.self.SetDefensivePlaybookP2(comp.GetDefensivePlaybook());
    }

    static UniformSet LockInUniform(MatchSide side)
    {
        var uniforms = UniformAssetManager.GetUniformSet(side.TeamIndex);
        uniforms.LockInUniform(uniforms.GetUniformIndexByName(side.IsHome ? "HOME" : "AWAY"));
        return uniforms;
    }
}
