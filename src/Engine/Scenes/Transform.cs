using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Position, rotation and scale of an object, relative to its parent if it has one.
/// The world is left-handed: x right, y up, z ahead; yaw turns from z to x.
/// One unit is 1.905 m, so that 48 units make 100 yards.
/// </summary>
public class Transform : Component
{
    readonly List<Transform> children = [];
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;

    // World values, recomputed on first read after a change.
    bool isDirty = true;
    Vector3 position;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;

    public Transform? Parent { get; private set; }
    public IReadOnlyList<Transform> Children => children;

    /// <summary>For loops that must not allocate an enumerator and don't change the hierarchy.</summary>
    internal ReadOnlySpan<Transform> ChildSpan => CollectionsMarshal.AsSpan(children);
    public Transform Root => Parent ? Parent.Root : this;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            localPosition = value;
            MarkDirty();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            MarkDirty();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            MarkDirty();
        }
    }

    public Vector3 Position
    {
        get => Refreshed().position;
        set => LocalPosition = Parent ? Parent.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get => Refreshed().rotation;
        set => LocalRotation = Parent ? Quaternion.Normalize(Quaternion.Conjugate(Parent.Rotation) * value) : value;
    }

    /// <summary>World scale; exact unless a rotated ancestor is scaled non-uniformly.</summary>
    public Vector3 Scale => Refreshed().scale;

    /// <summary>Degrees about x, y and z, each 0 to 360; applied in the order z, x, y.</summary>
    public Vector3 EulerAngles { get => Angles.ToEuler(Rotation); set => Rotation = Angles.ToRotation(value); }

    public Vector3 LocalEulerAngles { get => Angles.ToEuler(localRotation); set => LocalRotation = Angles.ToRotation(value); }

    public Vector3 Forward => Rotations.Rotate(Vector3.UnitZ, Rotation);
    public Vector3 Right => Rotations.Rotate(Vector3.UnitX, Rotation);
    public Vector3 Up => Rotations.Rotate(Vector3.UnitY, Rotation);

    /// <summary>Local to world; row vectors, as everywhere in System.Numerics.</summary>
    public Matrix4x4 Matrix =>
        Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public Vector3 ToWorld(Vector3 local)
    {
        Refresh();
        return position + Rotations.Rotate(local * scale, rotation);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Refresh();
        return Divide(Rotations.Rotate(world - position, Quaternion.Conjugate(rotation)), scale);
    }

    public void Place(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    public void LookAt(Vector3 target) => Rotation = Angles.LookRotation(target - Position, Vector3.UnitY);

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (Parent)
            {
                Parent.children.Remove(this);
                Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
                return;
            }
            var roots = SceneObject.Scene.Roots;
            roots.Remove(SceneObject);
            roots.Insert(Math.Clamp(value, 0, roots.Count), SceneObject);
        }
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public bool IsDescendantOf(Transform other) => Parent && (Parent == other || Parent.IsDescendantOf(other));

    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (IsDestroyed)
            return;
        if (parent == this || parent && parent.IsDescendantOf(this))
        {
            Log.Error($"\"{SceneObject.Path}\" can't be its own descendant.");
            return;
        }
        var worldPosition = Position;
        var worldRotation = Rotation;
        var worldScale = Scale;
        Detach();
        if (parent)
        {
            Parent = parent;
            parent.children.Add(this);
            SceneObject.SetScene(parent.SceneObject.Scene);
        }
        else
        {
            SceneObject.Scene.Roots.Add(SceneObject);
        }
        if (keepWorld)
        {
            Place(worldPosition, worldRotation);
            LocalScale = Parent ? Divide(worldScale, Parent.Scale) : worldScale;
        }
        MarkDirty();
        SceneObject.RefreshActive();
    }

    public Transform? Find(string path)
    {
        var current = this;
        foreach (var name in path.Split('/'))
        {
            current = current.children.Find(child => child.SceneObject.Name == name);
            if (!current)
                return null;
        }
        return current;
    }

    /// <summary>Invalidates the cached world values of this transform and its descendants.</summary>
    protected void MarkDirty()
    {
        if (isDirty)
            return;
        isDirty = true;
        foreach (var child in children)
            child.MarkDirty();
    }

    /// <summary>An object of the same name with the same kind of transform, with the same local pose.</summary>
    internal virtual SceneObject CloneObject(string name, Transform? parent) => CloneObject<Transform>(name, parent);

    private protected SceneObject CloneObject<T>(string name, Transform? parent) where T : Transform, new()
    {
        var clone = SceneObject.With<T>(name, parent);
        clone.Transform.LocalPosition = localPosition;
        clone.Transform.LocalRotation = localRotation;
        clone.Transform.LocalScale = localScale;
        return clone;
    }

    /// <summary>Leaves its parent, or the roots of its scene.</summary>
    internal void Detach()
    {
        // Searched from the end, because hierarchies are destroyed last child first.
        if (Parent is null)
        {
            var roots = SceneObject.Scene.Roots;
            roots.RemoveAt(roots.LastIndexOf(SceneObject));
            return;
        }
        Parent.children.RemoveAt(Parent.children.LastIndexOf(this));
        Parent = null;
    }

    List<Transform> Siblings => Parent ? Parent.children : SceneObject.Scene.Roots.ConvertAll(static root => root.Transform);

    /// <summary>A parent scale of zero must not leave NaN in its children.</summary>
    static Vector3 Divide(Vector3 offset, Vector3 scale) =>
        new(scale.X == 0 ? 0 : offset.X / scale.X, scale.Y == 0 ? 0 : offset.Y / scale.Y, scale.Z == 0 ? 0 : offset.Z / scale.Z);

    Transform Refreshed()
    {
        Refresh();
        return this;
    }

    void Refresh()
    {
        if (!isDirty)
            return;
        isDirty = false;
        if (Parent is null)
        {
            position = localPosition;
            rotation = localRotation;
            scale = localScale;
            return;
        }
        position = Parent.ToWorld(localPosition);
        rotation = Parent.Rotation * localRotation;
        scale = Parent.Scale * localScale;
    }
}
