namespace ZentrikFootball.Playtest;

/// <summary>The one kind of device that a monkey uses, or a mix of two that its seed decides.</summary>
public enum MonkeyInput { Mouse, Keys, Pad, Mixed }
