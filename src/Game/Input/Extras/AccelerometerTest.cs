namespace ZentrikFootball;

/// <summary>For trying out the sensor: its object stands upright as long as the device does, and tilts with it.</summary>
public sealed class AccelerometerTest : Component
{
    protected override void OnEnabled() => SceneObject.World.Devices.WantsAcceleration = true;

    protected override void OnDisabled() => SceneObject.World.Devices.WantsAcceleration = false;

    protected override void OnFrame()
    {
        var acceleration = SceneObject.World.Devices.Acceleration;
        if (acceleration != Vector3.Zero)
            Transform.Rotation = Angles.LookRotation(acceleration, -Vector3.UnitZ) * Angles.ToRotation(90, 0, 0);
    }
}
