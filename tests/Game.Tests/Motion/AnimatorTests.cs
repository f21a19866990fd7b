namespace ZentrikFootball.Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly World world = new();
    readonly Animator animator;

    public AnimatorTests()
    {
        var player = new SceneObject("player");
        player.SetActive(false);
        var body = new SceneObject("body", player.Transform).Transform;
        body.LocalScale = new(.55f);
        animator = player.Add<Animator>();
        (animator.Rules, animator.BodyTransform) = (world.System<PlayerAnimatorRules>(), body);
        player.SetActive(true);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_player_at_full_speed_runs_as_far_as_passes_expect()
    {
        animator.SetBool(Parameter.PlayActive, true);
        animator.SetFloat(Parameter.Speed, 1);
        world.Run(1);
        var from = animator.Transform.Position.Z;
        world.Run(1);

        Assert.Equal(PlayerAnimatorRules.RunSpeed, animator.Transform.Position.Z - from, .01f);
    }

    [Fact]
    public void Who_is_switched_on_again_knows_nothing_of_the_last_play()
    {
        animator.SetBool(Parameter.PlayActive, true);
        animator.SetInteger(Parameter.TackleType, 5);
        animator.SetBool(Parameter.HandBall, true);
        world.Run(1);
        Assert.Equal(PlayerState.TackledFromLeft, animator.State());

        animator.SceneObject.SetActive(false);
        animator.SceneObject.SetActive(true);
        Assert.Equal(PlayerState.Idle, animator.State());
        Assert.False(animator.GetBool(Parameter.HandBall));
    }

    [Fact]
    public void Whom_the_rules_put_somewhere_is_seen_to_get_there()
    {
        world.Run(1);
        var body = animator.BodyTransform;
        animator.Transform.Place(new(0, 0, .5f), Angles.ToRotation(0, 90, 0));
        world.Step();
        Assert.InRange(body.Position.Z, .02f, .3f);
        Assert.InRange(body.EulerAngles.Y, 5, 40);

        world.Run(.5f);
        Assert.Equal(.5f, body.Position.Z, .01f);
        Assert.Equal(90, body.EulerAngles.Y, .5f);
    }
}
