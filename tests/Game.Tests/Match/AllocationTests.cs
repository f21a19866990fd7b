using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class AllocationTests
{
    /// <summary>One live frame in five to twelve starts a routine, most often on passes. On average that takes 40 to 80 bytes a frame.</summary>
    [Theory]
    [InlineData(QuickMatchType.AIVsAI)]
    [InlineData(QuickMatchType.PlayerVsAI)]
    public void A_live_play_allocates_only_for_its_routines(QuickMatchType type)
    {
        using var match = new HeadlessMatch(new() { Type = type, WithScenery = true });
        match.World.System<RenderSystem>().IsRendered = true;
        var person = type == QuickMatchType.AIVsAI ? null : new KeyboardPlayer(match.World);
        var allocations = new List<long>();
        while (match.Plays.Count < 8)
        {
            person?.Act();
            var wasLive = Game.IsPlayActive;
            var before = GC.GetAllocatedBytesForCurrentThread();
            match.Step();
            var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            // The first plays also pay for what the runtime sets up on first use.
            if (wasLive && Game.IsPlayActive && match.Plays.Count >= 2)
                allocations.Add(allocated);
        }
        Assert.InRange(allocations.Count(static bytes => bytes > 0), 0, allocations.Count / 3);
        Assert.InRange(allocations.Average(), 0, 150);
    }
}
