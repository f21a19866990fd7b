namespace ZentrikFootball;

/// <summary>The cards of the stats popup.</summary>
public enum PopupWindow { DRIVE, QB, OFF, DEF }
