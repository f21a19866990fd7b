namespace Quillo;

/// <summary>A live object tree as it was when a replay began.</summary>
sealed class SavedState(SceneObject root)
{
    readonly List<(Transform Part, Vector3 Position, Quaternion Rotation)> poses =
        root.AllInChildren<Transform>().ConvertAll(part => (part, part.LocalPosition, part.LocalRotation));

    readonly List<Component> enabled =
        root.AllInChildren<Component>().FindAll(component => component is Renderer or CapsuleCollider && component.Enabled);

    readonly List<(FreeBody Body, bool IsFrozen, Vector3 Velocity)> bodies =
        root.AllInChildren<FreeBody>().ConvertAll(body => (body, body.IsFrozen, body.Velocity));

    /// <summary>Makes the tree invisible and intangible, and stops its bodies.</summary>
    public void Suspend()
    {
        foreach (var component in enabled)
            component.Enabled = false;
        foreach (var (body, _, _) in bodies)
            body.IsFrozen = true;
    }

    public void Restore()
    {
        foreach (var (part, position, rotation) in poses)
        {
            part.LocalPosition = position;
            part.LocalRotation = rotation;
        }
        foreach (var component in enabled)
            component.Enabled = true;
        foreach (var (body, isFrozen, velocity) in bodies)
        {
            body.IsFrozen = isFrozen;
            body.Velocity = velocity;
        }
    }
}
