using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// From a pair of plays to 22 players who wait for the snap.
public sealed partial class PlayManager
{
    /// <summary>Game seconds before the ball can be snapped.</summary>
    const float TimeToLineUp = 1;

    /// <param name="player">The user who calls an audible, 1 or 2.</param>
    public void SetupPlay(PlayDataOff play, PlayDataDef defPlay, bool flip, bool audible, int player)
    {
        // It mustn't hold up the offense.
        var isDefensesAudible = audible && player == (Game.IsPlayerOneOnOffense ? 2 : 1);
        if (audible)
            GUIManager.ResumeTime();
        if (audible && player == 0)
            Log.Warning("Player calling audible is 0 -> should be 1 or 2");
        // Listeners reset the last play's flags, so this comes before any of the new play's is set.
        NotificationCenter.Broadcast(ZentrikFootballNotificationIDs.setupPlayBegin);
        ChooseKickingGame(ref play, ref defPlay);
        savedOffPlay = play;
        savedDefPlay = defPlay;
        playType = play.playType;
        playTypeSpecific = play.playTypeSpecific;
        runnerHoleOffset = play.runnerHoleOffset;

        Gridiron.SetReferees();
        Gridiron.SetChainGangs();
        var lineUp = new LineUp(play, defPlay, flip ? -1 : 1);
        if (!audible)
        {
            Gridiron.markers.ShowLineOfScrimmage(Match.ballOn);
            lineUp.PlacePlayers();
        }
        if (Game.IsRunOrPass)
            PrepareScrimmagePlay(lineUp.FlipSign);
        else
            PrepareKick();
        lineUp.GiveAssignments(audible ? MatchSide.Of(isUser: player == 1) : null);
        ResetForNewPlay(snapDelay: isDefensesAudible ? 0 : TimeToLineUp);
        if (Game.IsRunOrPass && !audible)
            Game.OffensiveQB.SetPositionAdditive(LineUp.QuarterbackOffset);
        HandOutControl(audible);
        if (!audible)
        {
            Match.cameraScript.ShowLineUp();
            Announcer.PlayCommentAfterPlaySelection();
        }
        else if (!isDefensesAudible)
            CallAudible();
        Gridiron.SetYardLine();
        Hud.downAndDistMarker.SetDownMarker();
        Match.SaveMatchStateBeforePlay();
    }

    /// <summary>Settles the spot of a try and the kind of kickoff, and lets the computer answer a kicking formation.</summary>
    static void ChooseKickingGame(ref PlayDataOff play, ref PlayDataDef defPlay)
    {
        if (Game.IsRunningPAT)
            Match.SpotTry(isKick: play == Plays.self.spc_fieldGoal);
        if (Game.IsNotPlayerVsPlayer)
            PlayCaller.AnswerKickingGame(ref play, ref defPlay);
        // Whoever has called it: lined up for a long kick, nobody gets to the ball before it has rolled out.
        if (play == Plays.self.spc_onsideKick)
            defPlay = Plays.self.dspc_kickRetOnside;
    }

    void PrepareScrimmagePlay(int flipSign)
    {
        handOffTargetIndex = savedOffPlay.GetHandoffTarget();
        handOffTarget = Game.HandoffTarget;
        var handoff = Game.IsRun || Game.IsPlayAction ? savedOffPlay.handoffType : HandoffType.None;
        Game.OffensiveQB.anim.SetInteger(Parameter.HandoffDirection, (int)handoff * flipSign);
    }

    static void PrepareKick()
    {
        LineUp.PlaceSpecialists();
        if (Game.IsKickoff)
        {
            Match.playclockTimeManager.runPlayClock = false;
            Gridiron.markers.HideLines();
            Gridiron.SetBallOnTee();
        }
        if (Game.Offense.IsHumanControlled)
            Match.kickScript.Activate();
    }

    void ResetForNewPlay(float snapDelay)
    {
        if (Game.IsNotAIvsAI && !Game.IsPuntOrKickoff && Stats.currentDrivePlays >= 1)
            PopupStats.self.ShowWindow();
        DefensiveShiftsManager.self.SetAllowShifts();
        Match.AllowSnap(snapDelay);
        PlayArtManager.self.allowShowPlayArt = true;
        Players.ResetPassing();
        Match.SetBallState(BallState.BeforeSnap);
        Phase = PlayPhase.LinedUp;
    }

    static void HandOutControl(bool audible)
    {
        var defender = Game.Defense.Control;
        var slot = audible ? defender.Index : defender.SavedDefender;
        defender.Take(Game.Defense.IsHumanControlled && Game.IsNotKickoff ? slot : UserControl.Nobody);
        if (!audible && !Game.Offense.IsHumanControlled)
            Players.AISnapBall();
        if (Game.IsKickoff || Game.IsFG)
            Game.Offense.Control.ShowMarker(Game.Offense.Eleven[Slot.Kicker]);
    }

    static void CallAudible()
    {
        AudioManager.self.qbAudio.PlayAudible();
        Announcer.BeforePlay_AudibleSelection();
        Game.OffensiveQB.anim.SetInteger(Parameter.Audible, Dice.Between(1, 6));
        Players.ResetAudible(Game.OffensiveQB.anim);
    }
}
