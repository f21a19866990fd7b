namespace Vanta;

/// <summary>What a pool holds ready.</summary>
/// <param name="size">Copies that wait in the pool.</param>
/// <param name="group">Empty: the template's own name.</param>
public readonly record struct PoolTemplate(int size, string group, SceneObject? objectTemplate)
{
    public string Key => group == "" && objectTemplate ? objectTemplate.GetNameWithoutClone() : group;
}
