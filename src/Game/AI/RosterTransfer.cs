using System;

namespace ZentrikFootball;

// A slot of the roster becomes a player on the field.
public sealed partial class TeamAttributes
{
    public void TransferAttributes(int playerIndex, PlayerAI playerScript, UniformSet uSet, UniformAssetType type)
    {
        playerScript.indexOnTeam = playerIndex;
        playerScript.firstName = firstName[playerIndex] ?? "";
        playerScript.lastName = lastName[playerIndex] ?? "";
        playerScript.playerName = $"{(string.IsNullOrWhiteSpace(playerScript.firstName) ? 'A' : playerScript.firstName[0])}. {playerScript.lastName}";
        playerScript.number = number[playerIndex];
        playerScript.discipline = discipline[playerIndex];
        Dress(playerIndex, playerScript.uniManager, uSet, type);

        playerScript.height = height[playerIndex];
        playerScript.weight = weight[playerIndex];
        playerScript.playerTrans.LocalScale = new(PlayerModel.Scale);
        playerScript.playerPosition = pos[playerIndex];
        playerScript.speed = playerScript.savedSpeed = SpeedFactor(pos[playerIndex], speed[playerIndex]);
        playerScript.capCollider.Radius = pos[playerIndex] switch { Position.OL => .15f, Position.DL => .2f, _ => .1f };

        playerScript.tackleBreaking = tackleBreaking[playerIndex];
        playerScript.fumbling = fumbling[playerIndex];
        playerScript.catching = catching[playerIndex];
        playerScript.blocking = blocking[playerIndex];
        playerScript.throwingAccuracy = throwingAccuracy[playerIndex];
        playerScript.throwingPower = throwingPower[playerIndex];
        playerScript.kickingPower = kickingPower[playerIndex];
        playerScript.kickingAccuracy = kickingAccuracy[playerIndex];
        playerScript.blockBreaking = blockBreaking[playerIndex];
        playerScript.tackling = tackling[playerIndex];
        playerScript.fitness = fitness[playerIndex];
        playerScript.awareness = awareness[playerIndex];
        playerScript.agility = agility[playerIndex];
        playerScript.coverage = coverage[playerIndex];
        playerScript.hitPower = hitPower[playerIndex];
        playerScript.endurance = endurance[playerIndex];
        playerScript.onUserTeam = onUserTeam;
        playerScript.fatigue = fatigue[playerIndex];
    }

    /// <summary>Puts a man's skin, number, visor and sleeves or bands on a model that already has its team's uniform.</summary>
    public void Dress(int playerIndex, UniformManager model, UniformSet uSet, UniformAssetType type)
    {
        var config = uSet.GetUniformConfig(uSet.GetLockedInUniform());
        model.SetSkinTone(skinColor[playerIndex]);
        model.SetJersey(uSet.GetLockedInUniformPiece(UniformPiece.Jerseys), lastName[playerIndex] ?? "", number[playerIndex], type);
        if (visors[playerIndex] == 1)
            model.ShowHelmetVisor(config.GetHelmetVisorColor());
        else
            model.HideHelmetVisor();
        if (sleeves[playerIndex] == 1)
            model.ShowArmSleeves(config.GetArmSleevesColor());
        else
            model.HideArmSleeves();
        if (bands[playerIndex] == 1)
            model.ShowArmBands(config.GetArmBandColor());
        else
            model.HideArmBands();
    }

    static float SpeedFactor(Position position, int rating)
    {
        if (position == Position.K)
            return 1;
        var swiftness = position == Position.QB ? rating * .9f : rating;
        return Math.Clamp(swiftness * .0135f, .81f, 1.34f);
    }
}
