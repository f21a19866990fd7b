/*
 * Raises an event by calling its listeners one by one, each in its own try block, because a plain
 * invocation would end at the first exception. The overloads differ only in how many values they
 * pass on. Failures go to Report, which logs them with the teller and the kind of event.
 */
namespace Engine;

/// <summary>Tells listeners what happened. One that fails is logged and keeps neither the others nor the teller from going on.</summary>
static class Listeners
{
    public static void Tell(this Action? listeners, object teller, string about)
    {
        // A null delegate gives an empty enumeration. Delegates are immutable, so listeners added
        // or removed meanwhile count from the next call.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception fault)
            {
                Report(teller, about, fault);
            }
        }
    }

    public static void Tell<T>(this Action<T>? listeners, T news, object teller, string about)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(news);
            }
            catch (Exception fault)
            {
                Report(teller, about, fault);
            }
        }
    }

    public static void Tell<T, U>(this Action<T, U>? listeners, T first, U second, object teller, string about)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(first, second);
            }
            catch (Exception fault)
            {
                Report(teller, about, fault);
            }
        }
    }

    static void Report(object teller, string about, Exception fault) => Log.Fault($"A {about} listener of {teller} failed", fault);
}
