using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Passes and runs while the play is live.
public sealed partial class AnnouncerAudio
{
    /// <summary>Distances from the middle of the field that part center, left or right, and sideline.</summary>
    const float CenterWidth = 4.5f, SidelineFrom = 9;

    const float MarkerDepth = 4;
    const int DeepThrowYards = 26, DeepLocationYards = 20, ShortLocationYards = 2;

    const string InsideRunSet = "QB_HANDOFF_INSIDE";

    /// <summary>The sets for one depth of pass, by where it comes down across the field.</summary>
    sealed record Lanes(string Sideline, string Left, string Center, string Right);

    static readonly Lanes
        anyDepth = new(
            "THROW_LOCATION_SIDELINE_GENERIC", "THROW_LOCATION_LEFT_GENERIC",
            "THROW_LOCATION_CENTER_GENERIC", "THROW_LOCATION_RIGHT_GENERIC"),
        deep = new("THROW_LOCATION_DEEP_SIDELINE", "THROW_LOCATION_DEEP_LEFT", "THROW_LOCATION_DEEP_CENTER", "THROW_LOCATION_DEEP_RIGHT"),
        shallow = new(
            "THROW_LOCATION_SHORT_SIDELINE", "THROW_LOCATION_SHORT_LEFT_FLAT",
            "THROW_LOCATION_SHORT_CENTER", "THROW_LOCATION_SHORT_RIGHT_FLAT");

    static Vector3 PassTarget => Players.passDestination;
    static bool IsThrowToEndzone => PassTarget.Z > FieldObjectsManager.OFFENSIVE_GOAL_LINE;

    static bool IsThrowToFirstDownMarker => !Gridiron.GoalToGo() && PassTarget.Z - Match.firstDown is > 0 and < MarkerDepth;

    public void PlayQBDroppingBack()
    {
        if (!Chance(30))
            SayWhenIdle("QB_DROPPING_BACK");
    }

    public void PlayQBInPocket()
    {
        if (Chance(70))
            SayWhenIdle("QB_IN_POCKET_AFTER");
    }

    public void PlayQBScrambling() => Say("QB_SCRAMBLING");

    public void PlayPlayAction() => Say("PLAY_ACTION_PASS");

    public void PlayBlitz()
    {
        if (!IsBusy && !Chance(50))
            Say("BLITZ");
    }

    public void PlayBrokenTackle()
    {
        if (Chance(60))
            SayWhenIdle("TACKLE_BROKEN");
    }

    public void PlayFumble() => Interrupt("FUMBLE");

    public void PlayInterception(PlayerAI defender) => Interrupt("INTERCEPTION", new(defender));

    public void PlayCommentOnPass()
    {
        if (Chance(20) || IsBusy)
            return;
        var depth = YardsFromScrimmage(PassTarget.Z);
        var isSpecific = Chance(75);
        if (Gridiron.IsObjectOutOfBounds(PassTarget)) // thrown away
        {
            Say("THROW_TYPE_GENERIC");
            return;
        }
        if (isSpecific && depth < 0)
        {
            Say("THROW_TYPE_SCREEN_PASS");
            PlayThrowLocation_Generic();
            return;
        }
        if (isSpecific && depth >= DeepThrowYards)
            Say("THROW_TYPE_DEEP_PASS");
        else
            Say(isSpecific && Players.bulletPass ? "THROW_TYPE_BULLET_PASS" : "THROW_TYPE_GENERIC");
        if (Chance(60))
            PlayThrowLocation(depth);
    }

    public void PlayThrowType_Lob() => Say("THROW_TYPE_LOB_PASS");

    public void PlayThrowLocation_Generic() => PlayLane(anyDepth);

    public void PlayThrowLocation_Endzone()
    {
        if (!Chance(75))
            Say("THROW_LOCATION_END_ZONE_GENERIC");
        else if (MathF.Abs(PassTarget.X) <= CenterWidth)
            Say("THROW_LOCATION_END_ZONE_CENTER");
        else
            Say(PassTarget.X < 0 ? "THROW_LOCATION-END_ZONE_LEFT" : "THROW_LOCATION_END_ZONE_RIGHT");
    }

    public void PlayThrowLocation_Deep() => PlayLaneOr(deep, "THROW_LOCATION_DEEP_GENERIC");

    public void PlayThrowLocation_Deep_Endzone() => Say("THROW_LOCATION_DEEP_END_ZONE");

    public void PlayThrowLocation_Short() => PlayLaneOr(shallow, "THROW_LOCATION_SHORT_GENERIC");

    public void PlayCompletedPass()
    {
        if (playedCommentOnPass)
            return;
        playedCommentOnPass = true;
        var isInEndzone = CarrierDepth >= FieldObjectsManager.OFFENSIVE_GOAL_LINE; // the touchdown call would cut the line off
        if (!isInEndzone && !Chance(15))
            SayWhenIdle("COMPLETED_PASS_GENERIC", new(BallHolder));
    }

    public void PlayHandoff(bool toss)
    {
        if (Chance(25))
            return;
        var roll = Roll();
        var isBack = commentary.IsRunnerABack();
        var set = toss
            ? isBack && roll >= 30 ? ChooseTossSet(roll) : "QB_TOSS_GENERIC"
            : isBack && roll >= 25 ? ChooseHandoffSet(roll) : "QB_HANDOFF_GENERIC";
        Say(set, new(Play.handOffTarget));
        if (set == InsideRunSet) // settled now, so that the analyst agrees when the run bounces outside
            commentary.SetRunType();
    }

    string ChooseTossSet(int roll) => roll switch
    {
        >= 65 when commentary.IsHandoffToWeakSide() => "QB_TOSS_WEAK_SIDE",
        >= 65 when commentary.IsHandoffToStrongSide() => "QB_TOSS_STRONG_SIDE",
        _ => commentary.IsHandoffToLeftSide() ? "QB_TOSS_LEFT" : "QB_TOSS_RIGHT",
    };

    string ChooseHandoffSet(int roll) => roll switch
    {
        >= 75 => commentary.IsHandoffInside() ? InsideRunSet : "QB_HANDOFF_OUTSIDE",
        >= 50 when commentary.IsHandoffToWeakSide() => "QB_HANDOFF_WEAK_SIDE",
        >= 50 when commentary.IsHandoffToStrongSide() => "QB_HANDOFF_STRONG_SIDE",
        _ => commentary.IsHandoffToLeftSide() ? "QB_HANDOFF_LEFT" : "QB_HANDOFF_RIGHT",
    };

    /// <summary>Several descriptions can fit one pass; a draw decides whether end zone, depth or the marker has priority.</summary>
    void PlayThrowLocation(int depth)
    {
        var isDescribed = commentary.Random.Int(0, 3) switch
        {
            0 => TryEndzone() || TryMarker() || TryDepth(depth),
            1 => TryDepth(depth) || TryEndzone() || TryMarker(),
            _ => TryMarker() || !Chance(50) && (TryEndzone() || TryDepth(depth)),
        };
        if (!isDescribed)
            PlayThrowLocation_Generic();
    }

    bool TryEndzone()
    {
        if (IsThrowToEndzone)
            PlayThrowLocation_Endzone();
        return IsThrowToEndzone;
    }

    bool TryMarker()
    {
        if (IsThrowToFirstDownMarker)
            Say("THROW_LOCATION_FIRST_DOWN");
        return IsThrowToFirstDownMarker;
    }

    bool TryDepth(int depth)
    {
        if (depth >= DeepLocationYards)
            PlayThrowLocation_Deep();
        else if (depth <= ShortLocationYards)
            PlayThrowLocation_Short();
        else
            return false;
        return true;
    }

    void PlayLaneOr(Lanes lanes, string genericSet)
    {
        if (Chance(75))
            PlayLane(lanes);
        else
            Say(genericSet);
    }

    void PlayLane(Lanes lanes) => Say(PassTarget.X switch
    {
        <= -SidelineFrom or >= SidelineFrom => lanes.Sideline,
        < -CenterWidth => lanes.Left,
        <= CenterWidth => lanes.Center,
        _ => lanes.Right,
    });
}
