/*
 * Offers one typed front for each number of arguments, from none to three. All of them forward to
 * NotificationInternal and share its table, so an id used with one set of argument types cannot be
 * used with another at the same time. Broadcast fetches the combined delegate for the id and
 * invokes it synchronously. Objects that subscribe must unsubscribe themselves, as SFXPlayer does
 * in OnDestroyed.
 */
namespace Vanta;

/// <summary>
/// The event bus: listeners subscribe to a text id, anyone broadcasts it with up to three values. The first listener of an id
/// fixes its signature. Listeners are never removed automatically.
/// </summary>
public static class NotificationCenter
{
    public static void AddListener(string notificationID, Callback handler) => NotificationInternal.Add(notificationID, handler);

    /// <summary>
    /// Needs the same method on the same target as was added; a newly written lambda does not
    /// match. An id without an entry throws ListenerException.
    /// </summary>
    public static void RemoveListener(string notificationID, Callback handler) => NotificationInternal.Remove(notificationID, handler);

    /// <summary>
    /// Handlers run in the order they were added, and an exception in one keeps the later ones from
    /// running. Without listeners the default mode yields null and nothing happens.
    /// </summary>
    public static void Broadcast(string notificationID, NotificationMode mode = NotificationInternal.DEFAULT_MODE) =>
        NotificationInternal.Listeners<Callback>(notificationID, mode)?.Invoke();
}

/// <inheritdoc cref="NotificationCenter"/>
public static class NotificationCenter<T>
{
    public static void AddListener(string notificationID, Callback<T> handler) => NotificationInternal.Add(notificationID, handler);

    public static void RemoveListener(string notificationID, Callback<T> handler) => NotificationInternal.Remove(notificationID, handler);

    /// <summary>
    /// T must be the very type the listeners used: broadcasting as object to handlers that take a
    /// string throws BroadcastException, even if the value is a string.
    /// </summary>
    public static void Broadcast(string notificationID, T first, NotificationMode mode = NotificationInternal.DEFAULT_MODE) =>
        NotificationInternal.Listeners<Callback<T>>(notificationID, mode)?.Invoke(first);
}

/// <inheritdoc cref="NotificationCenter"/>
public static class NotificationCenter<T, U>
{
    public static void AddListener(string notificationID, Callback<T, U> handler) => NotificationInternal.Add(notificationID, handler);

    public static void RemoveListener(string notificationID, Callback<T, U> handler) =>
        NotificationInternal.Remove(notificationID, handler);

    /// <summary>
    /// The order of the types counts too: an id with &lt;int, string&gt; listeners rejects a
    /// &lt;string, int&gt; broadcast.
    /// </summary>
    public static void Broadcast(string notificationID, T first, U second, NotificationMode mode = NotificationInternal.DEFAULT_MODE) =>
        NotificationInternal.Listeners<Callback<T, U>>(notificationID, mode)?.Invoke(first, second);
}

/// <inheritdoc cref="NotificationCenter"/>
public static class NotificationCenter<T, U, V>
{
    public static void AddListener(string notificationID, Callback<T, U, V> handler) => NotificationInternal.Add(notificationID, handler);

    public static void RemoveListener(string notificationID, Callback<T, U, V> handler) =>
        NotificationInternal.Remove(notificationID, handler);

    public static void Broadcast(
        string notificationID, T first, U second, V third, NotificationMode mode = NotificationInternal.DEFAULT_MODE) =>
        NotificationInternal.Listeners<Callback<T, U, V>>(notificationID, mode)?.Invoke(first, second, third);
}
