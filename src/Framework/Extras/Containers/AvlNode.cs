namespace ZentrikFootball;

public sealed class AvlNode<TKey, TValue>(TKey key, TValue value, AvlNode<TKey, TValue>? parent)
{
    public AvlNode<TKey, TValue>? Parent { get; internal set; } = parent;
    public AvlNode<TKey, TValue>? Left { get; internal set; }
    public AvlNode<TKey, TValue>? Right { get; internal set; }
    public TKey Key { get; internal set; } = key;
    public TValue Value { get; internal set; } = value;

    /// <summary>Left height minus right height: -1 to 1 between operations.</summary>
    public int Balance => (Left?.Height ?? 0) - (Right?.Height ?? 0);

    /// <summary>The node with the next higher key, found through the links alone.</summary>
    internal AvlNode<TKey, TValue>? Next
    {
        get
        {
            if (Right is not null)
                return Right.Leftmost;
            var node = this;
            while (node.Parent is { } parent && parent.Right == node)
                node = parent;
            return node.Parent;
        }
    }

    /// <summary>The node with the lowest key from here down.</summary>
    internal AvlNode<TKey, TValue> Leftmost
    {
        get
        {
            var node = this;
            while (node.Left is not null)
                node = node.Left;
            return node;
        }
    }

    internal int Height { get; private set; } = 1;

    internal void UpdateHeight() => Height = 1 + int.Max(Left?.Height ?? 0, Right?.Height ?? 0);
}
