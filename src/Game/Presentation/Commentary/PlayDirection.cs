namespace ZentrikFootball;

/// <summary>The kind of run or screen pass, as the analyst sees it.</summary>
public enum PlayDirection { None, InsideRun, OutsideRun, Option, WRScreen, InsideScreen }
