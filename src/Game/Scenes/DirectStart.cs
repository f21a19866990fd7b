namespace ZentrikFootball;

/// <summary>Completes the match set-up from the two team indexes when the match scene is opened without the title screen.</summary>
sealed class DirectStart : Component
{
    bool hasFilledSetUp;

    protected override void OnCreated()
    {
        if (PersistentData.awayLogo_large is not null)
            return;
        MatchHandOff.StoreTeams(PersistentData.GetHomeTeamIndex(), PersistentData.GetAwayTeamIndex());
        PersistentData.stadiumSet ??= StadiumSet.All[0];
        hasFilledSetUp = true;
        PersistentData.instance.userUniform = LockInUniform(MatchSide.User);
        PersistentData.instance.compUniform = LockInUniform(MatchSide.Comp);
    }

    /// <summary>The play library is ready from its own first frame on.</summary>
    protected override void OnFirstFrame()
    {
        if (!hasFilledSetUp)
            return;
        var user = MatchSide.User.Club;
        var comp = MatchSide.Comp.Club;
        Plays.self.SetOffensivePlaybookP1(user.GetOffensivePlaybook());
        Plays.self.SetDefensivePlaybookP1(user.GetDefensivePlaybook());
        Plays.self.SetOffensivePlaybookP2(comp.GetOffensivePlaybook());
        Plays.self.SetDefensivePlaybookP2(comp.GetDefensivePlaybook());
        MatchContext.Commentary.ForceLoadAudioPaths();
    }

    static UniformSet LockInUniform(MatchSide side)
    {
        var uniforms = UniformAssetManager.GetUniformSet(side.TeamIndex);
        uniforms.LockInUniform(uniforms.GetUniformIndexByName(side.IsHome ? "HOME" : "AWAY"));
        return uniforms;
    }
}
