namespace ZentrikFootball.Playtest;

/// <summary>The two rows of the set-up screen, each from 10, the easiest that it offers, to 1. One number sets both.</summary>
public readonly record struct DifficultyRows(int Offense, int Defense)
{
    public static implicit operator DifficultyRows(int both) => new(both, both);
}
