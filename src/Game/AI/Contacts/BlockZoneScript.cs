namespace ZentrikFootball;

/// <summary>The slots that free blockers take up round the ball carrier. The players manager moves and turns this object.</summary>
public sealed class BlockZoneScript : Component
{
    /// <summary>A wedge ahead of the carrier, the most wanted slot first.</summary>
    static readonly Vector3[] wedge =
        [new(0, 0, 2.5f), new(-1.2f, 0, 2), new(1.2f, 0, 2), new(-2.2f, 0, 1.2f), new(2.2f, 0, 1.2f), new(-1, 0, 3.6f), new(1, 0, 3.6f)];

    public Transform[] blockPos = [];
    public readonly bool[] blockPosFilled = new bool[wedge.Length];

    public static BlockZoneScript Build(Transform parent)
    {
        var zone = new SceneObject("Block Formation", parent).Add<BlockZoneScript>();
        zone.blockPos = [.. wedge.Select(offset =>
        {
            var slot = new SceneObject("Block Slot", zone.Transform).Transform;
            slot.LocalPosition = offset;
            return slot;
        })];
        return zone;
    }

    /// <summary>Hands out the nearest free slot, with a bias to the first ones. Slot 0 takes whoever finds none.</summary>
    public int FindBlockPosition(Vector3 playerPos)
    {
        const float ReturnRange = 15, MaxCost = 50, CostPerSlot = .5f;
        if (Game.IsTurnover && Vector3.Distance(playerPos, blockPos[0].Position) > ReturnRange)
            return 0;
        var best = 0;
        var lowestCost = MaxCost;
        for (var slot = 0; slot < blockPos.Length; slot++)
        {
            var cost = Vector3.Distance(playerPos, blockPos[slot].Position) + CostPerSlot * slot;
            if (blockPosFilled[slot] || cost >= lowestCost)
                continue;
            best = slot;
            lowestCost = cost;
        }
        blockPosFilled[best] = true;
        return best;
    }
}
