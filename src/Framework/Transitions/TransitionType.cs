namespace Vanta;

/// <summary>An in-transition reveals a scene, an out-transition covers it.</summary>
public enum TransitionType { In, Out }
