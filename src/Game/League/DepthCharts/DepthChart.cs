using System.Reflection;

namespace ZentrikFootball;

/// <summary>
/// Which player of a roster lines up at each of the 11 places of every formation. A change is always a swap of two players in all
/// formations at once, so no player ever stands in a formation twice.
/// </summary>
public sealed partial class DepthChart
{
    static readonly FieldInfo[] formations = typeof(DepthChart).GetFields(BindingFlags.Public | BindingFlags.Instance);

    readonly List<short[]> allFormations = [];

    // Roster slots of the players at places 0 to 10, as a new roster is ordered.
    public short[] goallinePlayers_Heavy = [9, 10, 11, 12, 13, 0, 1, 8, 3, 35, 2];
    public short[] goallinePlayers_TwinsOver = [9, 10, 11, 12, 13, 0, 1, 8, 35, 4, 2];
    public short[] iFormPlayers_Normal = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] iFormPlayers_Tight = [9, 10, 11, 12, 13, 0, 1, 8, 35, 4, 2];
    public short[] iFormPlayers_SlotFlex = [9, 10, 11, 12, 13, 0, 1, 5, 3, 4, 2];
    public short[] iFormPlayers_TwinTE = [9, 10, 11, 12, 13, 0, 1, 8, 3, 35, 2];
    public short[] iFormPlayers_Twins = [9, 10, 11, 12, 13, 0, 1, 5, 3, 4, 2];
    public short[] iFormPlayers_YTrips = [9, 10, 11, 12, 13, 0, 1, 5, 3, 4, 2];
    public short[] strongIPlayers_Close = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] strongIPlayers_Normal = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] strongIPlayers_Tight = [9, 10, 11, 12, 13, 0, 1, 8, 35, 4, 2];
    public short[] strongIPlayers_TwinTE = [9, 10, 11, 12, 13, 0, 1, 8, 3, 35, 2];
    public short[] strongIPlayers_Twins = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] strongIPlayers_TwinsFlex = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] weakIPlayers_CloseTwins = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] weakIPlayers_TwinsFlex = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] weakIPlayers_Normal = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] weakIPlayers_TwinTE = [9, 10, 11, 12, 13, 0, 1, 8, 3, 35, 2];
    public short[] weakIPlayers_Twins = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] splitBackPlayers = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 2];
    public short[] singleBackPlayers_Big = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 35];
    public short[] singleBackPlayers_BigTwins = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 35];
    public short[] singleBackPlayers_Bunch = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] singleBackPlayers_Slot = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] singleBackPlayers_Spread = [9, 10, 11, 12, 13, 0, 1, 6, 3, 4, 5];
    public short[] singleBackPlayers_TreyOpen = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] singleBackPlayers_Trio = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] singleBackPlayers_Trio4WR = [9, 10, 11, 12, 13, 0, 1, 6, 3, 4, 5];
    public short[] emptyPlayers_TreyOpen = [9, 10, 11, 12, 13, 0, 8, 6, 3, 4, 5];
    public short[] emptyPlayers_FlexTrips = [9, 10, 11, 12, 13, 0, 7, 6, 3, 4, 5];
    public short[] pistolPlayers_Ace = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 35];
    public short[] pistolPlayers_Bunch = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] pistolPlayers_Slot = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] pistolPlayers_SpreadFlex = [9, 10, 11, 12, 13, 0, 1, 6, 3, 4, 5];
    public short[] pistolPlayers_TreyOpen = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] pistolPlayers_Trio = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] pistolPlayers_YTrips = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] shotgunPlayers_Normal = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] shotgunPlayers_NormalYFlex = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] shotgunPlayers_QuadsTrio = [9, 10, 11, 12, 13, 0, 8, 6, 3, 4, 5];
    public short[] shotgunPlayers_SlotOffset = [9, 10, 11, 12, 13, 0, 1, 2, 3, 4, 5];
    public short[] shotgunPlayers_SplitOffset = [9, 10, 11, 12, 13, 0, 1, 2, 3, 4, 5];
    public short[] shotgunPlayers_Spread = [9, 10, 11, 12, 13, 0, 1, 6, 3, 4, 5];
    public short[] shotgunPlayers_Tight = [9, 10, 11, 12, 13, 0, 1, 6, 3, 4, 5];
    public short[] shotgunPlayers_Trey = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] shotgunPlayers_Trips = [9, 10, 11, 12, 13, 0, 5, 6, 3, 4, 1];
    public short[] shotgunPlayers_Spread5WR = [9, 10, 11, 12, 13, 0, 7, 6, 3, 4, 5];
    public short[] shotgunPlayers_Bunch5WR = [9, 10, 11, 12, 13, 0, 7, 6, 3, 4, 5];
    public short[] hailMaryPlayers_Normal = [9, 10, 11, 12, 13, 0, 1, 8, 3, 4, 5];
    public short[] fieldGoalPlayers = [9, 10, 11, 12, 13, 0, 28, 8, 3, 4, 2];
    public short[] puntPlayers = [9, 10, 11, 12, 13, 1, 29, 8, 3, 4, 2];
    public short[] fgBlockPlayers = [18, 14, 15, 16, 17, 21, 19, 20, 22, 23, 25];
    public short[] puntRetPlayers = [18, 14, 15, 16, 17, 21, 19, 20, 22, 23, 25];
    public short[] kickoffPlayers = [27, 26, 18, 19, 22, 21, 28, 20, 23, 24, 25];
    public short[] kickRetPlayers = [9, 10, 11, 12, 13, 8, 1, 2, 4, 3, 5];
    public short[] kickRetOnsidePlayers = [27, 26, 18, 19, 22, 21, 28, 20, 23, 24, 25];
    public short[] threeFourPlayers = [14, 15, 16, 18, 19, 20, 21, 22, 23, 24, 25];
    public short[] fourThreePlayers = [14, 15, 16, 17, 18, 19, 20, 22, 23, 24, 25];
    public short[] nicklePlayers = [14, 15, 16, 17, 18, 19, 26, 22, 23, 24, 25];
    public short[] dimePlayers = [14, 15, 16, 17, 19, 27, 26, 22, 23, 24, 25];
    public short[] fourFourPlayers = [14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 25];
    public short[] fiveThreePlayers = [14, 15, 16, 17, 21, 18, 19, 20, 22, 23, 25];
    public short[] sixTwoPlayers = [18, 14, 15, 16, 17, 21, 19, 20, 22, 23, 25];

    /// <summary>The formations as <see cref="SetAllFormationReferences"/> last found them.</summary>
    public List<short[]> GetPlaybookFormations() => allFormations;

    public void SetAllFormationReferences()
    {
        allFormations.Clear();
        foreach (var formation in formations)
            allFormations.Add((short[])formation.GetValue(this)!);
    }

    /// <summary>Gives the chart new arrays in the order of a new roster. Whoever holds the old ones must be given these.</summary>
    internal void Reset()
    {
        var fresh = new DepthChart();
        foreach (var formation in formations)
            formation.SetValue(this, formation.GetValue(fresh));
    }

    internal void Swap(int outPlayer, int inPlayer)
    {
        SetAllFormationReferences();
        foreach (var formation in allFormations)
        {
            for (var place = 0; place < formation.Length; place++)
            {
                if (formation[place] == outPlayer)
                    formation[place] = (short)inPlayer;
                else if (formation[place] == inPlayer)
                    formation[place] = (short)outPlayer;
            }
        }
    }
}
