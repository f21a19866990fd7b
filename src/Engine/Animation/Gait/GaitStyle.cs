namespace Engine;

/// <summary>One way of moving. Styles mix number by number, so every speed and direction between two columns has its own.</summary>
sealed class GaitStyle
{
    readonly float[] values = new float[Enum.GetValues<GaitValue>().Length];

    public float this[GaitValue key]
    {
        get => values[(int)key];
        set => values[(int)key] = value;
    }

    public static GaitStyle Lerp(GaitStyle from, GaitStyle to, float share)
    {
        var mixed = new GaitStyle();
        for (var i = 0; i < mixed.values.Length; i++)
            mixed.values[i] = float.Lerp(from.values[i], to.values[i], share);
        return mixed;
    }
}
