namespace ZentrikFootball.Playtest;

/// <summary>The keys or buttons of one device. Each stays down only as long as it is asked for in every frame.</summary>
/// <param name="post">Sends that one has gone down or up.</param>
sealed class HeldButtons<T>(Action<T, bool> post)
{
    readonly HashSet<T> wanted = [], down = [];

    public void Hold(T button) => wanted.Add(button);

    /// <summary>Sends what has changed since the last frame.</summary>
    public void Flush()
    {
        foreach (var button in wanted.Union(down).Order().ToList())
            if (wanted.Contains(button) ? down.Add(button) : down.Remove(button))
                post(button, wanted.Contains(button));
        wanted.Clear();
    }
}
