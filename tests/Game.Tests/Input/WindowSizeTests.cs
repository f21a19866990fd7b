using ZentrikFootball.Desktop;

namespace ZentrikFootball.Tests;

public sealed class WindowSizeTests
{
    [Theory]
    [InlineData(0, 0, 1920, 1040, 1, 1280, 720)]
    [InlineData(0, 0, 3840, 2080, 2, 2560, 1440)]
    [InlineData(0, 0, 1366, 728, 1, 1165, 655)] // a small laptop
    [InlineData(1500, 900, 1920, 1040, 1, 1500, 900)]
    [InlineData(3000, 1700, 1920, 1040, 1, 1280, 720)] // from a larger screen
    [InlineData(0, 0, 1920, 1040, 0, 1280, 720)]
    public void The_window_opens_as_it_was_or_as_suits_the_screen(
        float width, float height, float usableWidth, float usableHeight, float scale, float newWidth, float newHeight) =>
        Assert.Equal(new(newWidth, newHeight), WindowSize.Find(new(width, height), new(usableWidth, usableHeight), scale));
}
