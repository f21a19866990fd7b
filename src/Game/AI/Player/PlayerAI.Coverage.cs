using System;

namespace ZentrikFootball;

// A defender's set-up, and man and zone coverage.
public sealed partial class PlayerAI
{
    /// <summary>The home spot of a deep zone lies at least this far behind the line of scrimmage.</summary>
    const float DeepZoneDepth = 5;

    public bool HasDeepZone => defType == DefenseType.ZoneCoverage && homePos.Z - match.ballOn >= DeepZoneDepth;

    const float BlitzSpeedMod = -.2f;

    /// <summary>How often the current play has lately beaten his team through this man.</summary>
    int TimesBeatenBy(PlayerAI carrier) => players.Memory.CountGains(play.savedOffPlay, carrier);

    /// <summary>Where a pass will come down that he knows, to his man or into his zone.</summary>
    Vector3? FindKnownPass()
    {
        if (!players.throwStarted)
            return FindExpectedPass();
        if (players.FindIntendedReceiver() is not { } receiver || TimesBeatenBy(receiver) == 0)
            return null;
        var landing = InsideField(players.GetPassLocation(receiver.trans));
        return coverageOn == receiver || defType == DefenseType.ZoneCoverage && zone.Contains(landing) ? landing : null;
    }

    /// <summary>
    /// Where the pass to his man would come down after the last cut, if that has beaten the defense more than once. On a deep pass it would
    /// be too late to wait for the passer's arm, however well he knew it.
    /// </summary>
    Vector3? FindExpectedPass()
    {
        if (Carrier is not { IsQB: true } passer || coverageOn is not { } receiver || TimesBeatenBy(receiver) <= 1)
            return null;
        if (receiver.FindLastLeg() is not var (start, direction))
            return null;
        var landing = InsideField(PassLead.Find(passer.Location, start, direction, players.bulletPass));
        return defType == DefenseType.ZoneCoverage && !zone.Contains(landing) ? null : landing;
    }

    public void SetupDefPlay(short[] route, int flip, int index, Position formPosition)
    {
        SetUp(flip, index, formPosition, isOffense: false);
        SetDisableRotation(false);
        hasReactedToPass = false;
        hasDeflectedPass = false;
        hasAttemptedCatch = false;
        anim.SetBool(Parameter.LeftSideOfBall, Location.X <= match.ballOnHash);
        anim.SetBool(Parameter.ControlledByUser, false);
        speedMod = 0;
        path = route;
        blockType = BlockType.None;
        reactionTimer = 0;
        defType = (DefenseType)route[0];
        if (defType == DefenseType.SpyCoverage)
            SetManDefense(Slot.Quarterback);
        else if (defType == DefenseType.ZoneCoverage)
            SetZoneDefense(route);
        else if (defType == DefenseType.Blitz)
            SetBlitzDefense(route);
        else if (defType == DefenseType.PuntKickReceive)
            target = Location;
    }

    public void SetManDefense(int coverThisReceiver)
    {
        defType = DefenseType.ManCoverage;
        speedMod = 0;
        coverageOn = Opponents[coverThisReceiver];
        coverageOn.coveringPlayerScript = this;
        target = coverageOn.Location + new Vector3(0, 0, 2);
    }

    public void SetZoneDefense(short[] route)
    {
        defType = DefenseType.ZoneCoverage;
        speedMod = 0;
        coverageOn = null;
        zone = Zone.Read(route);
        anim.SetInteger(Parameter.DefenseType, (int)defType);
        target = homePos;
    }

    public void SetBlitzDefense(short[] route)
    {
        coverageOn = null;
        defType = DefenseType.Blitz;
        speedMod = BlitzSpeedMod;
        anim.SetInteger(Parameter.DefenseType, (int)defType);
        blitzGap = new(route[1] * Field.HalfUnit * flipVal + match.ballOnHash, 0, route[2] * Field.HalfUnit + match.ballOn);
        target = blitzGap;
    }

    /// <summary>Before the snap, when his user lets go of him.</summary>
    public void ReturnToAssignment()
    {
        if (defType == DefenseType.Blitz)
            target = blitzGap;
    }

    void RunManDefense()
    {
        if (coverageOn is not { } receiver)
            return;
        if (DistanceTo(receiver) <= radiusOfSatisfaction)
            target = receiver.Location + receiver.trans.Forward;
        else if (receiver.Location.Z < match.ballOn)
            MirrorInBackfield(receiver);
        else
            StayOnTopOf(receiver);
    }

    void MirrorInBackfield(PlayerAI receiver)
    {
        target = new(receiver.Location.X + 4 * receiver.trans.Forward.X, 0, MathF.Min(Location.Z, match.ballOn + 2));
        if (DistanceTo(target) > radiusOfSatisfaction)
            return;
        target = Location;
        Face(receiver.Location);
    }

    /// <summary>A cushion that shrinks as the play goes on and is larger against a faster player, shaded to the inside.</summary>
    void StayOnTopOf(PlayerAI receiver)
    {
        if (PlayCaller.IsAtGoalLine)
        {
            CutOff(receiver);
            return;
        }
        const int ClosingTicks = 150;
        const float TicksPerUnit = 35, LateLead = .5f, BaseCushion = 3, YardsPerSpeedGap = 10, InsideShade = .5f;
        var lead = match.playTimer >= ClosingTicks ? LateLead : (ClosingTicks - match.playTimer) / TicksPerUnit;
        var cushion = BaseCushion + MathF.Max(receiver.speed - speed, 0) * YardsPerSpeedGap * FieldObjectsManager.ONE_YARD_LENGTH;
        var point = receiver.Location + receiver.trans.Forward + new Vector3(0, 0, lead + cushion);
        point.X += point.X > 0 ? -InsideShade : InsideShade;
        target = Zone.NoDeeper(point);
    }

    /// <summary>
    /// At the goal line nobody has room to get past him, so he runs to where the receiver is going. If he kept behind him and to the
    /// inside, nearly every pass to the sideline would score.
    /// </summary>
    void CutOff(PlayerAI receiver)
    {
        const float Lead = 3;
        target = Zone.NoDeeper(receiver.Location + receiver.trans.Forward * Lead);
    }

    void RunZoneDefense()
    {
        var slot = HasDeepZone ? FindDeepThreat() : FindReceiverInZone();
        coverageOn = slot < 0 ? null : Opponents[slot];
        if (coverageOn)
        {
            ShadeReceiver(coverageOn);
        }
        else if (DistanceTo(homePos) <= radiusOfSatisfaction && Carrier is { } carrier)
        {
            TurnTowards(carrier.Location - Location, turnSpeed * clock.Delta);
            Arrive();
            trans.Position = homePos;
        }
        else
        {
            target = homePos;
            reachedGoal = false;
        }
    }

    /// <summary>
    /// He stays beside him, towards the middle. In a deep zone he keeps over the top, or the receiver would run past him.
    /// </summary>
    void ShadeReceiver(PlayerAI receiver)
    {
        if (PlayCaller.IsAtGoalLine)
        {
            CutOff(receiver);
            return;
        }
        const float DeepCushion = 3;
        var point = receiver.Location + receiver.trans.Forward + new Vector3(homePos.X > 0 ? -1 : 1, 0, 0);
        if (HasDeepZone)
            point = Zone.NoDeeper(point with { Z = MathF.Max(point.Z + DeepCushion, homePos.Z) });
        target = point;
    }

    /// <summary>
    /// The slot of the nearest receiver in his zone, or -1. A defensive back never leaves a deeper player for a nearer one.
    /// </summary>
    public int FindReceiverInZone()
    {
        PlayerAI? chosen = null;
        for (var slot = Slot.FirstEligible; slot < Slot.Count; slot++)
        {
            var receiver = Opponents[slot];
            var at = receiver.Location;
            if (!zone.Contains(at) || IsLeftToTeammate(receiver))
                continue;
            if (!chosen || DistanceTo(at) < DistanceTo(chosen) && (playerPosition != Position.DB || at.Z > chosen.Location.Z))
                chosen = receiver;
        }
        return chosen ? chosen.indexInFormation : -1;
    }

    /// <summary>
    /// Zones overlap. Two who covered the same receiver would run on one spot, and leave another free. Where a person steers his man,
    /// nobody knows.
    /// </summary>
    bool IsLeftToTeammate(PlayerAI receiver)
    {
        var distance = DistanceTo(receiver);
        return Teammates.Exists(teammate => teammate != this && teammate.coverageOn == receiver && !teammate.IsUserControlled
            && teammate.defType == DefenseType.ZoneCoverage && !teammate.HasDeepZone && teammate.DistanceTo(receiver) < distance);
    }

    /// <summary>
    /// The slot of the receiver who will soon be the deepest in his zone, or -1. If he stayed with one who stops or turns back, another
    /// would run past him.
    /// </summary>
    int FindDeepThreat()
    {
        const float Lead = 3;
        var (threat, depth) = (-1, 0f);
        for (var slot = Slot.FirstEligible; slot < Slot.Count; slot++)
        {
            var receiver = Opponents[slot];
            var nextDepth = receiver.Location.Z + Lead * receiver.trans.Forward.Z;
            if (zone.Contains(receiver.Location) && (threat < 0 || nextDepth > depth))
                (threat, depth) = (slot, nextDepth);
        }
        return threat;
    }
}
