using System.Collections;

namespace ZentrikFootball;

public sealed partial class PlayerAI
{
    const float savedTurnSpeed = 7;
    public float PassRace => currentAdjustedAnimSpeedForPass;
    public void SetPlayInfo(StanceAnimation stance, PlayType playType, PlayTypeSpecific playTypeSpecific) { }
    public void SetPlayActive(bool isPlayActive) { }
    public void FinishPlay() { }
    public void ResetSpeedFloat() { }
    public void SetTEPassBlock() { }
    public void SetTERunRoute() { }
    public void RunPlayerCaughtPass() { }
    public void DisablePivot() { }
    public void DrawOffPlayArtLine() { }
    public void DrawDefPlayArtLine() { }
    public void MovementManagement() { }
    public void SetIsStrafing(bool isStrafing) { }
    public void SetIsSprinting(bool start) { }
    public void SetLookAtTarget(Transform? _target, float _weight) { }
    public void ResetIK() { }
    public bool IsStrafing => default;
    public bool IsSprinting => default;
    public bool IsQB => default;
    public bool IsQBInPocket => default;
    public bool IsInIdle => default;
    public bool IsInLocomotion() => default;
    public IEnumerator TempIncreaseTurnSpeed(float multiplier) { yield break; }
    public IEnumerator DisableRotationForFrames(int frames) { yield break; }
    public IEnumerator SetAffectedByMove() { yield break; }
    public IEnumerator DisableColliderAfterHandoff() { yield break; }
    public IEnumerator _ResetRunnerAction(float delay, bool disableColliders) { yield break; }
    public IEnumerator GotoCatchPosDelay(float x, float y, float z) { yield break; }
    public void GotoCatchPos(float x, float y, float z) { }
    public void SetupOffPlay(short[] route, int flip, int index, Position formPosition) { }
    public void SetupDefPlay(short[] route, int flip, int index, Position formPosition) { }
    public void SetManDefense(int coverThisReceiver) { }
    public void RunOffense() { }
    public void RunOffenseBH() { }
    public void RunDefense() { }
    public void ResetSpeed() { }
    public void DetectHandoff() { }
    public void CheckBlockZone(float x, float y, float z) { }
    public void DisengageBlock() { }
    public bool DeterminePowerMove() => default;
    public bool DetermineFinesseMove() => default;
    public bool CheckForBeginTackle() => default;
    public bool CheckForApplyTackle() => default;
    public void CheckForInt() { }
    public void SetCatchType(CatchAnimation i) { }
}
