namespace ZentrikFootball;

/// <summary>How a ball is caught. From 6 on only the arms do it, and the legs run on.</summary>
public enum CatchAnimation
{
    NotCatching = 0,
    LowCatch = 1,
    MidCatch = 2,
    JumpCatch = 3,
    KickerCatchSnap = 4,
    CatchType5 = 5,
    CatchType6 = 6,
    CatchType7 = 7,
    CatchType8 = 8,
}
