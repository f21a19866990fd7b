namespace Engine;

/// <summary>Something that a routine can wait for by yielding it.</summary>
public interface IWaitable
{
    bool IsOver { get; }
}
