namespace ZentrikFootball;

/// <summary>
/// A formation of the side without the ball. Against some offensive formations it lines up shifted: set 1 to 5, as the
/// offensive formation asks for.
/// </summary>
public sealed class FormationPositionsDef(string personnel, BaseFormation baseFormation, SubFormation subFormation, short[] xLocations,
    short[] zLocations, short[] stances, Position[] positions, short[][] xLocationShifts, short[][] zLocationShifts)
    : FormationPositions(personnel, baseFormation, subFormation, 0, xLocations, zLocations, stances, positions)
{
    /// <summary>0 for a formation that only ever faces kickoffs.</summary>
    public int ShiftedSets => xLocationShifts.Length;

    public short[] GetXLocations(int shiftedIndex) => Shifted(xLocationShifts, shiftedIndex) ?? GetXLocations();

    public short[] GetZLocations(int shiftedIndex) => Shifted(zLocationShifts, shiftedIndex) ?? GetZLocations();

    static short[]? Shifted(short[][] shifts, int index) => index >= 1 && index <= shifts.Length ? shifts[index - 1] : null;
}
