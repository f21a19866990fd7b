using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

// Each number by its own name. Setters take text of any content and keep the number inside its range.
public sealed partial class PlayerCharacteristics
{
    public int GetSkin() => this[SKIN];
    public int GetJerseyNumber() => this[NUMBER];
    public int GetHeight() => this[HEIGHT];
    public int GetWeight() => this[WEIGHT];
    public int GetPortrait() => this[PORTRAIT];
    public int GetSpeed() => this[SPEED];
    public int GetFitness() => this[FITNESS];
    public int GetAwareness() => this[AWARE];
    public int GetAgility() => this[AGIL];
    public int GetEndurance() => this[ENDUR];
    public int GetDiscipline() => this[DISCIPLINE];
    public int GetTackleBreak() => this[TLK_BRK];
    public int GetFumble() => this[FUMBLE];
    public int GetCatch() => this[CATCH];
    public int GetBlocking() => this[BLKING];
    public int GetThrowAccuracy() => this[THR_ACC];
    public int GetThrowPower() => this[THR_PWR];
    public int GetKickPower() => this[KCK_PWR];
    public int GetKickAccuracy() => this[KCK_ACC];
    public int GetBlockBreak() => this[BLK_BRK];
    public int GetTackle() => this[TACKLE];
    public int GetHitPower() => this[HIT_PWR];
    public int GetCover() => this[COVER];
    public int GetVisor() => this[VISOR];
    public int GetSleeves() => this[SLEEVES];
    public int GetBands() => this[BANDS];
    public int GetWraps() => this[WRAPS];
    public int GetAge() => this[AGE];
    public int GetPotential() => this[POTENTIAL];
    public int GetYearsOnContract() => this[YRS_CONTRACT];
    public int GetSalary() => this[SALARY];

    public void SetSkin(string? text) => Set(SKIN, text);
    public void SetJerseyNumber(string? text) => Set(NUMBER, text);
    public void SetHeight(string? text) => Set(HEIGHT, text);
    public void SetWeight(string? text) => Set(WEIGHT, text);
    public void SetPortrait(string? text) => Set(PORTRAIT, text);
    public void SetSpeed(string? text) => Set(SPEED, text);
    public void SetFitness(string? text) => Set(FITNESS, text);
    public void SetAwareness(string? text) => Set(AWARE, text);
    public void SetAgility(string? text) => Set(AGIL, text);
    public void SetEndurance(string? text) => Set(ENDUR, text);
    public void SetDiscipline(string? text) => Set(DISCIPLINE, text);
    public void SetTackleBreak(string? text) => Set(TLK_BRK, text);
    public void SetFumble(string? text) => Set(FUMBLE, text);
    public void SetCatch(string? text) => Set(CATCH, text);
    public void SetBlocking(string? text) => Set(BLKING, text);
    public void SetThrowAccuracy(string? text) => Set(THR_ACC, text);
    public void SetThrowPower(string? text) => Set(THR_PWR, text);
    public void SetKickPower(string? text) => Set(KCK_PWR, text);
    public void SetKickAccuracy(string? text) => Set(KCK_ACC, text);
    public void SetBlockBreak(string? text) => Set(BLK_BRK, text);
    public void SetTackle(string? text) => Set(TACKLE, text);
    public void SetHitPower(string? text) => Set(HIT_PWR, text);
    public void SetCover(string? text) => Set(COVER, text);
    public void SetVisor(string? text) => Set(VISOR, text);
    public void SetSleeves(string? text) => Set(SLEEVES, text);
    public void SetBands(string? text) => Set(BANDS, text);
    public void SetWraps(string? text) => Set(WRAPS, text);
    public void SetAge(string? text) => Set(AGE, text);
    public void SetPotential(string? text) => Set(POTENTIAL, text);
    public void SetYearsOnContract(string? text) => Set(YRS_CONTRACT, text);
    public void SetSalary(string? text) => Set(SALARY, text);
}
