namespace Vanta;

/// <summary>
/// When a pool manager fills its startup groups: with its instance, with its component, before its first frame, or when asked.
/// </summary>
public enum StartupPoolMode { Init, Created, FirstFrame, CallManually }
