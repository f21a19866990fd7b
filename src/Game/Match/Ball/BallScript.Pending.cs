namespace ZentrikFootball;

public sealed partial class BallScript
{
    public void Snap() { }
    public void Throw(Vector3 target, float passD, bool bulletPass, int throwPower) { }
    public void Toss(PlayerAI trgt) { }
    public void Kick(Vector3 target, float kickAngle) { }
    public void FreezeAfterPlay() { }
    public void PlayBallSound(int i) { }
}
