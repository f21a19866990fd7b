namespace ZentrikFootball;

#pragma warning disable CS8618 // The play tables fill these when the library starts.

public sealed partial class Plays
{
    public RouteGraphicData rgd_kickoffMid, rgd_kickoffIn, rgd_kickoffLeft, rgd_runBlock, rgd_passBlockRB, rgd_passBlock,
        rgd_pullBlockIn, rgd_olScreenBlockIn, rgd_pullBlockOut, rgd_olScreenBlockOut, rgd_diveBlockIn, rgd_diveBlockOut,
        rgd_isoBlockIn, rgd_isoBlockOut, rgd_sweepBlockIn, rgd_sweepBlockOut, rgd_rbScreenBlockIn, rgd_rbScreenBlockOut,
        rgd_counterOut, rgd_counterIn, rgd_diveIn, rgd_fbDiveIn, rgd_diveOut, rgd_fbDiveOut, rgd_isoIn, rgd_isoOut,
        rgd_offTackleIn, rgd_offTackleOut, rgd_tossIn, rgd_rbFlatIn, rgd_tossOut, rgd_rbFlatOut, rgd_gunAcross, rgd_gunToss,
        rgd_splitDive, rgd_splitAcross, rgd_reverse, rgd_slotReverse, rgd_out5, rgd_out10, rgd_out15, rgd_in5, rgd_in10, rgd_in15,
        rgd_slantIn, rgd_slantOut, rgd_slantInHitch, rgd_post5, rgd_post10, rgd_corner5, rgd_corner10, rgd_post5flat,
        rgd_post10flat, rgd_corner5flat, rgd_corner10flat, rgd_post5skinny, rgd_post10skinny, rgd_corner5skinny,
        rgd_corner10skinny, rgd_fly, rgd_rbFlatOut_Fly, rgd_rbFlatIn_Fly, rgd_rbOffTackleOut_In, rgd_rbOffTackleIn_In,
        rgd_rbDiveIn_In, rgd_PAIsoIn_In, rgd_PAIsoOut_Out, rgd_rbDiveIn_Out, rgd_PAIsoIn_Out, rgd_PAIsoOut_In, rgd_fbDiveIn_In,
        rgd_fbDiveIn_Out, rgd_rbScreenIn, rgd_rbScreenOut, rgd_rbGunOffTackleIn_Post, rgd_rbGunOffTackleIn_Out,
        rgd_rbGunOffTackleIn_In, rgd_wrScreen, rgd_underIn, rgd_underOut, rgd_hitch5in, rgd_hitch10in, rgd_hitch5out,
        rgd_hitch10out, rgd_hitchInFly, rgd_upCornerFly, rgd_underOutUp, rgd_underOutUpCorner, rgd_underInUpPost,
        rgd_rbIsoIn_HitchIn, rgd_dragIn, rgd_dragOut, rgd_dragInFromSlot, rgd_dragOutFromSlot, rgd_upPostHitch, rgd_upCornerHitch,
        rgd_upPostIn, rgd_upPostOut, rgd_post5corner, rgd_post5out, rgd_upOutFly, rgd_upInPost, rgd_slantInIn, rgd_slantInFly,
        rgd_slantOutFly, rgd_slantInUpHitchOut, rgd_slantInUpCorner, rgd_slantInUpPost, rgd_slantInLowPost,
        rgd_slantInLowPostSkinny, rgd_slantInPostFlat, rgd_slantInPostSkinny, rgd_slantInHighPost, rgd_slantInHighPostFlat, empty,
        rgd_deep1of2, rgd_deep2of2, rgd_deep1of3, rgd_deep2of3, rgd_deep3of3, rgd_deep1of4, rgd_deep2of4, rgd_deep3of4,
        rgd_deep4of4, rgd_mid1of2, rgd_mid2of2, rgd_mid1of3, rgd_mid2of3, rgd_mid3of3, rgd_mid1of4, rgd_mid2of4, rgd_mid3of4,
        rgd_mid4of4, rgd_flatLeft, rgd_flatRight, rgd_deep1of1, rgd_blitz9, rgd_blitz7, rgd_blitz5, rgd_blitz3, rgd_blitz1,
        rgd_blitz0, rgd_blitz2, rgd_blitz4, rgd_blitz6, rgd_blitz8, rgd_blitz10, rgd_kickRetBlockIn, rgd_kickRetBlockOut,
        rgd_kickRetBlockBack, rgd_lineman, rgd_stuntOut, rgd_stuntIn;
}
