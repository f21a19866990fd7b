namespace Engine;

/// <summary>
/// An animator controller: the parameters and the transitions between states. One instance serves any
/// number of animators, so it holds no state of theirs.
/// </summary>
public abstract class AnimatorRules
{
    const int TableSize = 512, Mask = TableSize - 1;

    // An open-addressed hash table: a look-up takes one or two probes.
    readonly int[] hashes = new int[TableSize];
    readonly int[] slots = new int[TableSize];

    protected AnimatorRules(IReadOnlyList<(string Name, float Default)> parameters)
    {
        Array.Fill(slots, -1);
        Defaults = [.. parameters.Select(static parameter => parameter.Default)];
        for (var slot = 0; slot < parameters.Count; slot++)
        {
            var hash = Animator.Hash(parameters[slot].Name);
            var bucket = BucketOf(hash);
            if (slots[bucket] >= 0)
                throw new ArgumentException($"The animator parameter \"{parameters[slot].Name}\" is declared twice.");
            hashes[bucket] = hash;
            slots[bucket] = slot;
        }
    }

    internal float[] Defaults { get; }

    /// <summary>The state of each layer when an animator is enabled.</summary>
    public abstract IReadOnlyList<AnimatorState> DefaultStates { get; }

    /// <summary>Starts the first clip of an animator that was just enabled.</summary>
    public abstract void Begin(Animator animator);

    /// <summary>Evaluates the transitions. Called once a frame, before the clips advance.</summary>
    public abstract void Decide(Animator animator);

    /// <summary>
    /// Phase offset (0 to 1) at which looping clips start, so that neighbours don't move in step. Poses decide contacts, so it must
    /// follow from the game's state alone.
    /// </summary>
    public abstract float LoopPhase(Animator animator);

    internal int SlotOf(int hash)
    {
        var slot = slots[BucketOf(hash)];
        return slot >= 0 ? slot : throw new KeyNotFoundException($"No animator parameter has the hash {hash}.");
    }

    int BucketOf(int hash)
    {
        var bucket = hash & Mask;
        while (slots[bucket] >= 0 && hashes[bucket] != hash)
            bucket = (bucket + 1) & Mask;
        return bucket;
    }
}
