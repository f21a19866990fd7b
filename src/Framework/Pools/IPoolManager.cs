namespace Vanta;

public interface IPoolManager
{
    /// <summary>The startup groups are filled.</summary>
    void OnPoolFinishedSetup();
}
