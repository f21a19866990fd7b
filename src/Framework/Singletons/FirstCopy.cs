namespace Vanta;

/// <summary>For managers that outlive their scene: the first copy persists, and those of later scenes destroy themselves.</summary>
public sealed class FirstCopy<T> where T : Component
{
    readonly WorldSlot<T> slot = new();

    /// <summary>Null until a copy has claimed it.</summary>
    public T? Value => slot.Value is { } copy && copy ? copy : null;

    /// <summary>To be called when a copy is created.</summary>
    /// <returns>False when it is a duplicate and has been destroyed with its object.</returns>
    public bool Claim(T copy)
    {
        if (Value is not null)
        {
            copy.SceneObject.DestroyNow();
            return false;
        }
        slot.Value = copy;
        copy.SceneObject.KeepAcrossScenes();
        return true;
    }
}
