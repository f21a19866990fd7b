namespace ZentrikFootball.Tests;

/// <summary>Notes every head that changes its speed from one frame to the next as no head does. Hits may do that.</summary>
sealed class JerkWatch(IEnumerable<ScrimmagePlayer> men)
{
    /// <summary>Field units that a head may be off the place where its speed would have taken it.</summary>
    const float Most = .04f;

    readonly (ScrimmagePlayer Man, Vector3 Before, Vector3 Last)[] heads = [.. men.Select(static man => (man, Vector3.Zero, Vector3.Zero))];

    public List<string> Findings { get; } = [];

    public void Look()
    {
        foreach (ref var head in heads.AsSpan())
        {
            var (now, state) = (head.Man.Rig.Head.Position, head.Man.Animator.State());
            var off = (now - head.Last - (head.Last - head.Before)).Length();
            var isInPlay = head.Before != default && head.Man.Animator.GetBool(Parameter.PlayActive) || head.Man.Animator.GetBool(Parameter.PlayOver);
            if (off > Most && isInPlay && state != PlayerState.Tackle && !PlayerAnimatorRules.IsTackled(head.Man.Animator))
                Findings.Add($"{head.Man.Name} at {World.Current.Clock.RealTime:0.00}: {off * 100:0} hundredths of a unit in {state}");
            (head.Before, head.Last) = (head.Last, now);
        }
    }
}
