using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

/// <summary>The long and the short name of one attribute of a player.</summary>
public sealed record PlayerAttribute(PlayerCharacteristic Id, string Name, string Abbreviation)
{
    /// <summary>In the order of the attribute indexes.</summary>
    public static readonly IReadOnlyList<PlayerAttribute> All =
    [
        new(FIRST, "First Name", "FNAME"), new(LAST, "Last Name", "LNAME"), new(SKIN, "Skin", "SKIN"), new(NUMBER, "Jersey Number", "NUM"),
        new(HEIGHT, "Height", "HT"), new(WEIGHT, "Weight", "WT"), new(POS, "Position", "POS"), new(SPEED, "Speed", "SPD"),
        new(TLK_BRK, "Tackle Break", "TKB"), new(FUMBLE, "Fumbling", "FUM"), new(CATCH, "Catching", "CAT"), new(BLKING, "Blocking", "BLK"),
        new(THR_ACC, "Throwing Accuracy", "THA"), new(KCK_PWR, "Kicking Power", "KPW"), new(KCK_ACC, "Kicking Accuracy", "KAC"),
        new(BLK_BRK, "Block Breaking", "BRK"), new(TACKLE, "Tackling", "TCK"), new(THR_PWR, "Throwing Power", "THP"),
        new(FITNESS, "Fitness", "FIT"), new(AWARE, "Awareness", "AWR"), new(AGIL, "Agility", "AGI"), new(COVER, "Coverage", "COV"),
        new(HIT_PWR, "Hit Power", "HTP"), new(ENDUR, "Endurance", "END"), new(VISOR, "Visor", "VSR"), new(SLEEVES, "Sleeves", "SLV"),
        new(BANDS, "Bands", "BND"), new(WRAPS, "Wraps", "WRP"), new(AGE, "Age", "AGE"), new(POTENTIAL, "Potential", "POT"),
        new(YRS_CONTRACT, "Years on Contract", "YRS"), new(SALARY, "Salary", "SAL"), new(PORTRAIT, "Portrait", "POR"),
        new(DISCIPLINE, "Discipline", "DISC"),
    ];

    /// <summary>Typed on the keyboard; all others are numbers.</summary>
    public bool IsText => Id is FIRST or LAST or POS;

    public static PlayerAttribute Of(PlayerCharacteristic id) => All[(int)id];
}
