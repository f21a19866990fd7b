namespace ZentrikFootball;

// What the clips set off. A clip may run on after the whistle, when it must not move the ball any more.
public sealed partial class PlayerAI : IPlayerClipEvents
{
    public void ExecuteKick()
    {
        if (play.playActive)
            players.ExecuteKick();
    }

    public void ExecuteThrow()
    {
        if (!isTackled && play.playActive && !players.ballThrown && Carrier == this)
            players.ExecuteThrow();
    }

    public void ExecuteHandoff(bool toss)
    {
        anim.SetBool(Parameter.HandBall, false);
        ClearSteering();
        if (play.playActive && Carrier == this)
            players.HandOffBall(toss);
        SetLookAtTarget(null, 0);
    }

    public void FinishQBKneel()
    {
        if (play.playActive)
            match.EndPlay(PlayEndType.Tackle);
    }

    public void SpikeBall()
    {
        if (!play.playActive)
            return;
        players.LoseBall();
        ballScript.SetParent(null);
        ballScript.Stop();
        ballScript.trans.Position = new(Location.X, 0, Location.Z + FieldObjectsManager.ONE_YARD_LENGTH);
        match.EndPlay(PlayEndType.Incomplete);
    }

    public void PerformAfterPlayActions()
    {
        anim.SetBool(Parameter.ForceIdle, true);
        anim.SetBool(Parameter.IsBallThrown, true);
        anim.SetInteger(Parameter.Stance, 0);
        ResetSpeedFloat();
        ClearSteering();
    }

    public void AllowRotation()
    {
        SetDisableRotation(false);
        SetOffGround();
    }

    void IPlayerClipEvents.SetOnGround() => isAirborne = false;

    void IPlayerClipEvents.PlaySound(int sound) => PlaySound((PlayerSound)sound);
}
