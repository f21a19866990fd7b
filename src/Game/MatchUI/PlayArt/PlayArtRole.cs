namespace ZentrikFootball;

/// <summary>What a line of the play art stands for, which decides its color.</summary>
public enum PlayArtRole { Blocking, Receiver, PrimaryReceiver, Runner, ManCoverage, Blitz, DeepZone, MidZone, FlatZone }
