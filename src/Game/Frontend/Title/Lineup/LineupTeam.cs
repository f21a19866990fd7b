namespace ZentrikFootball;

/// <summary>A club that is only looked at: in line-ups and practices.</summary>
sealed class LineupTeam
{
    readonly TeamCharacteristics club;

    /// <param name="uniform">Its name, such as "HOME".</param>
    public LineupTeam(int index, string uniform)
    {
        club = new(index);
        Roster.CopyTeamDataFromTeamCharacteristics(club);
        Uniforms = UniformAssetManager.GetUniformSet(index);
        Uniforms.LockInUniform(Uniforms.GetUniformIndexByName(uniform));
    }

    public TeamAttributes Roster { get; } = new(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
    public UniformSet Uniforms { get; }

    public void Dress(UniformManager body, int slot)
    {
        body.SetUniform(Uniforms);
        Roster.Dress(slot, body, Uniforms, UniformAssetType.TEMP);
    }

    /// <summary>Fills the bench with the players who are not on the field.</summary>
    /// <param name="side">1 on the right, -1 on the left.</param>
    public void FillSideline(Transform? parent, int side, params IEnumerable<int> onField)
    {
        var area = TeamArea.Build(parent, side, club.GetLogoBackground(), club.GetLogoAlternate());
        var others = Enumerable.Range(0, TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER).Except(onField);
        foreach (var (player, slot) in area.players.Zip(others))
            Dress(player.uniManager, slot);
    }
}
