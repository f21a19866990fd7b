namespace ZentrikFootball;

// Where he looks.
public sealed partial class PlayerAI
{
    /// <summary>IK weight per second.</summary>
    const float lookAtIKWeightSpeed = 5;

    float lookAtIKWeightTarget;

    public void SetLookAtTarget(Transform? _target, float _weight)
    {
        bodyIK.Look.Target = _target;
        lookAtIKWeightTarget = _weight;
    }

    public void ResetIK()
    {
        bodyIK.LeftHand.Clear();
        bodyIK.RightHand.Clear();
        bodyIK.Look.Clear();
        rig.ShownIK.ReachFor(null);
        lookAtIKWeightTarget = 0;
    }

    void ManageLookAtTarget()
    {
        if (isEngagedInBlock)
        {
            SetLookAtTarget(null, 0);
        }
        else if (match.ballState == BallState.InAirPass && isGoingForThrownBall)
        {
            SetLookAtTarget(ballScript.trans, 1);
        }
        else if (killBH && !match.turnover)
        {
            SetLookAtTarget(ballScript.trans, .7f);
        }
        else if (IsPassBeforeThrow && !killBH && !onOffense && defType is DefenseType.ZoneCoverage or DefenseType.ManCoverage)
        {
            var readsQuarterback = defType == DefenseType.ZoneCoverage && !coverageOn;
            SetLookAtTarget(readsQuarterback ? ballScript.trans : null, readsQuarterback ? 1 : 0);
        }
    }

    void ManageLookAtIKWeight()
    {
        var look = bodyIK.Look;
        look.Weight = look.Weight.MovedTowards(look.Target ? lookAtIKWeightTarget : 0, lookAtIKWeightSpeed * clock.Delta);
    }
}
