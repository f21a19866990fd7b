namespace Engine;

/// <summary>The parameters of one gait. Styles are interpolated value by value for speeds and directions between columns.</summary>
sealed class GaitStyle
{
    readonly float[] values = new float[Enum.GetValues<GaitValue>().Length];

    public float this[GaitValue key]
    {
        get => values[(int)key];
        set => values[(int)key] = value;
    }

    public static GaitStyle Lerp(GaitStyle from, GaitStyle to, float t)
    {
        var mixed = new GaitStyle();
        for (var i = 0; i < mixed.values.Length; i++)
            mixed.values[i] = float.Lerp(from.values[i], to.values[i], t);
        return mixed;
    }
}
