namespace ZentrikFootball;

public enum BallState
{
    BeforeSnap = 0,
    PlayersHands = 1,
    InAirPass = 2,
    InAirToss = 3,
    OnGround = 4,
    Kick = 5,

    /// <summary>Any loose ball that can be picked up, also after a fumble.</summary>
    KickHitGround = 6,
    Fumble = 7,
    PlayOver = 8,
    InAirSnap = 9,
    InAirDeflected = 10,
}
