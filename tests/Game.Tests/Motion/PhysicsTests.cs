namespace ZentrikFootball.Tests;

public sealed class PhysicsTests : IDisposable
{
    World world = new();

    public void Dispose() => world.Dispose();

    PlayerRig Put(float x, float z, float yaw = 0)
    {
        var player = PlayerRig.Build("player");
        player.Transform.Place(new(x, 0, z), Angles.ToRotation(0, yaw, 0));
        player.SceneObject.SetActive(true);
        return player;
    }

    FreeBody PutBall(Vector3 at, Vector3 velocity, Vector3 spin = default)
    {
        var ball = new SceneObject("ball").Add<FreeBody>();
        ball.Transform.Position = at;
        ball.Collider = ball.Add<CapsuleCollider>();
        (ball.IsFrozen, ball.Velocity, ball.AngularVelocity) = (false, velocity, spin);
        return ball;
    }

    [Theory]
    [InlineData(0, 1, -2, 1.9f)] // straight at the middle
    [InlineData(.05f, 1, -2, 1.913f)]
    [InlineData(.12f, 1, -2, null)] // past his shoulder
    [InlineData(0, 1.3f, -2, null)] // over his head
    [InlineData(0, 1, 0, null)] // from inside
    [InlineData(0, 1, 2, null)] // he is behind
    [InlineData(0, 1, -8, null)] // too far away
    public void Rays_stop_at_players(float x, float y, float z, float? distance)
    {
        var player = Put(0, 0);
        var hit = world.System<PhysicsSystem>().RayCast(new(x, y, z), Vector3.UnitZ, 3, 1 << PhysicsLayer.PlayerCapsule, out var found);

        Assert.Equal(distance is not null, hit);
        if (distance is { } expected)
        {
            Assert.Equal(expected, found.Distance, .001f);
            Assert.Same(player.SceneObject, found.Collider!.SceneObject);
        }
    }

    [Theory]
    [InlineData(.075f, true)]
    [InlineData(.3f, false)]
    [InlineData(.9f, false)]
    public void A_placement_is_not_taken_for_running(float displacement, bool counts)
    {
        var player = Put(0, 0);
        world.Step();
        player.Transform.Position += Vector3.UnitZ * displacement;
        world.Step();

        Assert.Equal(counts, player.Body.Velocity.Z > 1);
    }

    [Fact]
    public void The_fastest_ball_cannot_pass_through_a_hand()
    {
        var player = Put(0, 0, 180);
        player.Animator.SetInteger(Parameter.Stance, 3);
        world.Run(2);
        // Ever a little further back, so that physics steps begin at all distances from the hand.
        for (var i = 0; i < 20; i++)
        {
            var hand = player.RightHand.Position;
            var touches = new List<int>();
            var ball = PutBall(hand - new Vector3(0, 0, 3 + i * .02f), new(0, 0, 19));
            ball.UsesGravity = false;
            ball.Touched += (_, part) => touches.Add(part.Layer);
            world.Run(.5f);

            Assert.Contains(PhysicsLayer.Catching, touches);
            Assert.True(ball.Transform.Position.Z < 0, "It went through him.");
            ball.SceneObject.DestroyNow();
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(.08f)] // glances off the top
    public void A_ball_that_hits_a_helmet_drops(float above)
    {
        var player = Put(5, 0, 180);
        world.Run(.5f);
        var ball = PutBall(player.Head.Position + new Vector3(0, above, -1), new(0, 0, 16));
        var isHit = false;
        ball.Touched += (_, _) => isHit = true;
        while (!isHit)
            world.Step();
        var start = ball.Transform.Position;

        Assert.InRange(ball.Velocity.Length(), 0, 6);
        while (ball.Transform.Position.Y > .2f)
        {
            world.Step();
            Assert.True(ball.Transform.Position.Y < start.Y + .5f, "It balloons.");
        }
    }

    [Fact]
    public void The_same_kick_bounces_the_same_way_and_another_does_not()
    {
        Vector3 Kick(float spin)
        {
            world.Dispose();
            world = new();
            var ball = PutBall(new(0, .2f, 0), new(1, 9, 9), new(spin, 1, 0));
            world.Run(8);
            Assert.InRange(ball.Transform.Position.Y, .04f, 1.5f);
            return ball.Transform.Position;
        }

        var first = Kick(20);
        Assert.Equal(first, Kick(20));
        Assert.NotEqual(first, Kick(21));
    }

    [Fact]
    public void A_ball_goes_where_it_is_put_and_moves_only_when_let_go()
    {
        var ball = PutBall(new(0, 2, 0), default);
        ball.IsFrozen = true;
        world.Run(1);
        Assert.Equal(new(0, 2, 0), ball.Transform.Position);

        ball.IsFrozen = false;
        world.Run(.3f);
        Assert.True(ball.Transform.Position.Y < 1.9f);

        var holder = new SceneObject("hand").Transform;
        ball.Transform.SetParent(holder);
        ball.Transform.LocalPosition = default;
        holder.Position = new(5, 1, 5);
        world.Run(1);
        Assert.Equal(new(5, 1, 5), ball.Transform.Position);
    }

    [Fact]
    public void Players_push_each_other_apart()
    {
        var (one, other) = (Put(0, 0), Put(.05f, 0));
        world.Run(1);
        Assert.Equal(.2f, Vector3.Distance(one.Transform.Position, other.Transform.Position), .01f);
    }

    [Fact]
    public void A_blocker_feels_whom_he_gets_his_hands_on()
    {
        var blocker = Put(0, 0);
        var rusher = Put(0, 3, 180);
        var clipEvent = new List<(string, int)>();
        var near = 0;
        blocker.Body.NeighbourEntered += _ => near++;
        blocker.Body.NeighbourExited += _ => near--;
        blocker.Body.ContactBegan += touch => clipEvent.Add(("touched", touch.Layer));
        blocker.Body.ContactEnded += touch => clipEvent.Add(("parted", touch.Layer));
        blocker.Animator.SetBool(Parameter.PlayActive, true);
        blocker.Animator.SetBool(Parameter.IsBlocking, true);
        world.Run(.5f);
        Assert.Empty(clipEvent);

        rusher.Transform.Position = new(0, 0, .4f);
        world.Run(.5f);
        Assert.Equal(1, near);
        Assert.Contains(("touched", PhysicsLayer.Blocking), clipEvent);
        Assert.Contains(("touched", PhysicsLayer.Catching), clipEvent);

        rusher.SceneObject.SetActive(false);
        world.Run(.5f);
        Assert.Equal(0, near);
        Assert.Equal(clipEvent.Count(item => item.Item1 == "touched"), clipEvent.Count(item => item.Item1 == "parted"));
    }

    [Fact]
    public void Players_who_press_on_each_other_give_way_and_straighten_up_again()
    {
        world.System<RenderSystem>().IsRendered = true;
        var one = Put(0, 0);
        var other = Put(.22f, 0);
        float ShownChestX(PlayerRig player)
        {
            var pose = new SkeletonPose();
            var figure = new ModelPose();
            var place = player.Animator.SamplePose(1, pose);
            figure.Update(pose);
            return BoneSocket.Joint(Bone.Neck).GetTransform(figure, place).Position.X;
        }

        world.Step();
        var pressed = ShownChestX(other) - ShownChestX(one);
        world.Run(1);
        Assert.InRange(ShownChestX(other) - ShownChestX(one), pressed + .02f, pressed + .3f);

        other.Transform.Position = new(1, 0, 0);
        world.Run(1);
        Assert.All(one.Ragdoll.Muscles.ToArray(), muscle => Assert.Equal(1, muscle.PinWeight));
    }

    [Fact]
    public void Who_is_carried_along_still_turns_round_smoothly()
    {
        var player = Put(0, 0);
        float ShownYaw() => Angles.ToEuler(player.Animator.Place.Rotation).Y;
        world.Run(.5f);
        player.Transform.EulerAngles = new(0, 170, 0);
        for (var frame = 0; frame < 30; frame++)
        {
            var yaw = ShownYaw();
            player.Transform.Position += Vector3.UnitZ * .02f;
            player.Animator.SkipSmoothing();
            world.Step();
            Assert.InRange(MathF.Abs(Angles.Delta(yaw, ShownYaw())), 0, 20);
        }
        Assert.Equal(170, ShownYaw(), 1f);
    }

    [Fact]
    public void Who_falls_against_a_player_is_stopped_by_his_legs()
    {
        float FallFrom(float x)
        {
            var runner = Put(x, 0);
            runner.Animator.SetBool(Parameter.PlayActive, true);
            runner.Animator.SetFloat(Parameter.Speed, 1);
            world.Run(.5f);
            runner.Fall.Fall();
            world.Run(3);
            return runner.Ragdoll.HipsPosition.Z;
        }

        var free = FallFrom(5);
        Put(-.13f, free - .1f, 180);
        Put(.13f, free - .1f, 180);
        Assert.InRange(FallFrom(0), 0, free - .2f);
    }

    [Fact]
    public void Ten_players_in_a_pile_stay_a_pile()
    {
        var players = Enumerable.Range(0, 10).Select(i => Put(MathF.Sin(i * .63f) * .3f, MathF.Cos(i * .63f) * .3f, i * 36 + 180)).ToList();
        foreach (var player in players)
        {
            player.Animator.SetBool(Parameter.PlayActive, true);
            player.Animator.SetInteger(Parameter.TackleType, 7);
            player.Fall.Fall();
        }
        world.Run(2.5f);
        var rest = players.ConvertAll(player => player.Ragdoll.HipsPosition);
        world.Run(2);

        foreach (var (player, place) in players.Zip(rest))
        {
            Assert.InRange(player.Ragdoll.HipsPosition.Y, .03f, .8f);
            Assert.InRange((player.Ragdoll.HipsPosition with { Y = 0 }).Length(), 0, 1.3f);
            Assert.True(Vector3.Distance(player.Ragdoll.HipsPosition, place) < .01f, "The pile doesn't come to rest.");
        }
    }

    [Fact]
    public void Who_has_just_been_put_on_his_feet_can_fall_again()
    {
        var player = Put(0, 0);
        Put(3, 0).Fall.Fall();
        for (var framesBetween = 1; framesBetween < 25; framesBetween++)
        {
            player.Fall.Fall();
            world.Run(.2f);
            player.Fall.Reset();
            for (var frame = 0; frame < framesBetween; frame++)
                world.Step();
            player.Fall.Fall();
            world.Run(1);
            Assert.InRange(player.Ragdoll.HipsPosition.Y, .03f, .3f);
            player.Fall.Reset();
            world.Run(.5f);
        }
    }

    [Fact]
    public void The_simulation_keeps_no_destroyed_player_alive()
    {
        var ragdoll = FallAndDestroy();
        world.Step();
        GC.Collect();

        Assert.False(ragdoll.IsAlive);

        WeakReference FallAndDestroy()
        {
            var player = Put(0, 0);
            player.Fall.Fall();
            world.Run(.5f);
            var reference = new WeakReference(player.Ragdoll);
            player.SceneObject.DestroyNow();
            return reference;
        }
    }

    [Fact]
    public void A_fall_goes_on_the_way_that_the_player_ran()
    {
        var runner = Put(0, 0);
        runner.Animator.EventReached += clipEvent =>
        {
            if (clipEvent.Name == "UseRagdollFall")
                runner.Fall.Fall();
        };
        runner.Animator.SetBool(Parameter.PlayActive, true);
        runner.Animator.SetFloat(Parameter.Speed, 1);
        world.Run(1);
        runner.Animator.SetInteger(Parameter.TackleType, (int)TackleType.TackledFromBehind);
        var last = 0f;
        for (var frame = 0; frame < 90; frame++)
        {
            world.Step();
            Assert.True(runner.Ragdoll.HipsPosition.Z > last - .01f, "He is thrown back.");
            last = runner.Ragdoll.HipsPosition.Z;
        }
        runner.Fall.GetUpWhenStill();
        world.Run(2);
        Assert.True(runner.Transform.Forward.Z > 0, "He turns round when he gets up.");
    }
}
