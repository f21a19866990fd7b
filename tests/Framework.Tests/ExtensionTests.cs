/*
 * Tests helpers for text, numbers, arrays, named parameters, scene objects and bounds, mainly by
 * calling each with its edge cases. Most need no running scene, but timestamps read the world's
 * clock and the object tests build a small hierarchy. The world is therefore created and disposed
 * around every test case.
 */
namespace Vanta.Tests;

public sealed class ExtensionTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Outer spaces and a sign are accepted. A fraction, null and a number beyond the range of int
    /// give 0 instead of an exception.
    /// </summary>
    [Theory]
    [InlineData(" -42 ", -42)]
    [InlineData("4.2", 0)]
    [InlineData(null, 0)]
    [InlineData("99999999999", 0)]
    public void Text_reads_as_a_whole_number_or_as_0(string? text, int number) => Assert.Equal(number, text.ToInt());

    /// <summary>
    /// The order of the arguments does not matter: the shorter text has to be the beginning or end
    /// of the longer one, and an empty text fits both.
    /// </summary>
    [Theory]
    [InlineData("", "abc", true, true)]
    [InlineData("abc", "ab", true, false)]
    [InlineData("ball", "football", false, true)]
    [InlineData("abd", "abc", false, false)]
    public void Beginnings_and_ends_compare_both_ways(string a, string b, bool starts, bool ends)
    {
        // Called as static methods because string has instance methods of the same names, which
        // would win over the extensions.
        Assert.Equal((starts, starts), (StringExtensions.StartsWith(a, b), StringExtensions.StartsWith(b, a)));
        Assert.Equal((ends, ends), (StringExtensions.EndsWith(a, b), StringExtensions.EndsWith(b, a)));
    }

    /// <summary>
    /// The difference is measured against the size of the numbers. That is why 0 and 1e-300 are not
    /// near even with an epsilon of .5, which a plain difference would accept.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, true)]
    [InlineData(0, 1e-300, .5, false)]
    [InlineData(1, 1.0000001, 1e-6, true)]
    [InlineData(1, 1.00001, 1e-6, false)]
    public void Numbers_are_near_by_their_size(double a, double b, double epsilon, bool near) =>
        Assert.Equal(near, Vanta.Math.NearlyEqual(a, b, epsilon));

    [Fact]
    public void Texts_are_cleaned_and_stamped()
    {
        Assert.Equal("abc", "a b\tc\r\n".RemoveWhitespace());
        Assert.Equal("Ball", "ball".UppercaseFirst());
        world.Run(12.35f);
        Assert.Equal("[012.350] ready", "ready".WithTimestamp());
    }

    [Fact]
    public void Arrays_grow_shrink_and_shuffle()
    {
        int[] numbers = [];
        // Index -1 inserts at the front and also works on an empty array. The array is passed by
        // ref because its length is fixed, so growing it means putting a new one in the variable.
        ArrayExtensions.InsertAfter(ref numbers, -1, 1);
        ArrayExtensions.InsertAfter(ref numbers, 0, 3);
        ArrayExtensions.InsertAfter(ref numbers, 0, 2);
        Assert.Equal([1, 2, 3], numbers);
        // The index equals the length, one past the last element. The refused call leaves all
        // three numbers in place for the next removal.
        Assert.Throws<ArgumentOutOfRangeException>(() => ArrayExtensions.RemoveAt(ref numbers, 3));
        ArrayExtensions.RemoveAt(ref numbers, 1);
        Assert.Equal([1, 3], numbers);

        var deck = Enumerable.Range(0, 52).ToArray();
        deck.Shuffle();
        // A shuffle could return the starting order, but with 52 cards the chance is 1 in 52!, too
        // small to matter.
        Assert.NotEqual(Enumerable.Range(0, 52), deck);
        Assert.Equal(Enumerable.Range(0, 52), deck.Order());
    }

    [Fact]
    public void Parameters_go_by_name()
    {
        var bag = new GenericParams(new("scene", "Game"), new("empty", null));
        Assert.Null(bag["missing"]);
        Assert.Equal("Game", bag.GetValue<string>("scene"));
        // A name stored with null counts as found, which the indexer alone cannot tell from a
        // missing one.
        Assert.True(bag.TryGetValue<string>("empty", out _));
        Assert.False(bag.TryGetValue<string>("missing", out _));
        Assert.Throws<InvalidCastException>(() => bag.GetValue<int[]>("scene"));
    }

    [Fact]
    public void Copies_remember_their_template_and_children_sit_at_their_parent()
    {
        var ball = new SceneObject("Ball").Copy().Copy();
        // Each copy adds its own suffix, and all of them are stripped, not just the last.
        Assert.Equal(("Ball(Clone)(Clone)", "Ball"), (ball.Name, ball.GetNameWithoutClone()));

        ball.Transform.SetPosition(y: 3);
        ball.Layer = 4;
        var child = ball.AddChild("lace");
        Assert.Equal((new Vector3(0, 3, 0), 4), (child.Transform.Position, child.Layer));
        Assert.Same(child, ball.GetChildWithName("lace"));
    }

    [Fact]
    public void Meshes_below_an_object_take_up_one_box()
    {
        var field = new SceneObject("field");
        field.Transform.SetPosition(5);
        // Without any mesh below it, the object gets a box of size zero.
        Assert.Equal(Vector3.Zero, field.GetCombinedBounds().Size);
        var side = new MeshBuilder();
        side.AddFace(new(0, 0, 0), new(0, 1, 0), new(4, 1, 0), new(4, 0, 0), default);
        foreach (var x in new[] { 0, 10 })
        {
            var fence = field.AddChild("fence");
            fence.Transform.SetLocalX(x);
            fence.Transform.LocalEulerAngles = new(0, 90, 0);
            fence.Add<MeshRenderer>().Mesh = side.Build("fence");
        }
        // This box ignores the fences' rotation: unturned, they cover x from 0 to 4 and from 10 to
        // 14, hence 14 wide and 0 deep. The centre is the field's own position, not the middle of
        // the box.
        Assert.Equal(new Bounds(new(5, 0, 0), new(14, 1, 0)), field.GetCombinedBounds());
        var (center, size) = field.Transform.GetCombinedMeshRendererBounds();
        Assert.Equal(new(5, 0, 0), center);
        // Here the rotation counts: the 4 units of length now lie along z, and x spans only the 10
        // between the fences. The tolerance absorbs rounding from the turn.
        Assert.True(Vector3.Distance(new(10, 1, 4), size) < .001f);
    }
}
