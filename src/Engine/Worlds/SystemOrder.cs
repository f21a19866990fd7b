namespace Engine;

/// <summary>The place of a world system within each phase of a frame.</summary>
public enum SystemOrder { Animation, Physics, Default }
