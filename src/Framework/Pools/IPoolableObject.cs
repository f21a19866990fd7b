namespace Vanta;

/// <summary>A component of a pooled object that receives its pool's callbacks.</summary>
public interface IPoolableObject
{
    void OnPoolableSpawned();
    void OnPoolableActivate();
    void OnPoolableDeactivate();
    void OnPoolableRecycle();
}
