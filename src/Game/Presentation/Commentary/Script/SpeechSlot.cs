namespace ZentrikFootball;

/// <summary>
/// Words that a line of the script takes from other clip sets. The script writes them in braces before or after its text.
/// </summary>
public enum SpeechSlot
{
    /// <summary>The player of the cue, and his bare jersey number.</summary>
    Player, Jersey,

    /// <summary>The offense's quarterback, and the two players of the play context.</summary>
    Quarterback, Carrier, Defender,

    /// <summary>The number of the cue: plain, followed by "yards out", or as an ordinal.</summary>
    Number, YardsOut, Ordinal,

    /// <summary>The yard line of the cue's spot.</summary>
    YardLine,

    /// <summary>Any word for a side: its city, its name or a generic word.</summary>
    Offense, Defense, OffenseOrQuarterback,

    OffenseCity, DefenseCity,

    /// <summary>The team of the cue.</summary>
    Team, City,

    /// <summary>The side that accepts or declines a penalty.</summary>
    Decider, DeciderCity,

    /// <summary>The announcer's answers to the analyst's jokes.</summary>
    JokeRainDrop, JokeOldCar, JokeSackedFrozen,
}
