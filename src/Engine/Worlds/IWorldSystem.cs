namespace Engine;

/// <summary>Work that serves many components at once, such as physics, animation or sound. Created on first use.</summary>
public interface IWorldSystem
{
    /// <summary>Systems run in this order, then by name; never by first use, which would let scenery change a result.</summary>
    SystemOrder Order => SystemOrder.Default;

    /// <summary>After the devices were read, before the hooks of every frame.</summary>
    void BeginFrame() { }

    /// <summary>After the components' physics hooks.</summary>
    void PhysicsStep(float seconds) { }

    /// <summary>Between the components' frame and late-frame hooks.</summary>
    void Animate(float seconds) { }

    /// <summary>After everything else in the frame.</summary>
    void EndFrame() { }
}
