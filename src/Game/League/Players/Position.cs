namespace ZentrikFootball;

/// <summary>
/// What a player plays. Rosters know only the groups QB, RB, WR, TE, OL, DL, LB, DB, K and P, and <see cref="None"/> for an open
/// place; formations name the exact positions.
/// </summary>
public enum Position
{
    QB, RB, FB, WR, SLT, TE,
    OL, LT, LG, C, RG, RT,
    K, P, RET, GUN,
    DL, DT, NT, DE,
    LB, OLB, ILB, MLB,
    CB, FS, SS, DB,
    BLK,
    None, EMPTY,
}
