namespace ZentrikFootball.Tests;

/// <summary>A value outside its limit: which clip, when, what.</summary>
readonly record struct Finding(string Clip, float Time, string What)
{
    public override string ToString() => $"{Clip} {Time:0.00}: {What}";
}
