namespace Vanta;

/// <summary>Gives every scene name a small id, counting from 0, for the life of the world.</summary>
public sealed class SceneRegistry : SingletonBehaviour<SceneRegistry>
{
    const int NoID = -1;

    static readonly FirstCopy<SceneRegistry> first = new();

    readonly StringRegistry<int> ids = [];

    /// <summary>A blank key is ignored.</summary>
    public static void Register(string key)
    {
        if (!key.IsEmptyOrWhiteSpaceOrNull() && !IsKeyRegistered(key))
            instance.ids.Register(key, instance.ids.Count);
    }

    public static bool IsKeyRegistered(string key) => !key.IsEmptyOrWhiteSpaceOrNull() && instance.ids.ContainsKey(key);

    /// <summary>Registers the key if need be. A blank key has the id -1.</summary>
    public static int ValueForKey(string key)
    {
        Register(key);
        return IsKeyRegistered(key) ? instance.ids.GetValue(key) : NoID;
    }

    /// <summary>A blank name matches nothing.</summary>
    public static bool AreSame(string sceneName, string otherName) =>
        ValueForKey(sceneName) is not NoID and var id && id == ValueForKey(otherName);

    protected override void OnInstanceInit() => first.Claim(this);
}
