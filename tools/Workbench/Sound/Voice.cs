namespace ZentrikFootball.Workbench;

/// <summary>Some of the speech model's voices, mixed.</summary>
/// <param name="Person">The voices whose mean tells how the person sounds.</param>
/// <param name="Melody">Those whose mean tells how he speaks.</param>
sealed record Voice(string[] Person, string[] Melody)
{
    public Voice(params string[] names)
        : this(names, names)
    {
    }
}
