namespace Engine;

/// <summary>The seeded random generator. The same seed gives the same numbers on every machine.</summary>
public class Rng
{
    ulong state;

    public Rng(ulong seed) => Seed(seed);

    public void Seed(ulong seed) => state = seed;

    /// <summary>
    /// An integer from <paramref name="from"/> up to just below <paramref name="to"/>. Reversed bounds count down: from
    /// <paramref name="from"/> to just above <paramref name="to"/>. Equal bounds give that number.
    /// </summary>
    public virtual int Int(int from, int to)
    {
        if (from == to)
            return from;
        var distance = Math.Abs((long)to - from);
        var step = (long)((UInt128)Next() * (ulong)distance >> 64);
        return (int)(from + (to > from ? step : -step));
    }

    /// <summary>An integer with both bounds included.</summary>
    public int Between(int min, int max) => Int(min, max >= min ? max + 1 : max - 1);

    /// <summary>A float with both bounds included.</summary>
    public virtual float Float(float min, float max) => min + (max - min) * ((Next() >> 40) / (float)((1 << 24) - 1));

    /// <summary>True with the given probability in percent.</summary>
    public bool Chance(int percent) => Int(0, 100) < percent;

    public T Pick<T>(IReadOnlyList<T> items) => items[Int(0, items.Count)];

    // SplitMix64: one addition and a few shifts, and any seed is a good one.
    ulong Next()
    {
        var bits = state += 0x9E3779B97F4A7C15;
        bits = (bits ^ bits >> 30) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ bits >> 27) * 0x94D049BB133111EB;
        return bits ^ bits >> 31;
    }
}
