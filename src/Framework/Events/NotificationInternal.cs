/*
 * Maps each id to one multicast delegate that holds all its listeners. Add and Remove replace that
 * delegate, and Listeners returns it for the caller to invoke. The delegate's type is the id's
 * signature, and a mismatch throws in all three. When the last listener goes, so does the entry,
 * and the id may then take another signature.
 */
using System;

namespace Vanta;

/// <summary>The listeners of a world and the rules that all forms of <see cref="NotificationCenter"/> share.</summary>
static class NotificationInternal
{
    /// <summary>
    /// A constant, because it serves as the default value of the Broadcast parameters.
    /// </summary>
    public const NotificationMode DEFAULT_MODE = NotificationMode.DONT_REQUIRE_LISTENER;

    static readonly WorldSlot<Dictionary<string, Delegate?>> slot = new();

    /// <summary>
    /// Creates the table on first use and keeps it in the slot.
    /// </summary>
    static Dictionary<string, Delegate?> eventTable => slot.Value ??= [];

    public static void Add(string notificationID, Delegate? handler)
    {
        eventTable.TryGetValue(notificationID, out var current);
        // Without this check Delegate.Combine would throw its own ArgumentException, which does
        // not name the id.
        if (current is not null && handler is not null && current.GetType() != handler.GetType())
            throw new ListenerException($"Attempting to add listener with inconsistent signature for event type {notificationID}. " +
                $"Current listeners have type {current.GetType().Name} and listener being added has type {handler.GetType().Name}");
        // Adding the same handler twice keeps both, so it runs twice for each broadcast and needs
        // two removals.
        eventTable[notificationID] = Delegate.Combine(current, handler);
    }

    public static void Remove(string notificationID, Delegate handler)
    {
        if (!eventTable.TryGetValue(notificationID, out var current))
            throw new ListenerException(
                $"Attempting to remove listener for type {notificationID} but Notification doesn't know about this event ID.");
        // A null entry arises when Add gets a null handler for an id that has no listeners.
        if (current is null)
            throw new ListenerException(
                $"Attempting to remove listener with for event type {notificationID} but current listener is null.");
        if (current.GetType() != handler.GetType())
            throw new ListenerException($"Attempting to remove listener with inconsistent signature for event type {notificationID}. " +
                $"Current listeners have type {current.GetType().Name} and listener being removed has type {handler.GetType().Name}");
        // Takes out the last matching handler. If none matches, the delegate comes back unchanged
        // and no error is raised. Null means that the list is empty, so the key is dropped too.
        if (Delegate.Remove(current, handler) is { } rest)
            eventTable[notificationID] = rest;
        else
            eventTable.Remove(notificationID);
    }

    /// <summary>A snapshot of the listeners: changes during a broadcast take effect in the next one.</summary>
    public static TCallback? Listeners<TCallback>(string notificationID, NotificationMode mode) where TCallback : Delegate
    {
        // Delegates are immutable, so the one returned here is unaffected by a later Add or
        // Remove.
        if (eventTable.TryGetValue(notificationID, out var current))
            return current as TCallback
                ?? throw new BroadcastException(
                    $"Broadcasting message {notificationID} but listeners have a different signature than the broadcaster.");
        return mode == NotificationMode.REQUIRE_LISTENER
            ? throw new BroadcastException($"Broadcasting message {notificationID} but no listener found.")
            : null;
    }

    public sealed class ListenerException : Exception
    {
        /// <summary>
        /// Logs on construction, so the message is recorded even if a caller swallows the
        /// exception.
        /// </summary>
        public ListenerException(string message) : base(message) => Log.Info(message);
    }

    public sealed class BroadcastException : Exception
    {
        public BroadcastException(string message) : base(message) => Log.Info(message);
    }
}
