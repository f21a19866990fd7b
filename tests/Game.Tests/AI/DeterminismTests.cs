using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class DeterminismTests
{
    static Vector3[] PlayersAfterTwoPlays(Action<World>? prepare)
    {
        using var match = new HeadlessMatch(new(), prepare);
        while (match.Plays.Count < 2)
            match.Step();
        return [.. PlayersManager.instance.Everyone.Select(static player => player.trans.Position)];
    }

    [Fact]
    public void Neither_unrelated_objects_nor_being_drawn_change_a_play() =>
        Assert.Equal(PlayersAfterTwoPlays(null), PlayersAfterTwoPlays(static world =>
        {
            _ = new SceneObject("scenery");
            world.System<RenderSystem>().IsRendered = true;
            world.System<RenderSystem>().Quality = Quality.Low;
        }));
}
