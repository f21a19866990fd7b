namespace ZentrikFootball.Workbench;

/// <summary>22 players in motion: running, shuffling, blocking, changing from one to the other; without physics and drawing.</summary>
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
            var player = new SceneObject($"player {i}");
            player.SetActive(false);
            var man = player.Add<Animator>();
            man.Rules = World.Current.System<PlayerAnimatorRules>();
            player.SetActive(true);
            man.SetBool(Parameter.PlayActive, true);
            men.Add(man);
        }
        var frame = 0;
        return () =>
        {
            frame++;
            for (var i = 0; i < men.Count; i++)
                Order(men[i], (frame / 40 + i) % 5);
            World.Current.Step();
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
