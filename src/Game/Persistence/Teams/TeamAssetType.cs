namespace ZentrikFootball;

/// <summary>Whether a team came with the game or lies in a folder of the player's.</summary>
public enum TeamAssetType { RESOURCES, MODS }
