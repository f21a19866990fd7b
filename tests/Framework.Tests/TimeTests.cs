using System.Collections;

namespace Vanta.Tests;

public sealed class TimeTests : IDisposable
{
    readonly World world = new();
    readonly List<string> told = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void Timers_keep_their_clock_and_end_with_their_owner()
    {
        var owner = new SceneObject("owner").Add<TimerManager>();
        Timer.Register(.5f, () => told.Add("game"));
        var paused = Timer.Register(.5f, () => told.Add("paused"), useRealTime: true);
        Timer.Register(.4f, () => told.Add("loop"), isLooped: true, useRealTime: true);
        owner.AttachTimer(1, () => told.Add("never"), useRealTime: true);
        world.Clock.TimeScale = 0;
        world.Run(.25f);
        paused.Pause();
        owner.SceneObject.Destroy();
        Assert.Equal(.25f, paused.GetTimeElapsed(), .02f);
        Assert.Equal([], told);

        // The manager went with its object; the next timer brings a new one.
        Timer.Register(0, () => told.Add("new"));
        world.Run(.1f);
        Assert.Equal(["new"], told);
    }

    [Fact]
    public void Pausing_delays_a_timer()
    {
        var timer = Timer.Register(1, () => told.Add("done"));
        Timer.Register(.4f, () => told.Add("again"), isLooped: true);
        world.Run(.5f);
        timer.Pause();
        world.Run(3);
        timer.Resume();
        Assert.DoesNotContain("done", told);
        world.Run(.52f);
        Assert.Contains("done", told);
        Assert.Equal(1, timer.GetRatioComplete());
        Assert.InRange(told.Count(text => text == "again"), 9, 10);
        Timer.CancelAllRegisteredTimers();
        told.Clear();
        world.Run(1);
        Assert.Empty(told);
    }

    [Fact]
    public void A_timer_takes_its_elapsed_time_to_another_clock()
    {
        world.Clock.TimeScale = 0;
        world.Run(5);
        var timer = Timer.Register(1, () => told.Add("done"));
        timer.usesRealTime = true;
        world.Run(.5f);
        Assert.Empty(told);
        world.Run(.6f);
        Assert.Equal(["done"], told);
    }

    [Fact]
    public void A_timer_that_fails_holds_up_no_other()
    {
        Timer.Register(0, () => throw new InvalidOperationException());
        Timer.Register(.1f, () => told.Add("done"));
        world.Run(.2f);
        Assert.Equal(["done"], told);
        Assert.Single(world.Log.Lines, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void Tasks_pause_stop_and_say_how_they_ended()
    {
        var task = Task.NewTask(Steps(), autoStart: true);
        task.Finished += manual => told.Add($"finished {manual}");
        world.Run(.05f);
        task.Pause();
        world.Run(1);
        Assert.Equal(["one"], told);
        task.Unpause();
        world.Run(.6f);
        Assert.Equal(["one", "two", "finished False"], told);

        var stopped = Task.NewTask(Steps(), autoStart: true);
        stopped.Finished += manual => told.Add($"stopped {manual}");
        stopped.Stop();
        world.Run(1);
        Assert.Equal("stopped True", told[^1]);
        Assert.Equal(4, told.Count);

        IEnumerator Steps()
        {
            told.Add("one");
            yield return Wait.RealSeconds(.5f);
            told.Add("two");
        }
    }

    [Fact]
    public void Slow_motion_eases_in_and_out()
    {
        var slow = SlowMotionController.instance;
        world.Step();
        SlowMotionController.SetupSlowMotion(.2f, 1, 2);
        slow._Enable();
        world.Run(.6f);
        Assert.Equal((.2f, .004f), (world.Clock.TimeScale, world.Clock.PhysicsStep));
        world.Run(1);
        Assert.Equal((1, .02f), (world.Clock.TimeScale, world.Clock.PhysicsStep));
    }

    [Fact]
    public void A_pump_calls_an_action_as_often_as_it_was_registered()
    {
        var calls = 0;
        void Count() => calls++;
        UpdatePumpManager.Register(Count, UpdateType.Frame);
        UpdatePumpManager.Register(Count, UpdateType.Frame);
        world.Step();
        UpdatePumpManager.UnRegister(Count, UpdateType.Frame);
        world.Step();
        Assert.Equal(3, calls);
    }

    enum Play { Huddle, Snap }

    [Fact]
    public void A_state_machine_tells_of_leaving_changing_and_entering()
    {
        var machine = new StateMachine();
        machine.AddExitStateListener(GenericState.Empty, change => told.Add($"out of {change.previousState}"));
        machine.AddChangeStateListener(change => told.Add($"{change.previousState} to {change.currentState}"));
        machine.AddEnterStateListener(Play.Snap, change => told.Add($"into {change.currentState}"));
        Assert.False(machine.IsInState(Play.Huddle));
        machine.SetState(Play.Huddle);
        machine.SetState(Play.Snap);
        machine.SetState(Play.Snap);
        Assert.Equal(["out of Empty", "Empty to Huddle", "Huddle to Snap", "into Snap", "Snap to Snap", "into Snap"], told);
        var fault = Assert.Throws<StateMachineException>(() => machine.AddExitStateListener(Play.Snap, null!));
        Assert.Equal("State Machine Exception: StateChangeDelegate 'method' cannot be null.", fault.ToString());
    }
}
