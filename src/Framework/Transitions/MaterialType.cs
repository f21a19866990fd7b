namespace Vanta;

/// <summary>A transition's effect material, or the one that it draws with while it waits.</summary>
public enum MaterialType { Source, Waiting }
