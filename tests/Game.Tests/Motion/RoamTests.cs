namespace ZentrikFootball.Tests;

/// <summary>
/// Gives a player one order after another, as play does, whatever he is in the middle of. Changes between movements that never met
/// before are judged by numbers: nobody can look at all of them.
/// </summary>
public sealed class RoamTests : IDisposable
{
    const int Bodies = 6, Seconds = 20;

    readonly World world = new();
    readonly Rng random = new(7);
    readonly SkeletonPose pose = new();
    int steps, hurried;

    public RoamTests() => world.System<RenderSystem>().IsRendered = true;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Feet_hold_their_ground_through_every_change_of_movement()
    {
        world.Clock.TimeScale = .65f;
        var findings = new List<Finding>();
        var slide = 0f;
        for (var i = 0; i < Bodies; i++)
            slide = MathF.Max(slide, Roam(new($"player {i}", findings)));

        Assert.InRange(slide, 0, BodyCheck.SlideLimit);
        Assert.All(findings, finding => Assert.Contains("jumps", finding.What));
        Assert.True(findings.Count <= Bodies, string.Join('\n', findings));
        Assert.True(hurried < steps / 5, $"{hurried} of {steps} steps were broken off.");
    }

    [Fact]
    public void Feet_do_not_whip_when_a_blocker_stops_a_runner_dead()
    {
        var fastest = 0f;
        foreach (var player in InterruptRunners(Parameter.IsBlocking))
        {
            var (spot, before) = (player.Transform.Position, Feet(player));
            for (var frame = 0; frame < 30; frame++)
            {
                player.Transform.Position = spot;
                world.Step();
                var feet = Feet(player);
                fastest = MathF.Max(fastest, feet.Zip(before, Vector3.Distance).Max() / world.Clock.Delta);
                before = feet;
            }
        }
        Assert.InRange(fastest, 0, 22);
    }

    [Fact]
    public void Feet_do_not_hop_when_a_runner_stands_still_after_the_whistle()
    {
        var highest = 0f;
        foreach (var player in InterruptRunners(Parameter.PlayOver))
        {
            world.Run(.5f);
            var heights = new List<float[]>();
            for (var frame = 0; frame < 90; frame++)
            {
                world.Step();
                heights.Add([.. Feet(player).Select(static foot => foot.Y)]);
            }
            for (var frame = 1; frame < heights.Count - 1; frame++)
                for (var side = 0; side < 2; side++)
                    highest = MathF.Max(highest, heights[frame][side] - (heights[frame - 1][side] + heights[frame + 1][side]) / 2);
        }
        Assert.InRange(highest, 0, .025f);
    }

    [Fact]
    public void Knees_do_not_flip_when_a_quarterback_sets_his_feet_after_a_shotgun_snap()
    {
        world.Clock.TimeScale = .65f;
        var findings = new List<Finding>();
        for (var wait = 1f; wait < 3; wait += .1f)
        {
            var player = PlayerRig.Build("quarterback");
            player.SceneObject.SetActive(true);
            var animator = player.Animator;
            animator.SetBool(Parameter.OnOffense, true);
            animator.SetInteger(Parameter.IndexInFormation, Slot.Quarterback);
            animator.SetInteger(Parameter.PlayType, (int)PlayType.Pass);
            animator.SetInteger(Parameter.Stance, (int)StanceAnimation.QBShotgun);
            animator.SetInteger(Parameter.DropbackType, (int)DropbackType.Shotgun);
            world.Run(wait);
            animator.SetBool(Parameter.PlayActive, true);
            var check = new BodyCheck($"snap after {wait:0.0} s", findings);
            for (var frame = 0; frame < 90; frame++)
            {
                world.Step();
                animator.SamplePose(1, pose);
                check.CheckFrame(frame * world.Clock.Delta, pose, default, world.Clock.Delta);
            }
            player.SceneObject.DestroyNow();
        }
        Assert.DoesNotContain(findings, static finding => finding.What.Contains("points back"));
    }

    [Fact]
    public void Feet_step_into_the_stance_that_a_player_takes()
    {
        foreach (var stance in Enum.GetValues<StanceAnimation>())
        {
            var player = PlayerRig.Build($"{stance}");
            player.SceneObject.SetActive(true);
            world.Run(.5f);
            player.Animator.SetInteger(Parameter.Stance, (int)stance);
            world.Run(2);
            var (left, right) = (player.Animator.Figure.At(Bone.LeftFoot), player.Animator.Figure.At(Bone.RightFoot));
            var farthest = Feet(player).Zip([left, right], static (drawn, animated) => ((drawn - animated) with { Y = 0 }).Length()).Max();
            Assert.True(farthest < .11f, $"{stance}: a foot is {farthest:0.00} m out of place.");
        }
    }

    /// <summary>Runners at different moments of their stride, each as something sets a parameter.</summary>
    IEnumerable<PlayerRig> InterruptRunners(int parameter)
    {
        world.Clock.TimeScale = .65f;
        for (var runUp = 60; runUp < 90; runUp += 3)
        {
            var player = PlayerRig.Build("player");
            player.SceneObject.SetActive(true);
            player.Animator.SetBool(Parameter.PlayActive, true);
            player.Animator.SetFloat(Parameter.Speed, 1);
            world.Run(runUp / (float)Clock.FramesPerSecond);
            player.Animator.SetBool(parameter, true);
            yield return player;
            player.SceneObject.DestroyNow();
        }
    }

    [Fact]
    public void Hips_and_head_do_not_snap_round_when_a_defender_turns_to_run()
    {
        var player = PlayerRig.Build("player");
        player.SceneObject.SetActive(true);
        player.Animator.SetBool(Parameter.PlayActive, true);
        player.Animator.SetBool(Parameter.IsStrafing, true);
        player.Animator.SetFloat(Parameter.Forward, 1);
        var ball = new SceneObject("ball").Transform;
        player.IK.Look.Follow(ball, default);
        var (hips, head) = (Quaternion.Identity, Quaternion.Identity);
        var fastest = (Hips: 0f, Head: 0f);
        for (var frame = 0; frame < 90; frame++)
        {
            player.Transform.Rotation = Angles.ToRotation(0, 180 - 12 * Math.Clamp(frame - 30, 0, 15), 0);
            ball.Position = player.Transform.Position + new Vector3(frame % 20 < 10 ? -.5f : .5f, 1, -5);
            world.Step();
            player.Animator.SamplePose(1, pose);
            var turned = (Hips: pose.Local[0], Head: pose.Local[(int)Bone.Neck] * pose.Local[(int)Bone.Head]);
            if (frame > 0)
                fastest = (MathF.Max(fastest.Hips, Turn(hips, turned.Hips)), MathF.Max(fastest.Head, Turn(head, turned.Head)));
            (hips, head) = turned;
        }
        Assert.InRange(fastest.Hips, 0, 15);
        Assert.InRange(fastest.Head, 0, 15);
    }

    /// <summary>In degrees.</summary>
    static float Turn(Quaternion from, Quaternion to) => Rotations.AngleOf(Quaternion.Conjugate(from) * to);

    /// <summary>In metres, relative to the body.</summary>
    Vector3[] Feet(PlayerRig player)
    {
        player.Animator.SamplePose(1, pose);
        var figure = new ModelPose(pose, default);
        return [figure.At(Bone.LeftFoot), figure.At(Bone.RightFoot)];
    }

    float Roam(BodyCheck check)
    {
        var player = PlayerRig.Build("player");
        player.SceneObject.SetActive(true);
        var animator = player.Animator;
        animator.SetBool(Parameter.PlayActive, true);
        var (speed, turning, next) = (0f, 0f, 0);
        var down = new bool[2];
        for (var frame = 0; frame < Seconds * Clock.FramesPerSecond; frame++)
        {
            if (frame >= next)
            {
                (speed, turning) = (random.Chance(20) ? 0 : random.Float(.3f, 1), random.Float(-130, 130));
                SetActivity(animator, random.Int(0, 12), speed);
                next = frame + random.Int(25, 85);
            }
            animator.SetFloat(Parameter.Speed, speed, .2f, world.Clock.Delta);
            if (speed > 0 && !animator.GetBool(Parameter.IsStrafing))
                player.Transform.Rotation *= Angles.ToRotation(0, turning * world.Clock.Delta, 0);
            Push(player);
            world.Step();
            CheckFrame(player, check, frame * world.Clock.Delta, down);
        }
        hurried += animator.HurriedSteps;
        player.SceneObject.DestroyNow();
        return check.Slide;
    }

    void SetActivity(Animator player, int activity, float speed)
    {
        player.SetInteger(Parameter.RunnerAction, activity == 0 ? random.Pick([1, 2, 3, 5, 7, 10]) : 0);
        player.SetInteger(Parameter.TackleType, activity == 1 ? -random.Between(1, 3) : 0);
        player.SetInteger(Parameter.CatchType, activity == 2 ? speed == 0 ? 2 : 6 : 0);
        player.SetBool(Parameter.IsBlocking, activity == 3);
        player.SetBool(Parameter.IsStrafing, activity == 4);
        player.SetBool(Parameter.AllowPivot, activity > 9);
        player.SetFloat(Parameter.Angle, random.Float(-180, 180));
        player.SetFloat(Parameter.Right, random.Float(-2, 2));
        player.SetFloat(Parameter.Forward, random.Float(-2, 2));
    }

    /// <summary>Applies the displacement that game code adds to some clips.</summary>
    void Push(PlayerRig player)
    {
        if (player.Animator.Clip() is not { } clip || player.Animator.StateTime() + world.Clock.Delta > clip.Length)
            return;
        Vector3 Pushed(float time) => clip.Placed(time).Position - clip.Root(time).Position;
        var displacement = Pushed(player.Animator.StateTime() + world.Clock.Delta) - Pushed(player.Animator.StateTime());
        var step = player.Transform.Right * -displacement.X + player.Transform.Forward * displacement.Z;
        player.Transform.Position += step * PlayerModel.Scale;
    }

    void CheckFrame(PlayerRig player, BodyCheck check, float time, bool[] down)
    {
        var place = player.Animator.SamplePose(1, pose);
        var ahead = Vector3.Transform(Vector3.UnitZ, place.Rotation);
        var yaw = MathF.Atan2(ahead.X, ahead.Z) * 180 / MathF.PI;
        check.CheckFrame(time, pose, new(place.Position.X / place.Scale, place.Position.Z / place.Scale, yaw), world.Clock.Delta);
        for (var side = 0; side < 2; side++)
        {
            steps += pose.Planted[side] >= .5f && !down[side] ? 1 : 0;
            down[side] = pose.Planted[side] >= .5f;
        }
    }
}
