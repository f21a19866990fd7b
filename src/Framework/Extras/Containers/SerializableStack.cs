namespace ZentrikFootball;

/// <summary>A stack backed by a list, the top last. An empty one returns the default value.</summary>
public sealed class SerializableStack<T>
{
    public List<T> data { get; set; } = [];

    public void Push(T d) => data.Add(d);

    public T? Pop()
    {
        var top = Peek();
        if (data.Count > 0)
            data.RemoveAt(data.Count - 1);
        return top;
    }

    public T? Peek() => data.LastOrDefault();

    public int Count() => data.Count;

    public void Clear() => data.Clear();

    /// <summary>From the top down, a comma after each.</summary>
    public override string ToString() => string.Concat(data.AsEnumerable().Reverse().Select(static item => $"{item}, "));
}
