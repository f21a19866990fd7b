namespace Quillo;

/// <summary>The fast and slow modes step like the plain ones; the speed is set through the engine's time scale.</summary>
public enum PlaybackModes { Play, Pause, Stop, FastForward, Rewind, SlowForward, SlowBack, FrameForward, FrameBack }
