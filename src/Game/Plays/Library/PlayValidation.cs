/*
 * Walks through the sets of playbook_AllOffPlays and checks that the fields of each run or pass
 * agree with one another. Run puts the current set and play into two fields, which the test
 * methods and the Require helpers read instead of taking parameters. Most rules have the form "if
 * the player has one of these routes, then this value must follow", and pass when the route is not
 * concerned. A broken rule is logged and testing goes on, so one play can produce several
 * messages. The library must be loaded before the constructor runs, since that copies its routes.
 */
namespace ZentrikFootball;

/// <summary>
/// Tests the offensive plays against the rules that their fields follow and logs what does not fit. For whoever changes the
/// tables; some built-in plays break a rule on purpose.
/// </summary>
sealed class PlayValidation
{
    readonly Plays library;
    /// <summary>
    /// Routes that share a rule. They are matched against the library's route objects, so a job
    /// written in brackets for one play belongs to no group.
    /// </summary>
    readonly RouteData[] dives, counters, offTackles, reverses, screens;
    /// <summary>
    /// For a quarterback's route, the runner's routes that may go with it. A quarterback's route
    /// without an entry is not checked.
    /// </summary>
    readonly Dictionary<RouteData, RouteData[]> runnersByQuarterback;

    /// <summary>
    /// Set by Run as it goes; the test methods and helpers may be called only while both are
    /// filled.
    /// </summary>
    FormationData set = null!;
    PlayDataOff play = null!;

    public PlayValidation(Plays library)
    {
        this.library = library;
        dives = [library.rbDiveIn, library.rbDiveOut, library.fbDiveIn, library.fbDiveOut, library.fbDive_OffsetLeft,
            library.fbDive_OffsetRight,
            library.rbIsoIn, library.rbIsoOut];
        counters = [library.rbCounterIn, library.rbCounterOut];
        offTackles = [library.rbOffTackleIn, library.rbOffTackleOut];
        reverses = [library.slotAround, library.teAround, library.teAroundGun];
        screens = [library.teScreenRoute, library.wrScreenRoute, library.rbScreenIn, library.rbScreenOut];
        // The routes serve as keys here, so one that is still null would throw.
        runnersByQuarterback = new()
        {
            [library.qbFBDiveIn] = [library.fbDiveIn, library.fbDive_OffsetRight, library.fbDive_OffsetLeft],
            [library.qbFBDiveOut] = [library.fbDiveOut],
            [library.qbRBDiveIn] = [library.rbDiveIn],
            [library.qbRBDiveOut] = [library.rbDiveOut],
            [library.qbIsoIn] = [library.rbIsoIn],
            [library.qbIsoOut] = [library.rbIsoOut],
            [library.qbOffTackleIn] = [library.rbOffTackleIn],
            [library.qbOffTackleOut] = [library.rbOffTackleOut],
        };
    }

    /// <summary>
    /// Plays that are neither run nor pass skip the rules, but their names still count in the
    /// search for duplicates.
    /// </summary>
    public void Run()
    {
        Log.Info("Running Offensive Play Vadiation---------------------------------");
        foreach (var tested in library.playbook_AllOffPlays)
        {
            set = tested;
            foreach (var candidate in set.GetPlays())
            {
                // Throws if the playbook contains a defensive play.
                play = (PlayDataOff)candidate;
                if (play.playType == PlayType.Run)
                    TestRun();
                else if (play.playType == PlayType.Pass)
                    TestPass();
            }
            ReportDuplicateNames();
        }
        Log.Info("Finished Running Offensive Play Vadiation---------------------------------");
    }

    void TestRun()
    {
        // The route of the player who gets the ball, which most of the rules below start from.
        var runner = play.GetRouteData(play.GetHandoffTarget());
        Require(play.playTypeSpecific is not (PlayTypeSpecific.PlayAction or PlayTypeSpecific.NormalPass),
            "PLAY TYPE / PLAY TYPE SPECIFIC MISMATCH");
        Require(play.GetDropbackType() == DropbackType.None, "RUN PLAYS SHOULD HAVE DROPBACKTYPE.NONE");
        Require(play.handoffType != HandoffType.None, "NO HANDOFF TYPE SET FOR THIS RUN PLAY");
        // Everything but the four tosses goes to the handoff rules, HandoffType.None included. A
        // run without a handoff type can thus log further messages besides the one above.
        if (play.handoffType is HandoffType.UnderCenterTossRight or HandoffType.UnderCenterTossLeft
            or HandoffType.GunTossRight or HandoffType.GunTossLeft)
            TestToss(runner);
        else
            TestHandoff(runner);
        TestRunConcept(runner);
        TestRunHole(runner);
    }

    /// <summary>
    /// The first three rules tie each toss route to its handoff, and the last one makes sure that
    /// the runner has a toss route at all. In a set that is not SHOTGUN, rbTossIn with GunTossRight
    /// breaks just the first rule, while a dive passes those three and fails the last.
    /// </summary>
    void TestToss(RouteData runner)
    {
        RequireHandoff(runner, [library.rbTossIn], HandoffType.UnderCenterTossRight, "HANDOFF TYPE SHOULD BE TOSS RIGHT");
        RequireHandoff(runner, [library.rbTossOut], HandoffType.UnderCenterTossLeft, "HANDOFF TYPE SHOULD BE TOSS LEFT");
        RequireHandoff(runner, [library.rbGunToss], HandoffType.GunTossRight, "HANDOFF TYPE SHOULD BE GunTossRight");
        Require(Quarterback == library.qbToss, "QB ROUTEDATA SHOULD BE qbToss");
        if (SetName == "SHOTGUN")
            Require(runner == library.rbGunToss, "RUNNER ROUTEDATA SHOULD BE rbGunToss");
        else
            Require(runner == library.rbTossIn || runner == library.rbTossOut, "RUNNER ROUTEDATA SHOULD BE rbTossIn OR rbTossOut");
    }

    /// <summary>
    /// SHOTGUN demands one handoff whatever the route, PISTOL has no rule of its own, and in other
    /// sets the hand follows from the runner's route. The fullback and quarterback rules further
    /// down apply in all sets.
    /// </summary>
    void TestHandoff(RouteData runner)
    {
        if (SetName == "SHOTGUN")
        {
            Require(play.handoffType == HandoffType.FullHandoffLeft, "PLAY SHOULD BE FULL HANDOFF LEFT");
        }
        else if (SetName != "PISTOL")
        {
            RequireHandoff(
                runner, [library.rbCounterIn, library.rbIsoIn, library.rbOffTackleIn, library.rbDiveIn], HandoffType.OneHandedLeftHand,
                "PLAY SHOULD BE ONE HANDED LEFT HAND HANDOFF");
            RequireHandoff(
                runner, [library.rbCounterOut, library.rbIsoOut, library.rbOffTackleOut, library.rbDiveOut], HandoffType.OneHandedRightHand,
                "PLAY SHOULD BE ONE HANDED RIGHT HAND HANDOFF");
        }
        RequireHandoff(
            runner, [library.fbDiveIn, library.fbDive_OffsetRight], HandoffType.FullHandoffLeft, "PLAY SHOULD BE FULL HANDOFF LEFT");
        RequireHandoff(
            runner, [library.fbDiveOut, library.fbDive_OffsetLeft], HandoffType.FullHandoffRight, "PLAY SHOULD BE FULL HANDOFF RIGHT");
        // The partner check is skipped for quarterback routes without an entry, such as qbToss.
        if (runnersByQuarterback.TryGetValue(Quarterback, out var partners))
            Require(partners.Contains(runner), "QB / RUNNER ROUTEDATA MISMATCH");
    }

    /// <summary>
    /// The four groups have no route in common, so a play logs at most one message here.
    /// </summary>
    void TestRunConcept(RouteData runner)
    {
        RequireConcept(runner, dives, PlayConcept.Inside_Run, "INSIDE RUN");
        RequireConcept(runner, [.. offTackles, library.rbTossIn, library.rbTossOut, library.rbGunToss, library.rbGunHOAcross],
            PlayConcept.Outside_Run, "OUTSIDE RUN");
        RequireConcept(runner, counters, PlayConcept.Misdirection, "MISDIRECTION");
        RequireConcept(runner, reverses, PlayConcept.Reverse, "REVERSE");
    }

    /// <summary>
    /// Counters and off-tackle runs are regrouped by direction here, as they share a lane: both Out
    /// routes go with the left one and both In routes with the right. Routes that appear in no
    /// rule, such as rbGunToss, may have any offset.
    /// </summary>
    void TestRunHole(RouteData runner)
    {
        RequireHole(runner, dives, "runPos_actualPosition", library.runPos_actualPosition);
        RequireHole(runner, [library.rbCounterOut, library.rbOffTackleOut], "runPos_offTackleLeft", library.runPos_offTackleLeft);
        RequireHole(runner, [library.rbCounterIn, library.rbOffTackleIn], "runPos_offTackleRight", library.runPos_offTackleRight);
        RequireHole(runner, [library.rbTossOut], "runPos_sweepLeft", library.runPos_sweepLeft);
        RequireHole(runner, [library.rbTossIn], "runPos_sweepRight", library.runPos_sweepRight);
        // Either direction will do, because the route does not tell to which side the reverse
        // goes.
        RequireHole(runner, reverses, "runPos_reverseLeft/Right", library.runPos_reverseToLeft, library.runPos_reverseToRight);
    }

    /// <summary>
    /// Play actions must have no dropback and their own concept, while other passes need one of
    /// three dropbacks. The lane rule at the end covers both kinds.
    /// </summary>
    void TestPass()
    {
        var receiver = play.GetRouteData(play.GetPrimaryReceiver());
        if (play.playTypeSpecific == PlayTypeSpecific.PlayAction)
        {
            Require(play.GetDropbackType() == DropbackType.None, "PLAY ACTION PLAYS SHOULD HAVE DROPBACKTYPE.NONE");
            Require(play.playConcept == PlayConcept.Play_Action, "INVALID PLAY CONCEPT - SHOULD BE PLAY ACTION");
        }
        else
        {
            Require(play.playTypeSpecific != PlayTypeSpecific.NormalRun, "PLAY TYPE / PLAY TYPE SPECIFIC MISMATCH");
            Require(play.GetDropbackType() is DropbackType.ThreeStep or DropbackType.FiveStep or DropbackType.Shotgun,
                "PASS PLAY DOES NOT HAVE A VALID DROPBACK TYPE");
            // Works in one direction: a screen route demands the screen concept, but a play with
            // that concept may have another route for its primary receiver.
            if (screens.Contains(receiver))
                Require(play.playConcept == PlayConcept.Screen_Pass, "INVALID PLAY CONCEPT - SHOULD BE SCREEN PASS");
            else
                Require(play.playConcept is PlayConcept.Short_Pass or PlayConcept.Mid_Pass or PlayConcept.Deep_Pass
                    or PlayConcept.Screen_Pass, "INVALID PLAY CONCEPT");
        }
        // underIn has to aim for a screen lane as well, though it does not demand the screen
        // concept.
        RequireHole(receiver, [.. screens, library.underIn], "runPos_screenLeft/Right", library.runPos_screenLeft,
            library.runPos_screenRight);
    }

    /// <summary>
    /// Compares each pair once. Three plays of the same name make three pairs and so three
    /// messages.
    /// </summary>
    void ReportDuplicateNames()
    {
        var names = set.GetPlayNames();
        for (var i = 0; i < names.Length; i++)
            for (var j = i + 1; j < names.Length; j++)
                if (names[i] == names[j])
                    Log.Info($"There is an error with: {set.GetName()}   {set.GetSubFormationName()}\n"
                        + $"     DUPLICATE PLAY NAME: {names[i]}");
    }

    RouteData Quarterback => play.GetRouteData(Slot.Quarterback);

    /// <summary>
    /// Upper case, so that the comparisons with SHOTGUN and PISTOL do not depend on how the table
    /// writes the name.
    /// </summary>
    string SetName => set.GetName().ToUpperInvariant();

    /// <summary>
    /// Passes if the route is not among those concerned. With rbTossIn concerned, a dive passes
    /// with any handoff, and rbTossIn itself passes with the given one alone.
    /// </summary>
    void RequireHandoff(RouteData route, RouteData[] concerned, HandoffType handoff, string message) =>
        Require(!concerned.Contains(route) || play.handoffType == handoff, message);

    void RequireConcept(RouteData route, RouteData[] concerned, PlayConcept concept, string name) =>
        Require(!concerned.Contains(route) || play.playConcept == concept, $"INVALID PLAY CONCEPT - SHOULD BE {name}");

    /// <summary>
    /// One match among the given lanes is enough, which lets a rule accept both left and right.
    /// </summary>
    void RequireHole(RouteData route, RouteData[] concerned, string name, params int[] holes) =>
        Require(!concerned.Contains(route) || holes.Contains(play.runnerHoleOffset), $"INVALID RUN POSITION - SHOULD BE {name}");

    /// <summary>
    /// Logs and returns instead of throwing, so the remaining rules are still tested.
    /// </summary>
    void Require(bool isRight, string message)
    {
        if (!isRight)
            Log.Info($"There is an error with: {set.GetName()}   {set.GetSubFormationName()}  -  {play.playName}\n     {message}");
    }
}
