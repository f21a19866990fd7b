namespace Vanta;

/// <summary>A component of a pooled object that wants to know what happens to it.</summary>
public interface IPoolableObject
{
    void OnPoolableSpawned();
    void OnPoolableActivate();
    void OnPoolableDeactivate();
    void OnPoolableRecycle();
}
