namespace ZentrikFootball.Tests;

public sealed class MobileRectOverrideTests
{
    [Fact]
    public void Only_ticked_values_change()
    {
        using var world = new World();
        var area = Layout.Screen("screen").Area(100, 100, 300, 200);
        var (min, max) = (area.Box.OffsetMin, area.Box.OffsetMax);
        area.Add<MobileRectOverride>();
        world.Step();
        Assert.Equal((min, max), (area.Box.OffsetMin, area.Box.OffsetMax));

        var change = area.Add<MobileRectOverride>();
        (change.OverrideTop, change.Top, change.OverrideRight, change.Right) = (true, 20, true, 20);
        world.Step();
        Assert.Equal((min, new Vector2(20, -20)), (area.Box.OffsetMin, area.Box.OffsetMax));
    }
}
