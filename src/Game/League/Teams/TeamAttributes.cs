using System;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

/// <summary>
/// A roster as franchise, match and simulation work on it: slot i of every array belongs to the same player, and a slot whose
/// position is None is open. Serves for teams, practice squad, draft class and free agents alike.
/// </summary>
public sealed partial class TeamAttributes
{
    public bool onUserTeam;

    public int[] speed;
    public int[] tackleBreaking;
    public int[] fumbling;
    public int[] catching;
    public int[] blocking;
    public int[] throwingAccuracy;
    public int[] throwingPower;
    public int[] kickingAccuracy;
    public int[] kickingPower;
    public int[] blockBreaking;
    public int[] tackling;
    public int[] fitness;
    public int[] awareness;
    public int[] coverage;
    public int[] hitPower;
    public int[] endurance;
    public int[] agility;

    // Worn or not: 1 or 0.
    public int[] visors;
    public int[] sleeves;
    public int[] bands;
    public int[] wraps;

    public int[] age;
    public int[] potential;

    /// <summary>Length of the contract in years.</summary>
    public int[] yearsOnContract;
    public int[] salary;

    /// <summary>0: the contract has run out.</summary>
    public int[] yearsRemainingOnContract;
    public int[] yearsPro;
    public int[] discipline;

    /// <summary>Below 1: not drafted.</summary>
    public int[] roundDrafted;
    public int[] number;
    public int[] skinColor;
    public int[] height;
    public int[] weight;
    public int[] portraitID;
    public string?[] firstName;
    public string?[] lastName;
    public string?[] fullName;
    public string?[] position;
    public Position[] pos;

    /// <summary>100: fully fresh.</summary>
    public float[] fatigue;

    /// <summary>Null for a healthy player.</summary>
    public Injury?[] injury;

    /// <summary>By <see cref="CoachPositions"/>.</summary>
    public CoachData?[]? coachingStaff;

    // Of a draft class alone.
    public ScoutingRegion[]? scoutingRegion;
    public int[]? scoutPercentage;
    public int[]? estimatedOverall;
    public int[]? scoutingPointsUsed;

    public int playersOnRoster;

    /// <summary>A roster of open slots.</summary>
    public TeamAttributes(int playersOnRoster)
    {
        this.playersOnRoster = playersOnRoster;
        speed = Numbers();
        tackleBreaking = Numbers();
        fumbling = Numbers();
        catching = Numbers();
        blocking = Numbers();
        throwingAccuracy = Numbers();
        throwingPower = Numbers();
        kickingAccuracy = Numbers();
        kickingPower = Numbers();
        blockBreaking = Numbers();
        tackling = Numbers();
        fitness = Numbers();
        awareness = Numbers();
        coverage = Numbers();
        hitPower = Numbers();
        endurance = Numbers();
        agility = Numbers();
        visors = Numbers();
        sleeves = Numbers();
        bands = Numbers();
        wraps = Numbers();
        age = Numbers();
        potential = Numbers();
        yearsOnContract = Numbers();
        salary = Numbers();
        yearsRemainingOnContract = Numbers();
        yearsPro = Numbers();
        discipline = Numbers();
        roundDrafted = Numbers();
        number = Numbers();
        skinColor = Numbers();
        height = Numbers();
        weight = Numbers();
        portraitID = Numbers();
        firstName = new string?[playersOnRoster];
        lastName = new string?[playersOnRoster];
        fullName = new string?[playersOnRoster];
        position = new string?[playersOnRoster];
        pos = new Position[playersOnRoster];
        Array.Fill(pos, Position.None);
        fatigue = new float[playersOnRoster];
        injury = new Injury?[playersOnRoster];
    }

    /// <summary>A roster that changes on its own. Only coaches are shared.</summary>
    public TeamAttributes Copy()
    {
        var copy = (TeamAttributes)MemberwiseClone();
        foreach (var field in RecordField.Of(typeof(TeamAttributes)))
            if (field.Info.GetValue(this) is Array array)
                field.Info.SetValue(copy, array.Clone());
        copy.injury = Array.ConvertAll(injury, static hurt => hurt?.Copy());
        return copy;
    }

    int[] Numbers() => new int[playersOnRoster];

    /// <summary>The array that holds a number of every player. Names and position have none.</summary>
    internal int[] this[PlayerCharacteristic characteristic] => characteristic switch
    {
        SKIN => skinColor,
        NUMBER => number,
        HEIGHT => height,
        WEIGHT => weight,
        SPEED => speed,
        TLK_BRK => tackleBreaking,
        FUMBLE => fumbling,
        CATCH => catching,
        BLKING => blocking,
        THR_ACC => throwingAccuracy,
        KCK_PWR => kickingPower,
        KCK_ACC => kickingAccuracy,
        BLK_BRK => blockBreaking,
        TACKLE => tackling,
        THR_PWR => throwingPower,
        FITNESS => fitness,
        AWARE => awareness,
        AGIL => agility,
        COVER => coverage,
        HIT_PWR => hitPower,
        ENDUR => endurance,
        VISOR => visors,
        SLEEVES => sleeves,
        BANDS => bands,
        WRAPS => wraps,
        AGE => age,
        POTENTIAL => potential,
        YRS_CONTRACT => yearsOnContract,
        SALARY => salary,
        PORTRAIT => portraitID,
        DISCIPLINE => discipline,
        _ => throw new ArgumentOutOfRangeException(nameof(characteristic), characteristic, "This is a text."),
    };

    /// <summary>What <see cref="this"/> knows.</summary>
    internal static IEnumerable<PlayerCharacteristic> Numeric =>
        Enum.GetValues<PlayerCharacteristic>().Where(static one => one is not (FIRST or LAST or POS));
}
