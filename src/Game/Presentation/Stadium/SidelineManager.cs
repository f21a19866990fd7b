namespace ZentrikFootball;

/// <summary>Dresses one team's players beside the field.</summary>
public sealed class SidelineManager : Component
{
    /// <summary>Never more than the roster has slots.</summary>
    public SidelinePlayer[] players = [];

    TeamAttributes teamAttributes = null!;
    UniformSet uniformSet = null!;
    bool isUserTeam;

    public void Init(TeamAttributes teamAttributes, UniformSet uniformSet, bool isUserTeam)
    {
        this.teamAttributes = teamAttributes;
        this.uniformSet = uniformSet;
        this.isUserTeam = isUserTeam;
    }

    /// <summary>Helmet and pants of the match, for all of them.</summary>
    public void SetBaseUniforms()
    {
        foreach (var player in players)
            player.uniManager.SetUniform(uniformSet);
    }

    /// <summary>Makes one of them a player of the roster.</summary>
    public void SetCustomUniform(int sidelineIndex, int indexOnTeam)
    {
        var body = players[sidelineIndex].uniManager;
        var hadBands = body.armBandsRenderer.Enabled;
        teamAttributes.Dress(indexOnTeam, body, uniformSet, isUserTeam ? UniformAssetType.USER : UniformAssetType.COMP);
        if (teamAttributes.sleeves[indexOnTeam] == 1)
            body.armBandsRenderer.Enabled = hadBands; // sleeves leave no room for others
    }
}
