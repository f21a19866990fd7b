namespace ZentrikFootball.Workbench;

/// <summary>
/// 22 players in eleven pairs whose arms are on each other, three of them falling all the time, and a ball that keeps bouncing.
/// </summary>
sealed class PhysicsBenchmark : IBenchmark
{
    public string Name => "physics";

    public string Budget => "under 1 ms, 0 bytes (22 players who touch, 3 ragdolls, a ball)";

    public Action Prepare()
    {
        GameStart.Prepare(World.Current);
        World.Current.System<AnimationSystem>().Library.Prepare();
        var touches = 0;
        var fallen = new List<Ragdoll>();
        for (var i = 0; i < 22; i++)
        {
            var player = PlayerRig.Build($"player {i}");
            player.Transform.Place(new(i / 2 * .7f, 0, i % 2 * .5f), Angles.ToRotation(0, i % 2 * 180, 0));
            player.SceneObject.SetActive(true);
            player.Body.ContactBegan += _ => touches++;
            player.Animator.SetBool(Parameter.PlayActive, true);
            player.Animator.SetBool(Parameter.IsBlocking, true);
            if (i % 8 != 0)
                continue;
            player.Fall.Fall();
            fallen.Add(player.Ragdoll);
        }
        var ball = new SceneObject("ball").Add<FreeBody>();
        ball.Collider = ball.Add<CapsuleCollider>();
        ball.IsFrozen = false;
        return () =>
        {
            if (ball.Velocity.Length() < 1)
                ball.Velocity = new(0, 9, 1);
            foreach (var ragdoll in fallen)
                if (ragdoll.Hips.Velocity.Length() < .1f)
                    ragdoll.Hips.Velocity = new(0, 2, 0);
            World.Current.Step();
        };
    }
}
