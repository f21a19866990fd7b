namespace Engine;

/// <summary>
/// What makes animators of one kind: their parameters, and the rules by which they go from state to state. One object serves any
/// number of animators, so it keeps nothing about them.
/// </summary>
public abstract class AnimatorRules
{
    // Hashes in a table of a few hundred places, so that a look-up is one step or two.
    readonly int[] hashes = new int[512];
    readonly int[] slots = new int[512];

    protected AnimatorRules(IReadOnlyList<(string Name, float Default)> parameters)
    {
        Array.Fill(slots, -1);
        Defaults = [.. parameters.Select(static parameter => parameter.Default)];
        for (var slot = 0; slot < parameters.Count; slot++)
        {
            var hash = Animator.Hash(parameters[slot].Name);
            var place = PlaceOf(hash);
            if (slots[place] >= 0)
                throw new ArgumentException($"The animator parameter \"{parameters[slot].Name}\" is there twice.");
            (hashes[place], slots[place]) = (hash, slot);
        }
    }

    internal float[] Defaults { get; }

    /// <summary>The state of each layer when an animator is switched on.</summary>
    public abstract IReadOnlyList<AnimatorState> DefaultStates { get; }

    /// <summary>Gives an animator that was switched on its first movement.</summary>
    public abstract void Begin(Animator animator);

    /// <summary>Once a frame, before the movement goes on: looks at parameters and states, and starts what has to come next.</summary>
    public abstract void Decide(Animator animator);

    internal int SlotOf(int hash)
    {
        var slot = slots[PlaceOf(hash)];
        return slot >= 0 ? slot : throw new KeyNotFoundException($"No animator parameter has the hash {hash}.");
    }

    int PlaceOf(int hash)
    {
        var place = hash & 511;
        while (slots[place] >= 0 && hashes[place] != hash)
            place = place + 1 & 511;
        return place;
    }
}
