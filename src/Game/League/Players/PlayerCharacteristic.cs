namespace ZentrikFootball;

/// <summary>What a player record holds, in the order of the columns of a roster file after its index column.</summary>
public enum PlayerCharacteristic
{
    FIRST, LAST, SKIN, NUMBER, HEIGHT, WEIGHT, POS, SPEED,
    TLK_BRK, FUMBLE, CATCH, BLKING, THR_ACC, KCK_PWR, KCK_ACC, BLK_BRK,
    TACKLE, THR_PWR, FITNESS, AWARE, AGIL, COVER, HIT_PWR, ENDUR,
    VISOR, SLEEVES, BANDS, WRAPS, AGE, POTENTIAL, YRS_CONTRACT, SALARY,
    PORTRAIT, DISCIPLINE,
}
