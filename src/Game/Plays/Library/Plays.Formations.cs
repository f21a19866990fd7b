/*
 * Declares the layouts, sets, plays, playbooks and lanes that PlayTables fills by reflection. The
 * field names are the keys that the table rows use, both to say where a value goes and to refer to
 * it later. Renaming a field therefore means changing the rows that name it, and making it
 * private, static or a property hides it from the loader. Until the load has run, the objects are
 * null and the lanes 0.
 */
namespace ZentrikFootball;

#pragma warning disable CS8618 // The play tables fill these when the library starts.

public sealed partial class Plays
{
    /// <summary>
    /// Where the players line up. Sets refer to these by name, and the depth chart is paired with
    /// the layout, so sets built on the same one share that pairing.
    /// </summary>
    public FormationPositions goalline_Heavy, iForm_Normal, iForm_Tight, iForm_SlotFlex, iForm_TwinTE, iForm_Twins, iForm_YTrips,
        strongI_Close, strongI_Normal, strongI_Tight, strongI_TwinTE, strongI_Twins, strongI_TwinsFlex, weakI_CloseTwins,
        weakI_TwinsFlex, weakI_Normal, weakI_TwinTE, weakI_Twins, splitBack_Normal, singleBack_Big, singleBack_BigTwins,
        singleBack_Bunch, singleBack_Slot, singleBack_Spread, singleBack_TreyOpen, singleBack_Trio, singleBack_Trio4WR,
        empty_TreyOpen, empty_FlexTrips, pistol_Ace, pistol_Bunch, pistol_Slot, pistol_SpreadFlex, pistol_TreyOpen, pistol_Trio,
        pistol_YTrips, shotgun_Normal, shotgun_NormalYFlex, shotgun_QuadsTrio, shotgun_SlotOffset, shotgun_SplitOffset,
        shotgun_Spread, shotgun_Tight, shotgun_Trey, shotgun_Trips, shotgun_Spread5WR, shotgun_Bunch5WR, hailMary_Normal,
        fieldGoalForm, puntForm, kickoffForm, onsideKickForm;

    /// <summary>
    /// The derived type matters: the loader makes a defensive play when a special teams row names
    /// one of these, and an offensive play otherwise.
    /// </summary>
    public FormationPositionsDef sixTwoForm, fiveThreeForm, fourFourForm, fourThreeForm, threeFourForm, nickleForm, dimeForm,
        fgBlockForm, puntRetForm, kickRetForm, kickRetOnsideForm;

    /// <summary>
    /// Created empty from the play-sets table; the play tables then add to them in index order.
    /// </summary>
    public FormationData goallinePlays_Heavy, iFormPlays_Normal, iFormPlays_Tight, iFormPlays_SlotFlex, iFormPlays_TwinTE,
        iFormPlays_Twins, iFormPlays_YTrips, strongIPlays_Close, strongIPlays_Normal, strongIPlays_Tight, strongIPlays_TwinTE,
        strongIPlays_Twins, strongIPlays_TwinsFlex, weakIPlays_CloseTwins, weakIPlays_Normal, weakIPlays_Twins,
        weakIPlays_TwinsFlex, weakIPlays_TwinTE, splitBackPlays_Normal, singleBackPlays_Big, singleBackPlays_BigTwins,
        singleBackPlays_Bunch, singleBackPlays_Slot, singleBackPlays_Spread, singleBackPlays_TreyOpen, singleBackPlays_Trio,
        singleBackPlays_Trio4WR, emptyPlays_TreyOpen, emptyPlays_FlexTrips, pistolPlays_Ace, pistolPlays_Bunch, pistolPlays_Slot,
        pistolPlays_SpreadFlex, pistolPlays_TreyOpen, pistolPlays_Trio, pistolPlays_YTrips, shotgunPlays_Normal,
        shotgunPlays_NormalYFlex, shotgunPlays_QuadsTrio, shotgunPlays_SlotOffset, shotgunPlays_SplitOffset, shotgunPlays_Spread,
        shotgunPlays_Tight, shotgunPlays_Trey, shotgunPlays_Trips, shotgunPlays_Spread5WR, shotgunPlays_Bunch5WR,
        hailMaryPlays_Normal, specialOffPlays, kickoffPlays, clockManagementPlays, sixTwoPlays, fiveThreePlays, fourFourPlays,
        fourThreePlays, threeFourPlays, nickelPlays, dimePlays, specialDefPlays, kickReturnPlays;

    // These are recognised by reference.
    public PlayDataOff spc_fieldGoal, spc_puntProtect, spc_puntRight, spc_puntLeft, spc_kickoffMid, spc_kickoffRight,
        spc_kickoffLeft, spc_onsideKick;

    /// <summary>
    /// Filled from special teams rows that have a "field". The layout in the row must be a
    /// defensive one, or the play made from it does not fit these fields and the load stops.
    /// </summary>
    public PlayDataDef dspc_fgBlock, dspc_puntBlock, dspc_puntReturnLeft, dspc_puntReturnRight, dspc_kickRetLeft, dspc_kickRetMid,
        dspc_kickRetRight, dspc_kickRetPinch, dspc_kickRetOnside;

    /// <summary>
    /// Lists of the sets above, not copies of them. PlayValidation goes through
    /// playbook_AllOffPlays and casts its plays to PlayDataOff, so that one must hold offensive
    /// sets only.
    /// </summary>
    public List<FormationData> playbook_AirRaid, playbook_PowerRun, playbook_WestCoast, playbook_Pistol, playbook_Singleback,
        playbook_AllOffPlays, playbook_FourThree, playbook_ThreeFour, playbook_AllDefPlays;

    // Lanes that runs and screens aim for, in half units from the ball.
    public int runPos_actualPosition, runPos_sweepRight, runPos_sweepLeft, runPos_offTackleRight, runPos_offTackleLeft,
        runPos_reverseToLeft, runPos_reverseToRight, runPos_screenRight, runPos_screenLeft;
}
