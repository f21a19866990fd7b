namespace ZentrikFootball;

/// <summary>Remembers which clips of a set were heard last.</summary>
sealed class DrawHistory(int count)
{
    /// <summary>All numbers, the latest draws last.</summary>
    readonly List<int> numbers = [.. Enumerable.Range(1, count)];

    /// <summary>How many of the latest draws are still too fresh to be heard again.</summary>
    int freshDraws;

    public int Draw(Rng random)
    {
        var index = random.Int(0, count - freshDraws);
        var number = numbers[index];
        numbers.RemoveAt(index);
        numbers.Add(number);
        freshDraws = Math.Min(freshDraws + 1, count / 2);
        return number;
    }
}
