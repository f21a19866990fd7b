namespace Engine;

/// <summary>
/// Place, turn and size of an object, below a parent or free. The world is left-handed: x right, y up, z ahead; yaw turns
/// from z to x. One unit is 1.905 m, so that 48 units make 100 yards.
/// </summary>
public class Transform : Component
{
    readonly List<Transform> children = [];
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;

    // World values, worked out when first asked for after a change.
    bool isStale = true;
    Vector3 position;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;

    public Transform? Parent { get; private set; }
    public IReadOnlyList<Transform> Children => children;
    public Transform Root => Parent ? Parent.Root : this;

    public Vector3 LocalPosition { get => localPosition; set { localPosition = value; MarkStale(); } }
    public Quaternion LocalRotation { get => localRotation; set { localRotation = value; MarkStale(); } }
    public Vector3 LocalScale { get => localScale; set { localScale = value; MarkStale(); } }

    public Vector3 Position
    {
        get { Refresh(); return position; }
        set => LocalPosition = Parent ? Parent.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get { Refresh(); return rotation; }
        set => LocalRotation = Parent ? Quaternion.Normalize(Quaternion.Conjugate(Parent.Rotation) * value) : value;
    }

    /// <summary>Size against the world; exact while no turned parent is scaled unevenly.</summary>
    public Vector3 Scale { get { Refresh(); return scale; } }

    /// <summary>Degrees about x, y and z, each 0 to 360; the turn about z comes first, about y last.</summary>
    public Vector3 EulerAngles { get => Angles.Of(Rotation); set => Rotation = Angles.ToRotation(value); }

    public Vector3 LocalEulerAngles { get => Angles.Of(localRotation); set => LocalRotation = Angles.ToRotation(value); }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Takes a local point to the world; row vectors, as everywhere in System.Numerics.</summary>
    public Matrix4x4 Matrix =>
        Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public Vector3 ToWorld(Vector3 local)
    {
        Refresh();
        return position + Vector3.Transform(local * scale, rotation);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Refresh();
        return Divide(Vector3.Transform(world - position, Quaternion.Conjugate(rotation)), scale);
    }

    public void Place(Vector3 position, Quaternion rotation) => (Position, Rotation) = (position, rotation);

    public void LookAt(Vector3 target) => Rotation = Angles.Look(target - Position, Vector3.UnitY);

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

    public bool IsBelow(Transform other) => Parent && (Parent == other || Parent.IsBelow(other));

    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (IsDestroyed)
            return;
        if (parent == this || parent && parent.IsBelow(this))
        {
            Log.Error($"\"{SceneObject.Path}\" can't hang below itself.");
            return;
        }
        var (worldPosition, worldRotation, worldScale) = (Position, Rotation, Scale);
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
            (Position, Rotation) = (worldPosition, worldRotation);
            LocalScale = Parent ? Divide(worldScale, Parent.Scale) : worldScale;
        }
        MarkStale();
        SceneObject.RefreshActive();
    }

    public Transform? Find(string path)
    {
        var place = this;
        foreach (var name in path.Split('/'))
        {
            place = place.children.Find(child => child.SceneObject.Name == name);
            if (!place)
                return null;
        }
        return place;
    }

    /// <summary>Says that a world value has to be worked out again, here and below.</summary>
    protected void MarkStale()
    {
        if (isStale)
            return;
        isStale = true;
        foreach (var child in children)
            child.MarkStale();
    }

    /// <summary>An object of the same name with the same kind of transform, standing at the same local place.</summary>
    internal virtual SceneObject MakeTwin(string name, Transform? parent) => MakeTwin<Transform>(name, parent);

    private protected SceneObject MakeTwin<T>(string name, Transform? parent) where T : Transform, new()
    {
        var twin = SceneObject.With<T>(name, parent);
        (twin.Transform.LocalPosition, twin.Transform.LocalRotation, twin.Transform.LocalScale) = (localPosition, localRotation, localScale);
        return twin;
    }

    /// <summary>Leaves its parent, or the roots of its scene.</summary>
    internal void Detach()
    {
        // Looked for from the end: families are taken apart last child first.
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

    /// <summary>What hangs on something shrunk to nothing must find back when that grows again.</summary>
    static Vector3 Divide(Vector3 way, Vector3 scale) =>
        new(scale.X == 0 ? 0 : way.X / scale.X, scale.Y == 0 ? 0 : way.Y / scale.Y, scale.Z == 0 ? 0 : way.Z / scale.Z);

    void Refresh()
    {
        if (!isStale)
            return;
        isStale = false;
        if (Parent is null)
        {
            (position, rotation, scale) = (localPosition, localRotation, localScale);
            return;
        }
        position = Parent.ToWorld(localPosition);
        rotation = Parent.Rotation * localRotation;
        scale = Parent.Scale * localScale;
    }
}
