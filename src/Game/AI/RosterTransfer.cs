namespace ZentrikFootball;

/// <summary>Turns a slot of the roster into a player on the field.</summary>
public static class RosterTransfer
{
    public static void TransferAttributes(
        this TeamAttributes team, int playerIndex, PlayerAI playerScript, UniformSet uSet, UniformAssetType type)
    {
        playerScript.indexOnTeam = playerIndex;
        playerScript.firstName = team.firstName[playerIndex] ?? "";
        playerScript.lastName = team.lastName[playerIndex] ?? "";
        var initial = string.IsNullOrWhiteSpace(playerScript.firstName) ? 'A' : playerScript.firstName[0];
        playerScript.playerName = $"{initial}. {playerScript.lastName}";
        playerScript.number = team.number[playerIndex];
        playerScript.discipline = team.discipline[playerIndex];
        team.Dress(playerIndex, playerScript.uniManager, uSet, type);

        playerScript.height = team.height[playerIndex];
        playerScript.weight = team.weight[playerIndex];
        playerScript.playerTrans.LocalScale = new(PlayerModel.Scale);
        playerScript.playerPosition = team.pos[playerIndex];
        playerScript.speed = playerScript.savedSpeed = SpeedFactor(team.pos[playerIndex], team.speed[playerIndex]);
        playerScript.capCollider.Radius = team.pos[playerIndex] switch { Position.OL => .15f, Position.DL => .2f, _ => .1f };

        playerScript.tackleBreaking = team.tackleBreaking[playerIndex];
        playerScript.fumbling = team.fumbling[playerIndex];
        playerScript.catching = team.catching[playerIndex];
        playerScript.blocking = team.blocking[playerIndex];
        playerScript.throwingAccuracy = team.throwingAccuracy[playerIndex];
        playerScript.throwingPower = team.throwingPower[playerIndex];
        playerScript.kickingPower = team.kickingPower[playerIndex];
        playerScript.kickingAccuracy = team.kickingAccuracy[playerIndex];
        playerScript.blockBreaking = team.blockBreaking[playerIndex];
        playerScript.tackling = team.tackling[playerIndex];
        playerScript.fitness = team.fitness[playerIndex];
        playerScript.awareness = team.awareness[playerIndex];
        playerScript.agility = team.agility[playerIndex];
        playerScript.coverage = team.coverage[playerIndex];
        playerScript.hitPower = team.hitPower[playerIndex];
        playerScript.endurance = team.endurance[playerIndex];
        playerScript.onUserTeam = team.onUserTeam;
        playerScript.fatigue = team.fatigue[playerIndex];
    }

    static float SpeedFactor(Position position, int rating)
    {
        if (position == Position.K)
            return 1;
        var effectiveRating = position == Position.QB ? rating * .9f : rating;
        return Math.Clamp(effectiveRating * PlayerAI.SpeedPerPoint, .81f, 1.34f);
    }
}
