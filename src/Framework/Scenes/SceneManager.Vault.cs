/*
 * Parks objects as inactive children of one holder object and finds them there by name; the
 * methods reach it through GenerateHolder, which caches it and marks it to outlive scene changes.
 */
namespace Vanta;

/// <summary>The vault, in which objects are parked, inactive, across changes of scene.</summary>
public sealed partial class SceneManager
{
    const string holderName = "SceneHolder";

    Transform? holder;

    public void StoreAddObject(Transform trans)
    {
        trans.SetParent(GenerateHolder());
        trans.SceneObject.SetActive(false);
    }

    public Transform? StoreGetObject(string name) => GenerateHolder().Find(name);

    public void StoreDestroyObject(string name)
    {
        if (StoreGetObject(name) is { } stored)
            stored.SceneObject.Destroy();
    }

    Transform GenerateHolder()
    {
        // A destroyed holder tests false, so it is looked up or made again.
        if (holder)
            return holder;
        var found = SceneObject.World.Scenes.FindObject(holderName);
        holder = (found ? found : new SceneObject(holderName)).Transform;
        holder.SceneObject.KeepAcrossScenes();
        return holder;
    }
}
