namespace ZentrikFootball.Playtest;

/// <summary>The scripted player's keyboard and mouse. A key stays down only as long as it is asked for in every frame.</summary>
sealed class InputDriver(World world)
{
    /// <summary>Less of a direction than this along an axis doesn't press that axis's key: eight even sectors.</summary>
    const float KeyThreshold = .38f;

    readonly HashSet<Key> wanted = [], down = [];
    bool wantsButton, isButtonDown;

    public void Hold(Key key) => wanted.Add(key);

    /// <param name="direction">On the screen: y is up.</param>
    public void Steer(Vector2 direction)
    {
        direction = Vector2.Normalize(direction);
        if (MathF.Abs(direction.X) > KeyThreshold)
            Hold(direction.X > 0 ? Key.D : Key.A);
        if (MathF.Abs(direction.Y) > KeyThreshold)
            Hold(direction.Y > 0 ? Key.W : Key.S);
    }

    public void Point(Vector2 pixel) => world.Devices.PostPointer(pixel);

    public void HoldButton() => wantsButton = true;

    /// <summary>Sends what has changed since the last frame.</summary>
    public void Flush()
    {
        foreach (var key in wanted.Union(down).Order().ToList())
            if (wanted.Contains(key) ? down.Add(key) : down.Remove(key))
                world.Devices.PostKey(key, wanted.Contains(key));
        if (wantsButton != isButtonDown)
            world.Devices.PostPointer(PointerButton.Left, isButtonDown = wantsButton);
        wanted.Clear();
        wantsButton = false;
    }
}
