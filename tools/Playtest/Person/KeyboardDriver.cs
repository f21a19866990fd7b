namespace ZentrikFootball.Playtest;

sealed class KeyboardDriver(World world) : InputDriver(world)
{
    /// <summary>Less of a direction than this along an axis doesn't press that axis's key: eight even sectors.</summary>
    const float KeyThreshold = .38f;

    readonly HeldButtons<Key> keys = new(world.Devices.PostKey);

    /// <summary>In half of the matches.</summary>
    public override bool ClicksMarks => World.Options.Seed % 2 == 0;

    public override void Hold(Binding binding) => keys.Hold(binding.Key);

    public override void Steer(Vector2 direction)
    {
        direction = Vector2.Normalize(direction);
        if (MathF.Abs(direction.X) > KeyThreshold)
            keys.Hold(direction.X > 0 ? Key.D : Key.A);
        if (MathF.Abs(direction.Y) > KeyThreshold)
            keys.Hold(direction.Y > 0 ? Key.W : Key.S);
    }

    public override void Flush()
    {
        keys.Flush();
        base.Flush();
    }
}
