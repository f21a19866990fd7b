namespace Vanta;

/// <summary>Marks the absence of a state.</summary>
public enum GenericState { Empty }
