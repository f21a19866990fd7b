namespace ZentrikFootball.Tests;

public sealed class CaughtBallTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    /// <param name="x">Field units from the catcher, who faces z.</param>
    [Theory]
    [InlineData(0, 1.1f, .5f)]
    [InlineData(.3f, 1, .2f)]
    [InlineData(.02f, .6f, -.4f)] // a toss from behind
    [InlineData(-.3f, .6f, -.1f)]
    [InlineData(0, .1f, .9f)] // a snap from the turf
    public void A_ball_comes_into_the_hands_without_a_jump_and_not_through_the_body(float x, float y, float z)
    {
        world.System<RenderSystem>().IsRendered = true;
        var player = PlayerRig.Build("player");
        player.SceneObject.SetActive(true);
        var ball = new SceneObject("ball").Transform;
        var model = BallModel.AddTo(ball.SceneObject).Transform;
        ball.Position = new(x, y, z);
        world.Run(.5f);

        var last = model.Position;
        ball.SetParent(player.RightHand);
        (ball.LocalPosition, ball.LocalRotation) = (default, Quaternion.Identity);
        for (var frame = 0; frame < 40; frame++)
        {
            world.Step();
            Assert.InRange(Vector3.Distance(model.Position, last), 0, .12f);
            last = model.Position;
            var besideSpine = (model.Position - player.Hips.Position) with { Y = 0 };
            Assert.True(model.Position.Y > 1.05f || besideSpine.Length() > .11f, $"It goes through him in frame {frame}.");
            if (frame > 15)
                Assert.InRange(Vector3.Distance(model.Position, player.Animator.FindShown(player.RightHand).Position), 0, .08f);
        }
        Assert.InRange(Vector3.Distance(ball.Position, model.Position), 0, .005f);
    }

    [Fact]
    public void A_ball_that_drops_in_every_other_frame_is_seen_to_fall_evenly()
    {
        var ball = new SceneObject("ball").Transform;
        var model = BallModel.AddTo(ball.SceneObject).Transform;
        ball.Position = new(0, 2, 0);
        world.Run(.1f);
        var last = model.Position.Y;
        for (var frame = 0; frame < 10; frame++)
        {
            ball.Position -= Vector3.UnitY * (frame % 2 == 0 ? .15f : 0);
            world.Step();
            Assert.Equal(.075f, last - model.Position.Y, .001f);
            last = model.Position.Y;
        }
    }
}
