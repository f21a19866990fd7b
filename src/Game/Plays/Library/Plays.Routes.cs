namespace ZentrikFootball;

#pragma warning disable CS8618 // The play tables fill these when the library starts.

public sealed partial class Plays
{
    public RouteData runBlockT, runBlockG, runBlockC, runBlockTE, runBlockWR, pullBlockOut, pullBlockIn, passBlockT, passBlockG,
        passBlockC, passBlockTE, passBlockRB, isoBlockIn, isoBlockOut, diveBlockIn, diveBlockOut, rbSweepBlockIn, rbSweepBlockOut,
        rbGunPABlock, screenBlockOLIn, screenBlockOLOut, screenBlockRBIn, screenBlockRBOut, kickoffMid, kickoffLeft, kickoffIn,
        kickoffKicker, qbToss, qbPassPlay, qbKneel, qbRBDiveOut, qbRBDiveIn, qbIsoOut, qbIsoIn, qbOffTackleOut, qbOffTackleIn,
        qbFBDiveOut, qbFBDiveIn, qbCounterOut, qbCounterIn, qbEndAroundToLeft, qbEndAroundToRight, qbSlotAroundToLeft_GL,
        qbSlotAroundToRight_GL, qbSlotAroundToLeft_SB, qbSlotAroundToRight_SB, qbGunHOAcross, qbGunSlotHOIn, qbGunSlotHOOut,
        qbWRZHOInside, qbGunEndAround, qbRHBAcrossIso, qbLHBAcrossIso, qbRHBDive, qbLHBDive, qbSplitDiveOut, qbPistolOffTackleOut,
        qbPistolOffTackleIn, qbPistolPAOut, qbPistolPAIn, rbDiveIn, rbDiveOut, rbIsoIn, rbIsoOut, rbOffTackleIn, rbOffTackleOut,
        rbCounterOut, rbCounterIn, rbTossIn, rbTossOut, rbGunHOAcross, rbGunToss, rbSplitDive, rhbSplitAcrossIso,
        lhbSplitAcrossIso, fbDiveIn, fbDiveOut, fbDive_OffsetRight, fbDive_OffsetLeft, teAround, teAroundGun, slotAround,
        wrZInsideRun, out5, out10, out15, in5, in10, in15, post5, post10, post5skinny, post10skinny, post5flat, post10flat,
        corner5, corner10, corner5skinny, corner10skinny, corner5flat, corner10flat, hitch5in, hitch5out, hitch10in, hitch10out,
        hitchInFly, fly, slantIn, slantOut, slantInHitch, slantInIn, slantInFly, slantOutFly, slantInLowPost,
        slantInLowPostSkinny, slantInPostFlat, slantInPostSkinny, slantInHighPost, slantInHighPostFlat, slantInUpHitchOut,
        slantInUpCorner, slantInUpPost, upCornerFly, upOutFly, upPostHitch, upPostIn, upPostOut, post5Out, post5Corner,
        upCornerHitch, upInPost, underIn, underOut, underOutAndUp, underOutUpCorner, underInUpPost, dragIn, dragOut,
        dragInFromSlot, dragOutFromSlot, rbFlatIn, rbFlatOut, rbFlatIn_Fly, rbFlatOut_Fly, rbDiveIn_In, fbDiveIn_In, rbDiveIn_Out,
        fbDiveIn_Out, rbIsoIn_In, rbIsoIn_Out, rbIsoOut_In, rbIsoOut_Out, rbIsoIn_Fly, rbIsoOut_Fly, rbIsoIn_HitchIn,
        splitBackIso_In, splitBackIso_Out, rbOffTackleOut_In, rbOffTackleIn_In, rbGunOffTackleIn_Fly, rbGunOffTackleIn_Out,
        rbGunOffTackleIn_In, rbGunOffTackleIn_Post, rbScreenIn, rbScreenOut, teScreenRoute, wrScreenRoute;

    public RouteData manCoverage, spyQB, deepZone1of1, deepZone1of2, deepZone2of2, deepZone1of3, deepZone2of3, deepZone3of3,
        deepZone1of4, deepZone2of4, deepZone3of4, deepZone4of4, midZone1of2, midZone2of2, midZone1of3, midZone2of3, midZone3of3,
        midZone1of4, midZone2of4, midZone3of4, midZone4of4, flatZoneLeft, flatZoneRight, blitzHole9, linemanHole9, blitzHole7,
        linemanHole7, blitzHole5, linemanHole5, blitzHole3, linemanHole3, blitzHole1, linemanHole1, blitzHole0, linemanHole0,
        blitzHole2, linemanHole2, blitzHole4, linemanHole4, blitzHole6, linemanHole6, blitzHole8, linemanHole8, blitzHole10,
        linemanHole10, stuntLeftOut, stuntRightOut, stuntLeftIn, stuntRightIn, kickRetBlockerIn, kickRetBlockerOut,
        kickRetBlockerBack, upBlocker1, upBlocker2, upBlocker3, upBlocker4, kickReturn, puntReturn;
}
