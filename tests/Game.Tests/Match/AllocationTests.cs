using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class AllocationTests
{
    /// <summary>About one live frame in ten starts a routine or loads a clip.</summary>
    [Fact]
    public void Most_frames_of_a_live_play_allocate_nothing()
    {
        using var match = new HeadlessMatch(new());
        var liveFrames = 0;
        var allocatingFrames = 0;
        while (match.Plays.Count < 4)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            match.Step();
            if (Game.IsPlayInactive)
                continue;
            liveFrames++;
            if (GC.GetAllocatedBytesForCurrentThread() > before)
                allocatingFrames++;
        }
        Assert.InRange(allocatingFrames, 0, liveFrames / 4);
    }
}
