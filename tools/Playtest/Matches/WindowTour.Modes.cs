namespace ZentrikFootball.Playtest;

// What differs with touch, with two players, for a coach and for a spectator.
public sealed partial class WindowTour
{
    void VisitTouch()
    {
        session.SkipToFirstDown(MatchSide.User);
        Tap("Suggested");
        Show("touch-lined-up", "wait 2");
        Tap("Snap");
        Show("touch-live", "wait 1");
        FinishPlay();
        session.SkipToFirstDown(MatchSide.Comp);
        Tap("Suggested");
        Show("touch-defense", "wait 1");
        session.SkipToFirstDown(MatchSide.User);
        MatchSide.User.PlayCalling.ForceOffFormation(FormationType.OffSpecial);
        Tap("PUNT PROTECT");
        Show("touch-punt", "wait 2");

        void Tap(string caption)
        {
            var button = session.ReadTexts().First(visible =>
                visible.Control is not null && visible.Text.Equals(caption, StringComparison.OrdinalIgnoreCase));
            foreach (var phase in (TouchPhase[])[TouchPhase.Began, TouchPhase.Ended])
            {
                session.World.Devices.PostTouch(1, phase, button.Position);
                session.Step(2);
            }
        }
    }

    void VisitTwoPlayers()
    {
        Show("two-players-notice");
        Show("controller-assignment", "pad 1 North\nwait .3\npad 2 North\nwait .3\npad 1 Left South");
        Do("pad 2 Right\npad 1 South\npad 1 East");
        session.SkipToFirstDown(MatchSide.User);
        Show("two-players-formations", "pad 1 Down Down");
        Show("two-players-plays", "pad 1 South\npad 2 South");
        Show("two-players-adjust", "pad 1 North\npad 2 North\nwait 2\npad 1 RightStick\npad 2 RightStick");
        Do("pad 1 RightStick");
        Show("two-players-assignment", "pad 2 North\npad 2 North");
        Show("two-players-passing", "pad 2 LeftShoulder\nwait 1\npad 1 South\nwait 1");
        FinishPlay();
        session.SkipToFirstDown(MatchSide.Comp);
        Show("two-players-second-on-offense", "pad 1 West\npad 2 West\nwait 2");
        Settings.TutorialEnabled = true;
        Show("two-players-hints", "pad 2 South\nwait 1.5");
        Settings.TutorialEnabled = false;
        FinishPlay();
        Show("two-players-pause", "pad 2 Start");
        Show("two-players-controls", "click Controls\nclick next page");
        Show("two-players-options", "pad 2 East\nclick Options\npad 1 RightShoulder RightShoulder");
    }

    void VisitCoach()
    {
        session.SkipToFirstDown(MatchSide.User);
        Show("coach-offense", "key G\nwait 1\nkey Tab");
        session.SkipToFirstDown(MatchSide.Comp);
        Show("coach-defense", "key G\nwait 1");
    }

    void VisitSpectator()
    {
        Show("spectator-start");
        Show("spectator", "click Start game\nwait 1\nkey Tab");
        Gui.ShowHalftime();
        Show("spectator-halftime");
    }
}
