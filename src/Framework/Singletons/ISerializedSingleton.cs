namespace Vanta;

/// <summary>Marks the managers whose look-up asks the debug categories before it logs.</summary>
interface ISerializedSingleton;
