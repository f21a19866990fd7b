namespace ZentrikFootball;

public sealed class PlayDataOff : PlayData
{
    const float RoomForAFullDrop = 2 * Field.Yard;

    readonly DropbackType dropbackType;

    /// <param name="rHoleOffsetOrPATarget">On play action the place of the back who fakes, on other plays the lane of the run.</param>
    public PlayDataOff(FormationPositions f, PlayType pType, PlayTypeSpecific pTypeSpecific, DropbackType dType, HandoffType hType,
        int trgtPlayerIndex, string playN, PlayConcept concept, int rHoleOffsetOrPATarget, params RouteData[] routes)
        : base(f, playN, concept, routes)
    {
        playType = pType;
        playTypeSpecific = pTypeSpecific;
        dropbackType = dType;
        handoffType = hType;
        targetPlayerIndex = trgtPlayerIndex;
        if (pTypeSpecific == PlayTypeSpecific.PlayAction)
            playActionTargetIndex = rHoleOffsetOrPATarget;
        else
            runnerHoleOffset = rHoleOffsetOrPATarget;
    }

    public PlayType playType { get; }
    public PlayTypeSpecific playTypeSpecific { get; }
    public HandoffType handoffType { get; }

    /// <summary>Place of the runner or of the first receiver.</summary>
    public int targetPlayerIndex { get; }
    public int runnerHoleOffset { get; }
    public int playActionTargetIndex { get; }

    public PlayType GetPlayType() => playType;

    public PlayTypeSpecific GetPlayTypeSpecific() => playTypeSpecific;

    public HandoffType GetHandoffType() => handoffType;

    public int GetPlayActionTargetIndex() => playActionTargetIndex;

    public int GetRunnerHoleOffset() => runnerHoleOffset;

    public int GetPlayTarget() => targetPlayerIndex;

    public int GetPrimaryReceiver() => targetPlayerIndex;

    public int GetHandoffTarget() => playTypeSpecific == PlayTypeSpecific.PlayAction ? playActionTargetIndex : targetPlayerIndex;

    /// <summary>
    /// The drop for the coming snap: short when a full one would end in the own end zone. Kneel and spike stay, since only their
    /// own movements end those plays.
    /// </summary>
    public DropbackType GetDropbackType() =>
        dropbackType is DropbackType.Kneel or DropbackType.Spike || RoomBehindTheLine >= RoomForAFullDrop
            ? dropbackType
            : DropbackType.ThreeStep;

    static float RoomBehindTheLine =>
        FieldObjectsManager.instance.FindDifference(MatchManager.instance.savedLineOfScrim, FieldObjectsManager.DEFENSIVE_GOAL_LINE);
}
