/*
 * Calls the listeners of an event one at a time, each inside its own try block, because a plain
 * multicast call would end at the first exception. The overloads differ only in how many arguments
 * they pass on, and all hand a caught exception to Report.
 */
namespace Engine;

/// <summary>Raises events safely: a listener that throws is logged and stops neither the other listeners nor the sender.</summary>
static class EventExtensions
{
    public static void Raise(this Action? listeners, object sender, string eventName)
    {
        // A null delegate, which is an event without listeners, enumerates as nothing, so callers
        // need no check.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception exception)
            {
                Report(sender, eventName, exception);
            }
        }
    }

    public static void Raise<T>(this Action<T>? listeners, T argument, object sender, string eventName)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(argument);
            }
            catch (Exception exception)
            {
                Report(sender, eventName, exception);
            }
        }
    }

    public static void Raise<T, U>(this Action<T, U>? listeners, T first, U second, object sender, string eventName)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(first, second);
            }
            catch (Exception exception)
            {
                Report(sender, eventName, exception);
            }
        }
    }

    /// <summary>
    /// Log.Fault counts by this text, so failing listeners of the same event and sender share one
    /// limit of ten entries.
    /// </summary>
    static void Report(object sender, string eventName, Exception exception) =>
        Log.Fault($"A {eventName} listener of {sender} failed", exception);
}
