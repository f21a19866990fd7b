namespace ZentrikFootball;

/// <summary>The starting jobs that a depth chart names.</summary>
public enum StartingPosition
{
    QB, WRX, WRZ, WRY, WRA, WRB, TE, TE2, RB, FB,
    LT, LG, C, RG, RT,
    LDE, LDT, RDT, RDE, LOLB, LILB, RILB, ROLB, LCB, SS, FS, RCB, NB, DB,
    K, P, KR, PR,
    None,
}
