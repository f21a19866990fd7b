namespace ZentrikFootball;

/// <summary>Someone whose ratings can be read one by one.</summary>
interface IRated
{
    int this[PlayerCharacteristic characteristic] { get; }
}
