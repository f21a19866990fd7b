namespace ZentrikFootball;

/// <summary>How a tackle looks: negative values for the player who makes it, positive ones for the player he brings down.</summary>
public enum TackleType
{
    TacklingFromFront1 = -5,
    TacklingByDiving = -4,
    TacklingFromFront2 = -3,
    TacklingFromRight = -2,
    TacklingFromLeft = -1,
    NoTackleType = 0,
    TackledLowLeft = 1,
    TackledLowRight = 3,
    TackledFromLeft = 5,
    TackledFromRight = 6,
    TackledFromBehind = 7,
    TackledFromFront1 = 9,
    TackledFromFront2 = 10,
    TackledFromFrontLeft = 11,
    TackledFromFrontRight = 12,
}
