using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// All that the difficulty does in a match of player one against the computer. Higher is easier for him: "Easy" is 10, "Normal" 7, "Hard" 4
/// and "Expert" 1. The set-up has a row for his offense and one for his defense; the one whose side is on the field counts.
/// <para>Two rubber bands hold the score together. <see cref="ChangeDifficultyDynamically"/> moves both rows, and with them the computer's
/// men. <see cref="FollowScore"/> moves <see cref="dynamicDif"/>, and with it player one's own men.</para>
/// </summary>
public sealed class Difficulty
{
    const int Easy = 10, Normal = 7, Levels = 13;

    /// <summary>Widens the aim of the computer's field goals.</summary>
    readonly int userDifficulty;

    /// <summary>The two rows as they were at the kickoff.</summary>
    readonly int kickoffOffense = PersistentData.offDifficulty, kickoffDefense = PersistentData.defDifficulty;

    int dynamicDif;

    public Difficulty() => userDifficulty = Game.HasHumanControl ? kickoffDefense : kickoffDefense / 3 + 1;

    /// <summary>
    /// On this row neither team has an edge in blocks, tackles, catches and reads. Harder ones make up for a person's hand. A coach has no hand
    /// in the play, so "Normal" must be even for him.
    /// </summary>
    static int EvenRow => Game.IsCoachMode ? Normal : Easy;

    static int Row => Game.IsPlayerOneOnOffense ? PersistentData.offDifficulty : PersistentData.defDifficulty;

    int OwnRow => dynamicDif + (Game.IsPlayerOneOnOffense ? kickoffOffense : kickoffDefense);

    static bool IsUserDefending => Game.IsPlayerOneOnDefense && Game.IsAgainstComputer;
    static bool IsUserAttacking => Game.IsPlayerOneOnOffense && Game.IsAgainstComputer;

    /// <summary>Added to a player's playback speed: up to a tenth.</summary>
    public float SpeedBonus(MatchSide side)
    {
        const float LargestBonus = .1f;
        if (!Game.IsAgainstComputer)
            return 0;
        float steps = side.IsUser ? OwnRow - 1 : Levels - Row;
        return steps / Levels * LargestBonus;
    }

    /// <summary>Points of power that a lineman has more than by his ratings, and his opponent fewer.</summary>
    public static int BlockingEdge(MatchSide side) => Game.IsAgainstComputer ? (side.IsUser ? 1 : -1) * (Row - EvenRow) : 0;

    /// <summary>
    /// Thirtieths of a second until a defender has read a run in a match that a person plays. His own men always do as on "Normal".
    /// </summary>
    public static int Reaction(MatchSide side, int lapse) =>
        Math.Max(1, 3 * (side.IsUser ? Normal : PersistentData.offDifficulty) - 30 + lapse);

    /// <summary>Points of chance that a ball carrier runs through a tackle.</summary>
    public static int DrawTackleBreak()
    {
        static int Draw(int row) => Dice.Int(0, 3 * (EvenRow + 1 - row));
        return IsUserDefending ? Draw(PersistentData.defDifficulty) : IsUserAttacking ? -Draw(PersistentData.offDifficulty) : 0;
    }

    /// <summary>Taken from the catching of player one's receivers.</summary>
    public static int CatchHandicap => IsUserAttacking ? EvenRow - PersistentData.offDifficulty : 0;

    /// <summary>Taken from the catching of the computer's defenders, on every level.</summary>
    public static int InterceptionHandicap => IsUserAttacking ? 2 : 0;

    /// <summary>Added to the awareness of the computer's passer.</summary>
    public static int PasserVision => IsUserDefending ? EvenRow - PersistentData.defDifficulty : 0;

    /// <summary>The higher, the less the computer's passer thinks of a deep receiver.</summary>
    public static float PasserCaution => IsUserDefending ? Math.Max(PersistentData.defDifficulty, 1) * .5f : 2.5f;

    /// <summary>Seconds for which the computer's passer holds the ball at least.</summary>
    public static float DrawThrowDelay()
    {
        var handicap = PersistentData.defDifficulty / 10f;
        var facesPlayerOne = Game.IsPlayerOneOnDefense && Game.IsNotAIvsAI;
        return facesPlayerOne ? Dice.Float(handicap + 1.5f, handicap + 2) : Dice.Float(2, 3);
    }

    /// <summary>The computer doesn't learn which play player one likes best.</summary>
    public static bool AllowsFavorite => !IsUserAttacking || PersistentData.offDifficulty >= Easy;

    /// <summary>The computer doesn't learn which defense player one likes best.</summary>
    public static bool AllowsFavoriteDefense => !IsUserDefending || PersistentData.defDifficulty >= Easy;

    /// <summary>What moving and throwing backwards cost player one's accuracy. At 14 they would cost nothing.</summary>
    public int AimHandicap => 14 - kickoffOffense - dynamicDif;

    /// <summary>Field units by which the computer misses the middle of the goal.</summary>
    public float FieldGoalError => userDifficulty / 20f;

    /// <summary>Points of power by which the computer's punts at a corner vary.</summary>
    public int PuntError => kickoffDefense + dynamicDif;

    /// <summary>After a score: whoever pulls away has it harder, until the lead changes.</summary>
    public void FollowScore(int points)
    {
        const int MaxRubberBand = 5, RubberBandLead = 7;
        var userLead = MatchSide.User.Lead;
        if (dynamicDif > 0 && userLead > 0 || dynamicDif < 0 && OwnRow > 1 && userLead < 0)
            dynamicDif = 0;
        var change = Game.IsPlayerOneOnOffense ? -1 : 1;
        var isPullingAway = points >= MatchManager.FieldGoalPoints && Game.Offense.Lead > RubberBandLead;
        if (isPullingAway && OwnRow >= 1 && Math.Abs(dynamicDif + change) <= MaxRubberBand)
            dynamicDif += change;
    }

    /// <summary>At a change of possession: both rows move by one against a team that leads by far.</summary>
    public static void ChangeDifficultyDynamically()
    {
        const int BlowoutLead = 15;
        var userLead = MatchSide.User.Lead;
        if (!Game.IsAgainstComputer || Math.Abs(userLead) < BlowoutLead)
            return;
        PersistentData.offDifficulty -= Math.Sign(userLead);
        PersistentData.defDifficulty -= Math.Sign(userLead);
    }
}
