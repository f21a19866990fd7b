using System.Collections;

namespace ZentrikFootball;

// When the ragdoll is on, and how he falls and gets up.
public sealed partial class PlayerAI
{
    static readonly Wait getUpDelay = Wait.Seconds(2.5f);

    public bool CanDeactivateRagdoll => ragdoll.Mode != RagdollMode.Disabled && !isTackling && !isTackled && !isGoingForThrownBall;

    public void ResetRagdoll() => rig.Fall.Reset();

    public void UseRagdollFall()
    {
        rig.Fall.Fall();
        Run(_RagdollGetUp());
    }

    void PlayActiveChanged(bool playActive)
    {
        if (playActive)
            ragdoll.MappingWeight = 0;
    }

    void BallStateChanged(BallState ballState)
    {
        if (ballState != BallState.BeforeSnap)
            return;
        ResetRagdoll();
        ResetIK();
    }

    /// <summary>Only a play that goes on after a fumble, or after a hit on the passer, lasts long enough for this.</summary>
    IEnumerator _RagdollGetUp()
    {
        yield return getUpDelay;
        if (match.ballState == BallState.BeforeSnap || Carrier == this)
            yield break;
        rig.Fall.GetUpWhenStill();
        while (rig.Fall.IsFallen)
            yield return null;
        isGettingUp = true;
        isTackled = false;
        isTackling = false;
        SetDisableRotation(false);
    }
}
