namespace ZentrikFootball;

public static class RosterDressing
{
    /// <summary>Gives a player's build, skin, number, visor and sleeves or bands to a model that already has its team's uniform.</summary>
    public static void Dress(this TeamAttributes team, int playerIndex, UniformManager model, UniformSet uSet, UniformAssetType type)
    {
        var config = uSet.GetUniformConfig(uSet.GetLockedInUniform());
        model.Get<BodyRig>()!.BoneScales = Physique.Of(team.weight[playerIndex]);
        model.SetSkinTone(team.skinColor[playerIndex]);
        model.SetJersey(uSet.GetLockedInUniformPiece(UniformPiece.Jerseys), team.lastName[playerIndex]
            ?? "", team.number[playerIndex], type);
        if (team.visors[playerIndex] == 1)
            model.ShowHelmetVisor(config.GetHelmetVisorColor());
        else
            model.HideHelmetVisor();
        if (team.sleeves[playerIndex] == 1)
            model.ShowArmSleeves(config.GetArmSleevesColor());
        else
            model.HideArmSleeves();
        if (team.bands[playerIndex] == 1)
            model.ShowArmBands(config.GetArmBandColor());
        else
            model.HideArmBands();
    }
}
