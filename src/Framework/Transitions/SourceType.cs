namespace Vanta;

/// <summary>Where the second picture of a transition comes from.</summary>
public enum SourceType { CameraSnapShot, ToCameraSnapShot, Texture }
