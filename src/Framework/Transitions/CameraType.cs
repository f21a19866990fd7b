namespace Vanta;

/// <summary>Which cameras a transition draws on and takes snapshots of.</summary>
public enum CameraType { Main, All, Target }
