namespace ZentrikFootball;

// A job belongs to whoever holds its place in one formation of reference.
public sealed partial class DepthChart
{
    public int GetStartingQB() => singleBackPlayers_Slot[5];
    public int GetStartingWRX() => singleBackPlayers_Slot[8];
    public int GetStartingWRZ() => singleBackPlayers_Slot[9];
    public int GetStartingWRY() => singleBackPlayers_Slot[10];
    public int GetStartingWRA() => shotgunPlayers_Spread5WR[7];
    public int GetStartingWRB() => shotgunPlayers_Spread5WR[6];
    public int GetStartingTE() => singleBackPlayers_Slot[7];
    public int GetStartingTE2() => iFormPlayers_Tight[8];
    public int GetStartingRB() => singleBackPlayers_Slot[6];
    public int GetStartingFB() => iFormPlayers_Normal[10];
    public int GetStartingLT() => singleBackPlayers_Slot[0];
    public int GetStartingLG() => singleBackPlayers_Slot[1];
    public int GetStartingC() => singleBackPlayers_Slot[2];
    public int GetStartingRG() => singleBackPlayers_Slot[3];
    public int GetStartingRT() => singleBackPlayers_Slot[4];
    public int GetStartingLDE() => fourThreePlayers[0];
    public int GetStartingLDT() => fourThreePlayers[1];
    public int GetStartingRDT() => fourThreePlayers[2];
    public int GetStartingRDE() => fourThreePlayers[3];
    public int GetStartingLOLB() => threeFourPlayers[3];
    public int GetStartingLILB() => threeFourPlayers[4];
    public int GetStartingRILB() => threeFourPlayers[5];
    public int GetStartingROLB() => threeFourPlayers[6];
    public int GetStartingLCB() => threeFourPlayers[7];
    public int GetStartingSS() => threeFourPlayers[8];
    public int GetStartingFS() => threeFourPlayers[9];
    public int GetStartingRCB() => threeFourPlayers[10];
    public int GetStartingNickelBack() => nicklePlayers[6];
    public int GetStartingDimeBack() => dimePlayers[5];
    public int GetStartingKicker() => fieldGoalPlayers[6];
    public int GetStartingPunter() => puntPlayers[6];
    public int GetStartingKickReturner() => kickRetPlayers[9];
    public int GetStartingPuntReturner() => puntRetPlayers[9];

    /// <summary>Null for a value that names no job.</summary>
    internal int? GetStarter(StartingPosition job) => job switch
    {
        StartingPosition.QB => GetStartingQB(),
        StartingPosition.WRX => GetStartingWRX(),
        StartingPosition.WRZ => GetStartingWRZ(),
        StartingPosition.WRY => GetStartingWRY(),
        StartingPosition.WRA => GetStartingWRA(),
        StartingPosition.WRB => GetStartingWRB(),
        StartingPosition.TE => GetStartingTE(),
        StartingPosition.TE2 => GetStartingTE2(),
        StartingPosition.RB => GetStartingRB(),
        StartingPosition.FB => GetStartingFB(),
        StartingPosition.LT => GetStartingLT(),
        StartingPosition.LG => GetStartingLG(),
        StartingPosition.C => GetStartingC(),
        StartingPosition.RG => GetStartingRG(),
        StartingPosition.RT => GetStartingRT(),
        StartingPosition.LDE => GetStartingLDE(),
        StartingPosition.LDT => GetStartingLDT(),
        StartingPosition.RDT => GetStartingRDT(),
        StartingPosition.RDE => GetStartingRDE(),
        StartingPosition.LOLB => GetStartingLOLB(),
        StartingPosition.LILB => GetStartingLILB(),
        StartingPosition.RILB => GetStartingRILB(),
        StartingPosition.ROLB => GetStartingROLB(),
        StartingPosition.LCB => GetStartingLCB(),
        StartingPosition.SS => GetStartingSS(),
        StartingPosition.FS => GetStartingFS(),
        StartingPosition.RCB => GetStartingRCB(),
        StartingPosition.NB => GetStartingNickelBack(),
        StartingPosition.DB => GetStartingDimeBack(),
        StartingPosition.K => GetStartingKicker(),
        StartingPosition.P => GetStartingPunter(),
        StartingPosition.KR => GetStartingKickReturner(),
        StartingPosition.PR => GetStartingPuntReturner(),
        _ => null,
    };
}
