using System.Globalization;

namespace ZentrikFootball.Tests;

/// <summary>Drives a player by his parameters alone, as the rules do, to every state and every event that they count on.</summary>
public sealed class PlayerAnimatorTests : IDisposable
{
    const string Passer = "OnOffense=1 IndexInFormation=5 ", Kicker = "OnOffense=1 IndexInFormation=6 Stance=4 ",
        Runs = "Stance=8 Speed=1 | PlayActive=1 | ";

    readonly World world = new();
    readonly PlayerRig player = PlayerRig.Build("player");
    readonly List<(string Name, double At)> told = [];

    public PlayerAnimatorTests()
    {
        player.Animator.EventReached += item => told.Add(($"{item.Name} {item.Argument}".Trim(), world.Clock.Time));
        player.SceneObject.SetActive(true);
    }

    public void Dispose() => world.Dispose();

    /// <summary>Writes parameters, half a second after each bar; then waits until something comes true.</summary>
    double Drive(string orders, Func<bool> isReached, float atMost = 2)
    {
        foreach (var order in orders.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (order == "|")
                world.Run(.5f);
            else
                player.Animator.SetFloat(Animator.Hash(order.Split('=')[0]),
                    float.Parse(order.Split('=')[1], CultureInfo.InvariantCulture));
        var start = world.Clock.Time;
        while (!isReached() && world.Clock.Time - start < atMost)
            world.Step();
        Assert.True(isReached(), $"{orders} ended in {player.Animator.State()}");
        return start;
    }

    [Theory]
    [InlineData("LinemanBeforePlay", "Stance=0")]
    [InlineData("QB Under Center", "Stance=1")]
    [InlineData("QBBeforePlay", "Stance=7")]
    [InlineData("Idle", "PlayActive=1")]
    [InlineData("Locomotion", Runs)]
    [InlineData("Defender Strafe", Runs + "IsStrafing=1")]
    [InlineData("Backpedal", "OnOffense=1 Stance=0 BlockType=3 | PlayActive=1")]
    [InlineData("QBDropBack", Passer + "PlayType=2 Stance=1 DropbackType=2 | PlayActive=1")]
    [InlineData("QBHasBallIdle", Passer + "PlayType=2 Stance=7 DropbackType=3 | Stance=1 PlayActive=1")]
    [InlineData("QBThrow", Passer + "PlayType=2 Stance=1 DropbackType=1 | PlayActive=1 | IsBallThrown=1")]
    [InlineData("QBThrowEnd", Passer + "PlayType=2 Stance=1 DropbackType=1 | PlayActive=1 | IsBallThrown=1")]
    [InlineData("QB Pivot Left", Passer + "PlayType=1 Stance=1 HandoffDirection=-2 | PlayActive=1 Speed=1 Angle=-120")]
    [InlineData("QB Pivot Right", Passer + "PlayType=1 Stance=1 HandoffDirection=4 | PlayActive=1 Speed=1 Angle=120")]
    [InlineData("KickBallEnd", Kicker + "PlayType=5 | PlayActive=1")]
    [InlineData("LowCatch", Runs + "CatchType=1")]
    [InlineData("MidCatch", Runs + "CatchType=2")]
    [InlineData("HighCatch", Runs + "CatchType=3")]
    [InlineData("RunningHighCatch", Runs + "CatchType=5")]
    [InlineData("DivingCatch", "PlayActive=1 | CatchType=5")]
    [InlineData("Tackle", Runs + "TackleType=-1")]
    [InlineData("TackledFromLeft", Runs + "TackleType=5")]
    [InlineData("TackledFromRight", Runs + "TackleType=6")]
    [InlineData("TackledFromBehind", Runs + "TackleType=7")]
    [InlineData("Idle To Run Left", "PlayActive=1 AllowPivot=1 | Speed=1 Angle=-90")]
    [InlineData("Idle To Run Right", "PlayActive=1 AllowPivot=1 | Speed=1 Angle=90")]
    [InlineData("Idle To Run Back", "PlayActive=1 AllowPivot=1 | Speed=1 Angle=170")]
    [InlineData("Pivot Left 45", Runs + "AllowPivot=1 Angle=-50")]
    [InlineData("Pivot Left 90", Runs + "AllowPivot=1 Angle=-95")]
    [InlineData("Pivot Left 135", Runs + "AllowPivot=1 Angle=-130")]
    [InlineData("Pivot Left 180", Runs + "AllowPivot=1 Angle=-175")]
    [InlineData("Pivot Right 45", Runs + "AllowPivot=1 Angle=50")]
    [InlineData("Pivot Right 90", Runs + "AllowPivot=1 Angle=95")]
    [InlineData("Pivot Right 135", Runs + "AllowPivot=1 Angle=130")]
    [InlineData("Pivot Right 180", Runs + "AllowPivot=1 Angle=175")]
    public void Every_state_that_rules_ask_for_can_be_reached(string state, string orders) =>
        Drive(orders, () => player.Animator.StateHash() == Animator.Hash($"Base Layer.{state}"));

    [Fact]
    public void A_runner_tucks_the_ball_under_his_arm() =>
        Drive(Runs + "HasBall=1", () => player.Animator.State(PlayerAnimatorRules.BallCarry) == PlayerState.BallInArm);

    [Theory]
    [InlineData("ExecuteThrow", .25f, .30f, Passer + "PlayType=2 Stance=1 DropbackType=3 | PlayActive=1 | IsBallThrown=1")]
    [InlineData("ExecuteKick", 1.2f, 1.4f, Kicker + "PlayType=5 | PlayActive=1")]
    [InlineData("ExecuteKick", .9f, 1.1f, Kicker + "PlayType=4 | PlayActive=1")]
    [InlineData("ExecuteKick", .9f, 1.1f, Kicker + "PlayType=3 | PlayActive=1")]
    [InlineData("ExecuteHandoff false", .13f, .17f, Passer + "PlayType=1 Stance=1 HandoffDirection=2 | PlayActive=1 | HandBall=1")]
    [InlineData("ExecuteHandoff false", .23f, .27f, Passer + "PlayType=1 Stance=7 HandoffDirection=-4 | PlayActive=1 | HandBall=1")]
    [InlineData("ExecuteHandoff true", .23f, .33f, Passer + "PlayType=1 Stance=1 HandoffDirection=-1 | PlayActive=1")]
    [InlineData("ExecuteHandoff true", .35f, .45f, Passer + "PlayType=1 Stance=7 HandoffDirection=3 | PlayActive=1")]
    [InlineData("BeginPlayActionSequence", .15f, .27f,
        Passer + "PlayType=1 PlayTypeSpecific=4 Stance=1 HandoffDirection=2 | PlayActive=1 | HandBall=1")]
    [InlineData("BeginPlayActionSequence", .15f, .27f,
        Passer + "PlayType=1 PlayTypeSpecific=4 Stance=7 HandoffDirection=4 | PlayActive=1 | HandBall=1")]
    [InlineData("FinishQBKneel", .6f, .8f, Passer + "PlayType=1 PlayTypeSpecific=6 DropbackType=6 Stance=1 | PlayActive=1")]
    [InlineData("SpikeBall", .4f, .5f, Passer + "PlayType=2 PlayTypeSpecific=7 DropbackType=7 Stance=1 | PlayActive=1")]
    [InlineData("UseRagdollFall", .15f, .35f, Runs + "TackleType=9")]
    [InlineData("UseRagdollFall", .15f, .35f, Runs + "TackleType=3")]
    [InlineData("AllowRotation", .5f, .7f, Runs + "TackleType=-2")]
    [InlineData("AllowRotation", .6f, .8f, Runs + "CatchType=2")]
    [InlineData("AllowRotation", .5f, .7f, Runs + "CatchType=6")]
    [InlineData("AllowRotation", .0f, .1f, Runs + "TackleType=-3 | TackleType=0 RunnerAction=1")] // cut short
    [InlineData("PerformAfterPlayActions", .9f, 1.1f, Runs + "PlayActive=0 PlayOver=1")]
    [InlineData("SetOnGround", .4f, .6f, Runs + "RunnerAction=4")]
    [InlineData("PlaySound 4", .4f, .6f, Runs + "RunnerAction=4")]
    public void Every_event_comes_once_and_in_time(string name, float from, float to, string orders)
    {
        var start = Drive(orders, () => told.Exists(item => item.Name == name));
        var at = told.Find(item => item.Name == name).At;
        world.Run(2);

        Assert.InRange(at - start, from, to);
        Assert.Single(told, item => item.Name == name);
    }

    [Theory]
    [InlineData("ExecuteThrow", Passer + "PlayType=2 Stance=1 DropbackType=3 | PlayActive=1 | IsBallThrown=1")]
    [InlineData("ExecuteHandoff", Passer + "PlayType=1 Stance=1 HandoffDirection=2 | PlayActive=1 | HandBall=1")]
    [InlineData("ExecuteHandoff", Passer + "PlayType=1 Stance=7 HandoffDirection=3 | PlayActive=1")]
    [InlineData("BeginPlayActionSequence", Passer + "PlayType=1 PlayTypeSpecific=4 Stance=7 HandoffDirection=4 | PlayActive=1 | HandBall=1")]
    [InlineData("FinishQBKneel", Passer + "PlayType=1 PlayTypeSpecific=6 DropbackType=6 Stance=1 | PlayActive=1")]
    [InlineData("SpikeBall", Passer + "PlayType=2 PlayTypeSpecific=7 DropbackType=7 Stance=1 | PlayActive=1")]
    [InlineData("ExecuteKick", Kicker + "PlayType=3 | PlayActive=1")]
    public void Only_a_tackle_stops_the_clip_that_a_play_waits_for(string awaited, string orders)
    {
        Drive(orders, () => PlayerAnimatorRules.IsDelivering(player.Animator));
        Drive("RunnerAction=3 CatchType=2", () => told.Exists(item => item.Name.StartsWith(awaited)));
    }

    [Theory]
    [InlineData(RunnerAction.RipLeft)]
    [InlineData(RunnerAction.SwimRight)]
    [InlineData(RunnerAction.TurnOut)]
    public void A_defender_runs_on_as_soon_as_his_move_out_of_a_block_is_over(RunnerAction move)
    {
        Drive($"{Runs} RunnerAction={(int)move}", () => player.Animator.State() == PlayerState.RunnerMove);
        world.Run(PlayerAI.CutSeconds);
        Drive("RunnerAction=0", () => player.Animator.State() == PlayerState.Locomotion, atMost: .05f);
    }

    [Theory]
    [InlineData("TackledFromLeft", Runs + "TackleType=5 | TackleType=0 RunnerAction=2 | CatchType=2 | ForceIdle=1")] // he stays down
    [InlineData("Locomotion", Passer
        + "PlayType=2 Stance=1 DropbackType=1 Speed=1 | PlayActive=1 | IsBallThrown=1 | IsBallThrown=0 |")] // not back into the pocket
    [InlineData("AfterPlay", Passer
        + "PlayType=2 Stance=1 DropbackType=1 | PlayActive=1 | | PlayActive=0 PlayOver=1 IsBallThrown=1")] // no throw after the whistle
    public void What_must_not_happen_does_not(string state, string orders)
    {
        Drive(orders + " | |", () => true);
        Assert.Equal(state, player.Animator.State().Name.Replace(" ", ""));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_one_player_sets_off_does_not_hold_up_the_next(bool fails)
    {
        var next = PlayerRig.Build("next");
        next.SceneObject.SetActive(true);
        double? first = null, second = null;
        next.Animator.EventReached += _ => second ??= world.Clock.Time;
        player.Animator.EventReached += _ =>
        {
            first ??= world.Clock.Time;
            if (fails)
                throw new InvalidOperationException("on purpose");
            player.SceneObject.SetActive(false);
        };
        foreach (var (name, value) in new[] { ("OnOffense", 1), ("IndexInFormation", 6), ("Stance", 4), ("PlayType", 5),
            ("PlayActive", 1) })
        {
            player.Animator.SetFloat(Animator.Hash(name), value);
            next.Animator.SetFloat(Animator.Hash(name), value);
            world.Run(.5f);
        }
        world.Run(3);

        Assert.NotNull(first);
        Assert.Equal(first, second);
        Assert.Equal(fails, world.Log.Lines.Any(line => line.Text.Contains("on purpose") && line.Text.Contains("player")));
    }
}
