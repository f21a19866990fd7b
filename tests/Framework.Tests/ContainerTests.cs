/*
 * Tests the collection types and whole-number vectors by calling them directly and comparing
 * complete results, often several at once in a tuple. Tuple elements are evaluated from left to
 * right, which matters where one of them changes the container. The world is created and disposed
 * around each test case, and its log shows the errors that a container reports instead of
 * throwing.
 */
using ZentrikFootball;

namespace Vanta.Tests;

public sealed class ContainerTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, 2, 3)]
    [InlineData(3, 1, 2)]
    [InlineData(1, 3, 2)]
    public void A_tree_turns_until_it_is_level(params int[] keys)
    {
        // Each order of keys needs a different turn: 1, 2, 3 a single one, 3, 1, 2 and 1, 3, 2 a
        // double one. All of them end with 2 at the root.
        var tree = new AvlTree<int, string>();
        foreach (var key in keys)
            Assert.True(tree.Insert(key, ""));
        // Inserting a key that is present returns false but still replaces its value, as the next
        // check shows.
        Assert.False(tree.Insert(2, "new"));
        Assert.Equal((2, "new", 0, 1, 3), (tree.Root!.Key, tree.Root.Value, tree.Root.Balance, tree.Root.Left!.Key, tree.Root.Right!.Key));
    }

    [Fact]
    public void A_tree_stays_ordered_and_level_through_anything()
    {
        // The fixed seed repeats the same run each time. Only 300 keys for 5000 steps make
        // duplicates and successful deletions frequent.
        var random = new Random(1);
        var tree = new AvlTree<int, int>();
        var known = new SortedDictionary<int, int>();
        for (var i = 0; i < 5000; i++)
        {
            var key = random.Next(300);
            // The sorted dictionary acts as the model. For an insertion, ContainsKey is evaluated
            // before the assignment to known[key], so the expected answer describes the state
            // before the step, while both containers receive the same value.
            if (random.Next(2) == 0)
                Assert.Equal(known.Remove(key), tree.Delete(key));
            else
                Assert.Equal(!known.ContainsKey(key), tree.Insert(key, known[key] = i));
            if (i % 50 == 0)
                Assert.All(tree, node => Assert.InRange(node.Balance, -1, 1));
        }
        Assert.Equal(known, tree.Select(node => KeyValuePair.Create(node.Key, node.Value)));
        Assert.True(tree.Search(known.Keys.First(), out _));
    }

    [Fact]
    public void Sub_keys_lead_to_one_value_each()
    {
        var words = new MultiKeyDictionary<int, char, string> { { 1, 'a', "x" }, { 2, 'b', "y" } };
        words.Associate('c', 1);
        // Moves 'b' from key 2 to key 1 and displaces 'c', just as 'c' displaced 'a': a key has
        // one sub key at a time.
        words.Associate('b', 1);
        Assert.Equal(("x", "x", false, false), (words['b'], words[1], words.ContainsKey('a'), words.ContainsKey('c')));
        words.Remove(2);
        // Removing key 2 leaves 'b' alone, because it belongs to key 1 by now.
        Assert.Equal("x", words['b']);
        Assert.Throws<KeyNotFoundException>(() => words.Associate('d', 7));
        Assert.Throws<KeyNotFoundException>(() => words.Remove('d'));
        words.Remove('b');
        Assert.Equal((0, 0), (words.Count, words.CloneSubKeys().Length));
    }

    [Fact]
    public void Lists_make_a_dictionary_and_a_stack()
    {
        var pairs = new SerializedDictionary<string, int> { { "a", 1 }, { "b", 1 }, { "c", 1 }, { "a", 3 } };
        pairs.Remove("b");
        pairs.SetValue("c", 5);
        // Adding "a" a second time overwrote its value in place, so it still comes first.
        Assert.Equal("a3 c5", string.Join(' ', pairs.Select(pair => pair.Key + pair.Value)));
        // One value for two keys: only the first key still has a partner, and "c" counts as
        // absent.
        pairs.valuesList = [3];
        Assert.Equal((true, false), (pairs.ContainsKey("a"), pairs.ContainsKey("c")));
        Assert.Equal(2, world.Log.Lines.Count(line => line.Level == LogLevel.Error));

        var stack = new SerializableStack<int>();
        Assert.Equal(0, stack.Pop());
        stack.Push(1);
        stack.Push(2);
        // The text lists the top first and ends with a separator. Count comes after Pop in the
        // tuple, so it is 1.
        Assert.Equal(("2, 1, ", 2, 1), (stack.ToString(), stack.Pop(), stack.Count()));
    }

    [Fact]
    public void Grids_are_flat_lists()
    {
        var grid = new DataMatrix2<int>(new(2, 2), 7) { [0, 1] = 5 };
        grid.Resize(new(3, 2), 9);
        // Slots are numbered x + y * width, so at width 2 the 5 at [0, 1] is in slot 2. Resize
        // keeps the flat order and appends the filler, which means that the 5 now sits at (2, 0),
        // not at its former position.
        Assert.Equal([7, 7, 5, 7, 9, 9], grid);
        // Index 6 is one past the last slot and gives (0, 0). Index 12 is one past the end of the
        // 3 by 2 by 2 grid below, yet gives (0, 0, 2).
        Assert.Equal((5, new(2, 1), new(0, 0)), (grid.PositionToIndex(new(2, 1)), grid.IndexToPosition(5), grid.IndexToPosition(6)));
        Assert.Equal(new Vector3i(0, 0, 2), new DataMatrix3<int>(new(3, 2, 2)).IndexToPosition(12));
        grid.Clear();
        Assert.Equal(0, grid.Count);
    }

    [Fact]
    public void Whole_vectors_calculate_like_numbers()
    {
        var visited = new List<Vector2i>();
        Vector2i.RectLoop(new(0, 0), new(2, 2), visited.Add);
        // The upper corner is excluded, and y runs faster than x.
        Assert.Equal([new(0, 0), new(0, 1), new(1, 0), new(1, 1)], visited);
        // Division and the cast both cut towards zero: -3.5 becomes -3 and -1.9 becomes -1.
        Assert.Equal((new(3, -3), new(1, -1), 66, "(1, -2)"),
            (new Vector2i(7, -7) / 2, (Vector2i)new Vector2(1.9f, -1.9f), new Vector2i(1, 2).GetHashCode(),
            new Vector2i(1, -2).ToString()));
        var turned = new Vector3i(1, 0);
        // Changes the variable itself, unlike Vector2i.RotateCW, which returns its result.
        turned.RotateCW(2);
        Assert.Equal((new(0, 1), new(0, -1), 9), (turned, Vector2i.RotateCW(new(1, 0)), new Vector3i(1, 2, 3).GetHashCode()));
        turned.RotateCCW(2);
        Assert.Equal(new Vector3i(1, 0), turned);
    }
}
