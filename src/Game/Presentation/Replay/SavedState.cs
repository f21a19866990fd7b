/*
 * Takes a snapshot of a master's poses, enabled renderers and colliders, and bodies in its field
 * initialisers, so constructing it is the save. StartReplay then calls Suspend, and StopReplay
 * calls Restore and drops the object.
 */
namespace Quillo;

/// <summary>A master's live objects as they were when a replay began.</summary>
sealed class SavedState(Roka_Master master)
{
    readonly List<(Transform Part, Vector3 Position, Quaternion Rotation)> poses =
        master.trans.ConvertAll(static part => (part, part.LocalPosition, part.LocalRotation));

    /// <summary>
    /// Holds only what was enabled at that moment, so a renderer that was already off is not
    /// switched on by Restore.
    /// </summary>
    readonly List<Component> enabled =
        [.. master.meshes.Concat<Component>(master.colliders).Where(static component => component.Enabled)];

    /// <summary>
    /// Read before Suspend sets IsFrozen, so a body that was already frozen comes back frozen.
    /// </summary>
    readonly List<(FreeBody Body, bool IsFrozen, Vector3 Velocity)> bodies =
        master.rigidBodies.ConvertAll(static body => (body, body.IsFrozen, body.Velocity));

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
