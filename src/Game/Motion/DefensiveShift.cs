namespace ZentrikFootball;

/// <summary>Values of the animator's "Shift". Left and right are as seen from behind the offense.</summary>
public enum DefensiveShift { None, DLShiftLeft, DLShiftRight, LBShiftLeft, LBShiftRight, DBDrop, DBPress }
