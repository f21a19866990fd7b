namespace ZentrikFootball.Workbench;

/// <summary>
/// 22 players in motion: running, shuffling, blocking, changing from one to the other; without anybody near and without drawing.
/// </summary>
sealed class AnimatorBenchmark : IBenchmark
{
    public string Name => "animators";

    public string Aim => "under 0.15 ms, 0 bytes (22 players)";

    public Action Prepare()
    {
        World.Current.System<AnimationSystem>().Library.Prepare();
        var men = new List<Animator>();
        for (var i = 0; i < 22; i++)
        {
            var player = PlayerRig.Build($"player {i}");
            player.Transform.Position = new(i * 2, 0, 0);
            player.SceneObject.SetActive(true);
            player.Animator.SetBool(Parameter.PlayActive, true);
            men.Add(player.Animator);
        }
        var system = World.Current.System<AnimationSystem>();
        var frame = 0;
        return () =>
        {
            frame++;
            for (var i = 0; i < men.Count; i++)
                Order(men[i], (frame / 40 + i) % 5);
            system.Animate(Clock.FrameLength);
        };
    }

    static void Order(Animator man, int what)
    {
        man.SetFloat(Parameter.Speed, what == 0 ? 0 : 1, .2f, Clock.FrameLength);
        man.SetFloat(Parameter.Forward, -1);
        man.SetBool(Parameter.IsStrafing, what == 2);
        man.SetBool(Parameter.IsBlocking, what == 3);
        man.SetBool(Parameter.HasBall, what == 4);
    }
}
