namespace ZentrikFootball.Playtest;

/// <summary>The one kind of device that a monkey uses.</summary>
public enum MonkeyInput { Mouse, Keys, Pad }
