/*
 * Carries a message whose text form leaves out the type name and stack trace.
 */
using System;

namespace Vanta;

public sealed class StateMachineException(string message) : Exception(message)
{
    public override string ToString() => $"State Machine Exception: {Message}";
}
