namespace ZentrikFootball.Workbench;

/// <summary>
/// 22 players in motion: running, shuffling, blocking, changing from one to the other; without anybody near and without drawing.
/// </summary>
sealed class AnimatorBenchmark : IBenchmark
{
    public string Name => "animators";

    public string Budget => "under 0.15 ms, 0 bytes (22 players)";

    public Action Prepare()
    {
        World.Current.System<AnimationSystem>().Library.Prepare();
        var animators = new List<Animator>();
        for (var i = 0; i < 22; i++)
        {
            var player = PlayerRig.Build($"player {i}");
            player.Transform.Position = new(i * 2, 0, 0);
            player.SceneObject.SetActive(true);
            player.Animator.SetBool(Parameter.PlayActive, true);
            animators.Add(player.Animator);
        }
        var system = World.Current.System<AnimationSystem>();
        var frame = 0;
        return () =>
        {
            frame++;
            for (var i = 0; i < animators.Count; i++)
                SetActivity(animators[i], (frame / 40 + i) % 5);
            system.Animate(Clock.FrameLength);
        };
    }

    static void SetActivity(Animator animator, int activity)
    {
        animator.SetFloat(Parameter.Speed, activity == 0 ? 0 : 1, .2f, Clock.FrameLength);
        animator.SetFloat(Parameter.Forward, -1);
        animator.SetBool(Parameter.IsStrafing, activity == 2);
        animator.SetBool(Parameter.IsBlocking, activity == 3);
        animator.SetBool(Parameter.HasBall, activity == 4);
    }
}
