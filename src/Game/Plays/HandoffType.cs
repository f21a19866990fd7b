namespace ZentrikFootball;

/// <summary>
/// How the quarterback gives the ball away. Signs tell the sides apart; the gun toss has them the other way round.
/// </summary>
public enum HandoffType
{
    OneHandedLeftHand = -4, GunTossRight, FullHandoffLeft, UnderCenterTossLeft, None, UnderCenterTossRight, FullHandoffRight,
    GunTossLeft, OneHandedRightHand,
}
