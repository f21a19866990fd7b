/*
 * Restores the height balance of the tree after an insertion or removal and holds the relinking
 * that both need. Rebalance climbs from the lowest changed node, and each rotation goes through
 * Replace, which also keeps Root right, then through FinishRotation for parent links and heights.
 */
namespace ZentrikFootball;

public sealed partial class AvlTree<TKey, TValue>
{
    /// <summary>From a changed node up to the root.</summary>
    void Rebalance(AvlNode<TKey, TValue>? node)
    {
        for (; node is not null; node = node.Parent)
        {
            node.UpdateHeight();
            if (node.Balance > 1)
            {
                // A left child that leans right must be straightened first. With 3 over 1 over 2,
                // turning 1 left gives 3, 2, 1 in a line, and turning 3 right then puts 2 on top.
                if (node.Left!.Balance < 0)
                    RotateLeft(node.Left);
                // Continue from the subtree's new root, whose parent is the next node to check.
                node = RotateRight(node);
            }
            else if (node.Balance < -1)
            {
                if (node.Right!.Balance > 0)
                    RotateRight(node.Right);
                node = RotateLeft(node);
            }
        }
    }

    /// <returns>The new root of the subtree.</returns>
    AvlNode<TKey, TValue> RotateLeft(AvlNode<TKey, TValue> node)
    {
        var pivot = node.Right!;
        // Must come first, while node.Parent still points above the subtree.
        Replace(node, pivot);
        node.Right = pivot.Left;
        pivot.Left = node;
        return FinishRotation(node, node.Right, pivot);
    }

    /// <inheritdoc cref="RotateLeft"/>
    AvlNode<TKey, TValue> RotateRight(AvlNode<TKey, TValue> node)
    {
        var pivot = node.Left!;
        Replace(node, pivot);
        node.Left = pivot.Right;
        pivot.Right = node;
        return FinishRotation(node, node.Left, pivot);
    }

    static AvlNode<TKey, TValue> FinishRotation(AvlNode<TKey, TValue> node, AvlNode<TKey, TValue>? moved, AvlNode<TKey, TValue> pivot)
    {
        if (moved is not null)
            moved.Parent = node;
        node.Parent = pivot;
        // The node now lies below the pivot, so its height has to be known first.
        node.UpdateHeight();
        pivot.UpdateHeight();
        return pivot;
    }

    /// <summary>Replaces a node in its parent's link; the replacement may be null.</summary>
    void Replace(AvlNode<TKey, TValue> node, AvlNode<TKey, TValue>? other)
    {
        if (node.Parent is null)
            Root = other;
        else if (node.Parent.Left == node)
            node.Parent.Left = other;
        else
            node.Parent.Right = other;
        if (other is not null)
            other.Parent = node.Parent;
    }
}
