namespace ZentrikFootball.Tests;

public sealed class ScrimmageTests
{
    [Fact]
    public void Two_lines_block_one_man_throws_and_the_one_who_catches_is_brought_down()
    {
        using var world = new World();
        world.Clock.TimeScale = .65f;
        var practice = Scrimmage.Build(new(0, 0, 20));
        var jerks = new JerkWatch(practice.Players);
        var blocked = false;
        for (var play = 0; play < 2; play++)
        {
            for (var frame = 0; frame < 1500 && practice.Now != Scrimmage.Stage.Down; frame++)
            {
                world.Step();
                jerks.Look();
                blocked |= practice.Players.Count(man => man.Animator.State() == PlayerState.Block) == 10;
            }
            Assert.True(blocked);
            Assert.True(practice.Receiver.Animator.GetBool(Parameter.HasBall), "Nobody caught the ball.");

            world.Run(1.5f);
            var runner = practice.Receiver.Rig;
            Assert.True(runner.Ragdoll.IsSimulated);
            Assert.InRange(runner.Ragdoll.HipsPosition.Y, .05f, .35f);
            Assert.True(Vector3.Distance(practice.Ball.Transform.Position, runner.Ragdoll.HipsPosition) < .8f, "He lost the ball.");
            Assert.InRange(Vector3.Distance(practice.Safety.Transform.Position, runner.Transform.Position), .2f, .6f);
            var head = 0f;
            for (var frame = 0; frame < 900 && practice.Now == Scrimmage.Stage.Down; frame++)
            {
                world.Step();
                head = runner.Head.Position.Y;
            }
            Assert.True(head > .8f, "He didn't get up.");
        }

        Assert.Empty(jerks.Findings);
        Assert.DoesNotContain(world.Log.Lines, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void Unrelated_objects_do_not_change_where_a_play_ends()
    {
        static Vector3 DeadBall(int extraObjects)
        {
            using var world = new World();
            for (var i = 0; i < extraObjects; i++)
                _ = new SceneObject("scenery");
            var practice = Scrimmage.Build(new(0, 0, 20));
            world.Run(8);
            return practice.Ball.Transform.Position;
        }

        Assert.Equal(DeadBall(0), DeadBall(1));
    }
}
