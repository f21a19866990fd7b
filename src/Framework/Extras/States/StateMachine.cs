/*
 * Tracks a current and a previous state and tells listeners about each change. SetState notifies
 * in a fixed order: exit listeners of the old state, general listeners, the event, then enter
 * listeners of the new state. Listeners for single states live in dictionaries keyed by the enum
 * value, and each call receives a newly built StateObject.
 */
using System;
using System.Runtime.CompilerServices;

namespace Vanta;

/// <summary>
/// Holds a value of any enumeration and notifies listeners when it is left, entered or changed. Any state may follow any
/// other, itself included.
/// </summary>
public sealed class StateMachine
{
    readonly Dictionary<Enum, List<StateChangeDelegate>> exitStateListeners = [];
    readonly Dictionary<Enum, List<StateChangeDelegate>> enterStateListeners = [];
    readonly List<StateChangeDelegate> stateChangeListeners = [];

    public delegate void StateChangeDelegate(StateObject change);

    public event StateChangeDelegate? OnStateChange;

    /// <summary>Null before the first change.</summary>
    public Enum? currentState { get; private set; }

    public Enum previousState { get; private set; } = GenericState.Empty;

    /// <summary>
    /// Enum values of different types never compare equal, so GenericState.Empty can't be confused
    /// with a caller's own state.
    /// </summary>
    public StateObject stateObject => new(previousState, currentState ?? GenericState.Empty);

    /// <summary>
    /// False for every state before the first change, GenericState.Empty included.
    /// </summary>
    public bool IsInState(Enum state) => state.Equals(currentState);

    /// <summary>An exception in a listener aborts the change.</summary>
    public void SetState(Enum state)
    {
        previousState = currentState ?? GenericState.Empty;
        // Exit listeners run before currentState changes, so they get the state being left as both
        // previous and current. On the first change, that is GenericState.Empty.
        Notify(exitStateListeners.GetValueOrDefault(previousState));
        // From here on the new state stands: a listener that throws later only keeps the remaining
        // ones from being told.
        currentState = state;
        Notify(stateChangeListeners);
        OnStateChange?.Invoke(stateObject);
        Notify(enterStateListeners.GetValueOrDefault(state));
    }

    public void AddChangeStateListener(StateChangeDelegate stateChangeDelegate) => Add(stateChangeListeners, Check(stateChangeDelegate));

    public void RemoveChangeStateListener(StateChangeDelegate stateChangeDelegate) =>
        stateChangeListeners.Remove(Check(stateChangeDelegate));

    public void AddEnterStateListener(Enum state, StateChangeDelegate stateChangeDelegate) =>
        Add(ListOf(enterStateListeners, state), Check(stateChangeDelegate));

    public void RemoveEnterStateListener(Enum state, StateChangeDelegate method) =>
        ListOf(enterStateListeners, state).Remove(Check(method));

    public void AddExitStateListener(Enum state, StateChangeDelegate method) => Add(ListOf(exitStateListeners, state), Check(method));

    public void RemoveExitStateListener(Enum state, StateChangeDelegate stateChangeDelegate) =>
        ListOf(exitStateListeners, state).Remove(Check(stateChangeDelegate));

    /// <summary>Listeners added during a notification receive it too.</summary>
    void Notify(List<StateChangeDelegate>? listeners)
    {
        // A state without listeners passes null, which makes the comparison false and skips the
        // loop.
        for (var i = 0; i < listeners?.Count; i++)
            listeners[i](stateObject);
    }

    /// <summary>
    /// Creates and stores the list on first use, so that additions reach the dictionary.
    /// </summary>
    static List<StateChangeDelegate> ListOf(Dictionary<Enum, List<StateChangeDelegate>> lists, Enum state) =>
        lists.TryGetValue(state, out var known) ? known : lists[state] = [];

    static void Add(List<StateChangeDelegate> listeners, StateChangeDelegate listener)
    {
        // A listener is held once per list, so one removal is enough however often it was added.
        if (!listeners.Contains(listener))
            listeners.Add(listener);
    }

    /// <summary>
    /// The compiler fills in the argument's text, so the message names the parameter that was null.
    /// </summary>
    static StateChangeDelegate Check(StateChangeDelegate? listener, [CallerArgumentExpression(nameof(listener))] string name = "") =>
        listener ?? throw new StateMachineException($"StateChangeDelegate '{name}' cannot be null.");
}
