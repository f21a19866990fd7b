/*
 * Sorts the playbooks of both players into lists by game situation and hands these lists out. The
 * two SetPlayCategories methods read the player's current playbook, so they have to run after it
 * is chosen and again when it changes. Each builds a new PlayCategories, whose constructor passes
 * the plays one by one to the matching Categorize, and then replaces the player's old one. The
 * getters pick the player's object and return one of its lists.
 */
namespace ZentrikFootball;

// What the computer chooses from. Lists may be empty in a playbook of one's own making; the built-in ones fill them all.
public sealed partial class Plays
{
    /// <summary>
    /// Start out with empty lists, so the getters return no plays, but never null, until the
    /// categories are set.
    /// </summary>
    PlayCategories<PlayDataOff> offCategoriesP1 = new(), offCategoriesP2 = new();
    PlayCategories<PlayDataDef> defCategoriesP1 = new(), defCategoriesP2 = new();

    /// <summary>
    /// Returns the stored list and not a copy, so a caller that changes it changes the category.
    /// After the categories are set anew, a list fetched earlier is out of date.
    /// </summary>
    public List<PlayDataOff> GetPlayCategory_Goal(bool playerOne) => Offense(playerOne).Goal;

    public List<PlayDataOff> GetPlayCategory_ShortRun(bool playerOne) => Offense(playerOne).ShortRun;

    public List<PlayDataOff> GetPlayCategory_ShortPass(bool playerOne) => Offense(playerOne).ShortPass;

    public List<PlayDataOff> GetPlayCategory_MidRun(bool playerOne) => Offense(playerOne).MidRun;

    public List<PlayDataOff> GetPlayCategory_MidPass(bool playerOne) => Offense(playerOne).MidPass;

    public List<PlayDataOff> GetPlayCategory_LongPass(bool playerOne) => Offense(playerOne).Long;

    public List<PlayDataOff> GetPlayCategory_Bomb(bool playerOne) => Offense(playerOne).Bomb;

    public List<PlayDataDef> GetPlayCategory_DefensiveGoal(bool playerOne) => Defense(playerOne).Goal;

    public List<PlayDataDef> GetPlayCategory_DefensiveShortRun(bool playerOne) => Defense(playerOne).ShortRun;

    public List<PlayDataDef> GetPlayCategory_DefensiveShortPass(bool playerOne) => Defense(playerOne).ShortPass;

    public List<PlayDataDef> GetPlayCategory_DefensiveMidRun(bool playerOne) => Defense(playerOne).MidRun;

    public List<PlayDataDef> GetPlayCategory_DefensiveMidPass(bool playerOne) => Defense(playerOne).MidPass;

    public List<PlayDataDef> GetPlayCategory_DefensiveLongPass(bool playerOne) => Defense(playerOne).Long;

    /// <summary>
    /// The prevent plays are kept in the list called Bomb.
    /// </summary>
    public List<PlayDataDef> GetPlayCategory_DefensivePrevent(bool playerOne) => Defense(playerOne).Bomb;

    PlayCategories<PlayDataOff> Offense(bool playerOne) => playerOne ? offCategoriesP1 : offCategoriesP2;

    PlayCategories<PlayDataDef> Defense(bool playerOne) => playerOne ? defCategoriesP1 : defCategoriesP2;

    /// <summary>
    /// Sorting into a new object keeps plays of the previous playbook from staying behind in the
    /// lists.
    /// </summary>
    public void SetPlayCategories_Offense(bool isPlayerOne)
    {
        var categories = new PlayCategories<PlayDataOff>(isPlayerOne ? offPlaybookP1 : offPlaybookP2, Categorize, "Bomb", isPlayerOne);
        if (isPlayerOne)
            offCategoriesP1 = categories;
        else
            offCategoriesP2 = categories;
    }

    public void SetPlayCategories_Defense(bool isPlayerOne)
    {
        var categories = new PlayCategories<PlayDataDef>(isPlayerOne ? defPlaybookP1 : defPlaybookP2, Categorize, "Prevent", isPlayerOne);
        if (isPlayerOne)
            defCategoriesP1 = categories;
        else
            defCategoriesP2 = categories;
    }

    /// <summary>
    /// A play lands in at most one list by its concept, and in Goal besides if the layout is heavy
    /// enough. With two tight ends and two backs, an Inside_Run goes into both Goal and ShortRun.
    /// </summary>
    static void Categorize(PlayCategories<PlayDataOff> categories, FormationPositions layout, PlayDataOff play)
    {
        var receivers = layout.GetReceiversInFormation();
        var tightEnds = layout.GetTEsInFormation();
        var backs = layout.GetBacksInFormation();
        // Needs exactly two backs, whereas the goal test below takes two or more.
        var isClose = tightEnds >= 1 && backs == 2;
        if (tightEnds >= 2 && backs >= 2)
            categories.Goal.Add(play);
        // The first arm that fits wins, so order matters for Deep_Pass: with four receivers it is
        // Long, with five it falls through to Bomb. An Inside_Run without a tight end, or a
        // Short_Pass from a layout that is not close, gets no list here.
        var category = play.playConcept switch
        {
            PlayConcept.Inside_Run when tightEnds >= 1 && backs >= 1 => categories.ShortRun,
            PlayConcept.Outside_Run => categories.MidRun,
            PlayConcept.Short_Pass when isClose => categories.ShortPass,
            PlayConcept.Play_Action => isClose ? categories.ShortPass : categories.MidPass,
            PlayConcept.Mid_Pass => categories.MidPass,
            PlayConcept.Deep_Pass when receivers <= 4 => categories.Long,
            PlayConcept.Deep_Pass or PlayConcept.Hail_Mary => categories.Bomb,
            _ => null,
        };
        category?.Add(play);
    }

    /// <summary>
    /// The tests are independent, so one play can enter several lists. Man_Coverage with four
    /// linemen, three linebackers and four backs goes into ShortPass and MidPass; Man_Blitz with
    /// four linemen and four linebackers goes into ShortRun and MidRun.
    /// </summary>
    static void Categorize(PlayCategories<PlayDataDef> categories, FormationPositions layout, PlayDataDef play)
    {
        var linemen = layout.GetDefensiveLinemenInFormation();
        var linebackers = layout.GetLinebackersInFormation();
        var backs = layout.GetDefensiveBacksInFormation();
        var isBlitz = play.playConcept == PlayConcept.Man_Blitz;
        var isUnderneath = play.playConcept is PlayConcept.Man_Coverage or PlayConcept.Cover_Two or PlayConcept.Zone_Blitz;
        var isDeep = play.playConcept is PlayConcept.Cover_Three or PlayConcept.Cover_Four;
        if (linemen == 6)
            categories.Goal.Add(play);
        if (isBlitz && (linemen >= 4 || linebackers >= 4))
            categories.ShortRun.Add(play);
        if (isBlitz && linebackers == 4)
            categories.MidRun.Add(play);
        if (isUnderneath && (linemen >= 3 || linebackers >= 3))
            categories.ShortPass.Add(play);
        if (isUnderneath && backs == 4)
            categories.MidPass.Add(play);
        // The number of backs must match exactly: a deep zone with five is Long, with six Bomb,
        // and with four it enters neither.
        if (isDeep && backs == 5)
            categories.Long.Add(play);
        if (isDeep && backs == 6)
            categories.Bomb.Add(play);
    }
}
