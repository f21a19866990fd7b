namespace Vanta;

/// <summary>For managers that outlive their scene: the first copy stays for good, and those of later scenes take themselves away.</summary>
public sealed class FirstCopy<T> where T : Component
{
    readonly WorldSlot<T> slot = new();

    /// <summary>Null before there was any.</summary>
    public T? Value => slot.Value is { } copy && copy ? copy : null;

    /// <summary>To be called when a copy is created.</summary>
    /// <returns>False when it was one too many and has been destroyed with its object.</returns>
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
