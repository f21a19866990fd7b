namespace ZentrikFootball;

// What the match tells him. He alone decides what that means for his state.
public sealed partial class PlayerAI
{
    /// <summary>From now on he blocks for the ball carrier, or no longer does.</summary>
    public void SetBlocker(bool blocks)
    {
        lookForBlockers = blocks;
        blockType = blocks ? BlockType.MoveToBallHolder : BlockType.None;
    }

    /// <summary>He has thrown the ball, and blocks if anybody runs with it.</summary>
    public void FinishThrow()
    {
        anim.SetBool(Parameter.HasBall, false);
        anim.SetBool(Parameter.IsBallThrown, false);
        ResetSpeedFloat();
        SetBlocker(true);
        Halt();
        SetDisableRotation(false);
    }

    /// <summary>He has the ball, and whatever he was busy with is over.</summary>
    /// <param name="handsOff">He is a quarterback who keeps his part in a run.</param>
    public void TakeBall(bool handsOff)
    {
        if (!handsOff)
            blockType = BlockType.None;
        if (match.fumbleOccured)
            ForgetPlay();
        lookForBlockers = false;
        capCollider.Height = CapsuleHeight;
        SetPosition(Location with { Y = 0 });
        StartAfresh();
        ResetIK();
    }

    /// <summary>He may turn and run again, whatever kept him.</summary>
    public void StartAfresh()
    {
        SetDisableRotation(false);
        Resume();
    }

    /// <summary>He runs to his target again.</summary>
    public void Resume() => reachedGoal = false;

    public void Halt() => reachedGoal = true;

    public void Dive() => isDiving = isAirborne = true;

    /// <summary>Somebody else has caught the ball.</summary>
    public void GiveUpThrownBall() => isGoingForThrownBall = false;

    public void UseUpCatchAttempt() => hasAttemptedCatch = true;

    public void DeflectPass() => hasDeflectedPass = true;
}
