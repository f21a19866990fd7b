namespace ZentrikFootball.Tests;

public sealed class TackleGripTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    /// <summary>Physics moves the carrier's object in every other frame or so, but his body runs evenly.</summary>
    [Fact]
    public void A_tackler_and_his_hands_glide_along_with_the_carrier_until_he_lets_go()
    {
        world.System<RenderSystem>().IsRendered = true;
        var (carrier, tackler) = (Place(0), Place(-.4f));
        _ = new SceneObject("ball", carrier.RightArm);
        tackler.Animator.SetInteger(Parameter.TackleType, (int)TackleType.TacklingFromFront1);
        world.Run(.3f);
        var pose = new SkeletonPose();
        var (hips, hand) = (Vector3.Zero, Vector3.Zero);
        for (var frame = 0; frame < 12; frame++)
        {
            var beside = carrier.Animator.Place.Position;
            carrier.Transform.Position += Vector3.UnitZ * (frame % 2 * .1f);
            world.Step();
            var place = tackler.Animator.SamplePose(1, pose);
            var figure = new ModelPose(pose);
            var (lastHips, lastHand) = (hips, hand);
            hips = place.ToWorld(figure.At(Bone.Pelvis)) - beside;
            hand = place.ToWorld(figure.At(Bone.LeftHand)) - beside;
            if (frame == 0)
                continue;
            Assert.InRange(Vector3.Distance(hips, lastHips), 0, .02f);
            Assert.InRange(Vector3.Distance(hand, lastHand), 0, .08f);
        }

        tackler.Animator.SetInteger(Parameter.TackleType, 0);
        world.Step();
        tackler.Transform.Position += Vector3.UnitX;
        world.Run(.5f);
        hips = tackler.Animator.SamplePose(1, pose).ToWorld(new ModelPose(pose).At(Bone.Pelvis));
        Assert.InRange(hips.X, .9f, 1.1f);
    }

    static PlayerRig Place(float z)
    {
        var player = PlayerRig.Build("player");
        player.Transform.Position = new(0, 0, z);
        player.SceneObject.SetActive(true);
        return player;
    }
}
