/*
 * Holds the states around one change, with GenericState.Empty standing for each state the shorter
 * constructors are not given.
 */
using System;

namespace Vanta;

/// <summary>One change of a state machine.</summary>
public readonly record struct StateObject(Enum previousState, Enum currentState, Enum nextState)
{
    public StateObject(Enum previousState, Enum currentState) : this(previousState, currentState, GenericState.Empty) { }

    public StateObject(Enum currentState) : this(GenericState.Empty, currentState) { }
}
