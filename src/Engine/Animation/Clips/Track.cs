/*
 * Keeps keys sorted by time in two parallel lists and evaluates a cubic between neighbouring keys
 * on request. Adding a key drops the cached slopes; the next read rebuilds them, after giving
 * neighbouring quaternions matching signs if the track holds rotations. Callers add their keys
 * first, then set end slopes or close the loop, and then read. Reading needs at least one key, and
 * times outside the keys give the nearest end value.
 */
namespace Engine;

/// <summary>
/// Keyframes joined by monotone cubic curves, which never overshoot: a foot keyed on the turf stays on it,
/// and a value written twice in a row stands still in between.
/// </summary>
sealed class Track(int width)
{
    readonly List<float> times = [];
    readonly List<float[]> values = [];
    /// <summary>
    /// Replaces the computed slope of a key. It is filed under the key's position, not its time, so
    /// inserting an earlier key afterwards would attach it to another key.
    /// </summary>
    readonly Dictionary<int, float[]> givenSlopes = [];
    float[][]? slopes;
    bool holdsRotations;

    public int Count => times.Count;

    public void Add(float time, params float[] value)
    {
        var index = times.Count;
        while (index > 0 && times[index - 1] > time)
            index--;
        // A key at exactly the same time is replaced, so the last one added counts and no two keys
        // are ever zero time apart, which would divide by zero in the slopes.
        if (index > 0 && times[index - 1] == time)
            values[index - 1] = value;
        else
        {
            times.Insert(index, time);
            values.Insert(index, value);
        }
        slopes = null;
    }

    public Track Copy()
    {
        var copy = new Track(width);
        for (var key = 0; key < Count; key++)
            copy.Add(times[key], values[key]);
        return copy;
    }

    /// <summary>Sets the tangent at one end, so that the curve joins a movement in progress.</summary>
    public void SetEndSlope(bool atStart, params float[] slope) => givenSlopes[atStart ? 0 : times.Count - 1] = slope;

    /// <summary>Closes a loop: repeats the first key at the end and makes the tangents continuous.</summary>
    public void Close(float length)
    {
        if (Count == 0)
            return;
        if (times[^1] < length - .001f)
            Add(length, values[0]);
        if (Count < 3)
            return;
        // Both neighbours are read before either is added, because adding shifts the indices. With
        // length 1 and keys at 0, .4, .8 and 1, copies go to -.2 and 1.4, so the keys at 0 and 1
        // see the same surroundings and get equal slopes.
        var before = (Time: times[^2] - length, Value: values[^2]);
        var after = (Time: times[1] + length, Value: values[1]);
        Add(before.Time, before.Value);
        Add(after.Time, after.Value);
    }

    public float[] At(float time)
    {
        // Has to run before any value is read, since building the slopes may flip the signs of
        // stored quaternions.
        slopes ??= Slopes();
        if (time <= times[0])
            return values[0];
        if (time >= times[^1])
            return values[^1];
        var next = 1;
        while (times[next] < time)
            next++;
        var from = next - 1;
        var span = times[next] - times[next - 1];
        var t = (time - times[from]) / span;
        var result = new float[width];
        for (var i = 0; i < width; i++)
        {
            // Slopes are stored per unit of time; multiplying by the span makes them fit t, which
            // runs from 0 to 1.
            float a = values[from][i], b = values[next][i], startSlope = slopes[from][i] * span, endSlope = slopes[next][i] * span;
            result[i] = a + t * (startSlope + t * (3 * (b - a) - 2 * startSlope - endSlope + t * (2 * (a - b) + startSlope + endSlope)));
        }
        return result;
    }

    public void AddRotation(float time, Quaternion turn)
    {
        holdsRotations = true;
        Add(time, turn.X, turn.Y, turn.Z, turn.W);
    }

    public Quaternion RotationAt(float time)
    {
        var value = At(time);
        // The four parts are interpolated separately, which doesn't preserve unit length.
        return Quaternion.Normalize(new(value[0], value[1], value[2], value[3]));
    }

    public Vector3 PointAt(float time)
    {
        var value = At(time);
        return new(value[0], value[1], value[2]);
    }

    /// <summary>A rotation and its negative are the same; neighbours must agree, or the curve takes the long way round.</summary>
    void AlignHemispheres()
    {
        // Goes forward so that each key is compared with a predecessor already aligned.
        for (var key = 1; key < Count; key++)
            if (values[key].Zip(values[key - 1], (a, b) => a * b).Sum() < 0)
                values[key] = [.. values[key].Select(part => -part)];
    }

    float[][] Slopes()
    {
        if (holdsRotations)
            AlignHemispheres();
        var result = new float[Count][];
        for (var key = 0; key < Count; key++)
        {
            if (givenSlopes.TryGetValue(key, out var given))
            {
                result[key] = given;
                continue;
            }
            result[key] = new float[width];
            for (var i = 0; i < width; i++)
                result[key][i] = key == 0 ? End(0, 1, i) : key == Count - 1 ? End(key - 1, key, i) : InnerSlope(key, i);
        }
        return result;
    }

    float SecantSlope(int from, int i) => (values[from + 1][i] - values[from][i]) / (times[from + 1] - times[from]);

    /// <summary>
    /// A lone key has no neighbour to measure against and gets slope 0.
    /// </summary>
    float End(int from, int to, int i) => to < Count ? SecantSlope(from, i) : 0;

    float InnerSlope(int key, int i)
    {
        float before = SecantSlope(key - 1, i), after = SecantSlope(key, i);
        // At a peak, a dip or a repeated value the curve must be level, or it would overshoot the
        // key. This also keeps zero slopes out of the divisions below.
        if (before * after <= 0)
            return 0;
        float spanBefore = times[key] - times[key - 1], spanAfter = times[key + 1] - times[key];
        // A harmonic mean in which the shorter span weighs more. With equal spans and slopes 1 and
        // 3 it gives 6 / (3 + 1) = 1.5, below the plain average of 2, so the steeper side can't
        // push the curve past a key.
        float first = 2 * spanAfter + spanBefore, second = spanAfter + 2 * spanBefore;
        return (first + second) / (first / before + second / after);
    }
}
