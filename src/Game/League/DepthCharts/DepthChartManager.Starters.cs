namespace ZentrikFootball;

// Who starts for either side of the coming match.
public sealed partial class DepthChartManager
{
    DepthChart Chart(bool isUserTeam) => isUserTeam ? userDepthChart : compDepthChart;

    public int GetStartingQB(bool isUserTeam) => Chart(isUserTeam).GetStartingQB();
    public int GetStartingWRX(bool isUserTeam) => Chart(isUserTeam).GetStartingWRX();
    public int GetStartingWRZ(bool isUserTeam) => Chart(isUserTeam).GetStartingWRZ();
    public int GetStartingWRY(bool isUserTeam) => Chart(isUserTeam).GetStartingWRY();
    public int GetStartingWRA(bool isUserTeam) => Chart(isUserTeam).GetStartingWRA();
    public int GetStartingWRB(bool isUserTeam) => Chart(isUserTeam).GetStartingWRB();
    public int GetStartingTE(bool isUserTeam) => Chart(isUserTeam).GetStartingTE();
    public int GetStartingTE2(bool isUserTeam) => Chart(isUserTeam).GetStartingTE2();
    public int GetStartingRB(bool isUserTeam) => Chart(isUserTeam).GetStartingRB();
    public int GetStartingFB(bool isUserTeam) => Chart(isUserTeam).GetStartingFB();
    public int GetStartingLT(bool isUserTeam) => Chart(isUserTeam).GetStartingLT();
    public int GetStartingLG(bool isUserTeam) => Chart(isUserTeam).GetStartingLG();
    public int GetStartingC(bool isUserTeam) => Chart(isUserTeam).GetStartingC();
    public int GetStartingRG(bool isUserTeam) => Chart(isUserTeam).GetStartingRG();
    public int GetStartingRT(bool isUserTeam) => Chart(isUserTeam).GetStartingRT();
    public int GetStartingLDE(bool isUserTeam) => Chart(isUserTeam).GetStartingLDE();
    public int GetStartingLDT(bool isUserTeam) => Chart(isUserTeam).GetStartingLDT();
    public int GetStartingRDT(bool isUserTeam) => Chart(isUserTeam).GetStartingRDT();
    public int GetStartingRDE(bool isUserTeam) => Chart(isUserTeam).GetStartingRDE();
    public int GetStartingLOLB(bool isUserTeam) => Chart(isUserTeam).GetStartingLOLB();
    public int GetStartingLILB(bool isUserTeam) => Chart(isUserTeam).GetStartingLILB();
    public int GetStartingRILB(bool isUserTeam) => Chart(isUserTeam).GetStartingRILB();
    public int GetStartingROLB(bool isUserTeam) => Chart(isUserTeam).GetStartingROLB();
    public int GetStartingLCB(bool isUserTeam) => Chart(isUserTeam).GetStartingLCB();
    public int GetStartingSS(bool isUserTeam) => Chart(isUserTeam).GetStartingSS();
    public int GetStartingFS(bool isUserTeam) => Chart(isUserTeam).GetStartingFS();
    public int GetStartingRCB(bool isUserTeam) => Chart(isUserTeam).GetStartingRCB();
    public int GetStartingNickelBack(bool isUserTeam) => Chart(isUserTeam).GetStartingNickelBack();
    public int GetStartingDimeBack(bool isUserTeam) => Chart(isUserTeam).GetStartingDimeBack();
    public int GetStartingKicker(bool isUserTeam) => Chart(isUserTeam).GetStartingKicker();
    public int GetStartingPunter(bool isUserTeam) => Chart(isUserTeam).GetStartingPunter();
    public int GetStartingKickReturner(bool isUserTeam) => Chart(isUserTeam).GetStartingKickReturner();
    public int GetStartingPuntReturner(bool isUserTeam) => Chart(isUserTeam).GetStartingPuntReturner();
}
