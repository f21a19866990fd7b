namespace ZentrikFootball;

/// <summary>Whether a team came with the game or lies in a folder of the user's.</summary>
public enum TeamAssetType { RESOURCES, MODS }
