using System.Runtime.CompilerServices;

namespace Vanta;

/// <summary>Exercises a state machine in a scene and logs its notifications.</summary>
public sealed class StateMachineTest : Component
{
    readonly StateMachine testStateMachine = new();

    public enum TestEnum { One, Two, Three, Four }

    /// <summary>What the machine goes to next.</summary>
    public TestEnum state { get; set; }

    // The last notification of each listener.
    public StateObject enterStateObject { get; private set; }
    public StateObject exitStateObject { get; private set; }
    public StateObject changeStateObject { get; private set; }

    /// <summary>For a button or an animation event.</summary>
    public void ChangeState() => testStateMachine.SetState(state);

    protected override void OnFirstFrame()
    {
        testStateMachine.AddChangeStateListener(ChangeStateCallback);
        testStateMachine.AddEnterStateListener(TestEnum.Four, EnterStateCallback);
        testStateMachine.AddExitStateListener(TestEnum.Four, ExitStateCallback);
    }

    void EnterStateCallback(StateObject change) => enterStateObject = Tell(change);

    void ExitStateCallback(StateObject change) => exitStateObject = Tell(change);

    void ChangeStateCallback(StateObject change) => changeStateObject = Tell(change);

    static StateObject Tell(StateObject change, [CallerMemberName] string listener = "")
    {
        Log.Info($"{listener}: currentState{change.currentState} previousState: {change.previousState}");
        return change;
    }
}
