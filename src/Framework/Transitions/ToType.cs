namespace Vanta;

/// <summary>What a transition draws through its effect.</summary>
public enum ToType { Camera, Texture }
