namespace ZentrikFootball;

/// <summary>
/// Where the 11 players of a formation line up. Places count in half units from the ball: x to the right as the offense looks, z
/// towards the defense.
/// </summary>
public class FormationPositions(string personnel, BaseFormation baseFormation, SubFormation subFormation, int defensiveFormationVariation,
    short[] xLocations, short[] zLocations, short[] stances, Position[] positions)
{
    /// <summary>How deep the quarterback stands when he has to be thrown the ball.</summary>
    const int PistolDepth = -3;

    // The depth charts' own arrays: a substitution shows here at once.
    short[] userPlayers = [];
    short[] compPlayers = [];
    short[]? motionPositions;

    public short[] GetXLocations() => xLocations;

    public short[] GetZLocations() => zLocations;

    /// <summary>Values of <see cref="StanceAnimation"/>.</summary>
    public short[] GetStances() => stances;

    public short[]? GetMotionPositions() => motionPositions;

    public Position[] GetPositions() => positions;

    public Position GetPositions(int index) => positions[index];

    public BaseFormation GetBaseFormation() => baseFormation;

    public SubFormation GetSubFormation() => subFormation;

    public string GetPersonnel() => personnel;

    /// <summary>Which of its shifted line-ups the defense takes against this formation; 0 is its plain one.</summary>
    public int GetDefensiveFormationVariation() => defensiveFormationVariation;

    public short[] GetUserPlayers() => userPlayers;

    public short[] GetCompPlayers() => compPlayers;

    public short[] GetPlayers(bool isPlayerOne) => isPlayerOne ? userPlayers : compPlayers;

    public void SetUserPlayers(short[] p) => userPlayers = p;

    public void SetCompPlayers(short[] p) => compPlayers = p;

    public void SetMotionPositions(short[] s) => motionPositions = s;

    public string GetBaseFormationString() => Common.EnumToString(baseFormation.ToString());

    public string GetSubFormationString() => subFormation == SubFormation.None ? "" : Common.EnumToString(subFormation.ToString());

    public int GetReceiversInFormation() => positions.Count(static position => position is Position.WR or Position.SLT);

    public int GetTEsInFormation() => positions.Count(static position => position == Position.TE);

    public int GetBacksInFormation() => positions.Count(static position => position is Position.RB or Position.FB);

    public int GetDefensiveLinemenInFormation() =>
        positions.Count(static position => position is Position.DL or Position.DT or Position.NT or Position.DE);

    public int GetLinebackersInFormation() => positions.Count(static position => position is Position.OLB or Position.ILB or Position.MLB);

    public int GetDefensiveBacksInFormation() =>
        positions.Count(static position => position is Position.CB or Position.FS or Position.SS or Position.DB);

    public bool IsQBUnderCenter() => zLocations[Slot.Quarterback] > PistolDepth;

    public bool IsTELeft() => HasTightEnd(-1);

    public bool IsTERight() => HasTightEnd(1);

    bool HasTightEnd(int side)
    {
        for (var place = 0; place < positions.Length; place++)
            if (positions[place] == Position.TE && xLocations[place] * side > 0)
                return true;
        return false;
    }
}
