namespace ZentrikFootball;

/// <summary>What a line of the play art stands for, which decides its colour.</summary>
public enum PlayArtRole { Blocking, Receiver, PrimaryReceiver, Runner, ManCoverage, Blitz, DeepZone, MidZone, FlatZone }
