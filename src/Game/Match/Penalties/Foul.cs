using static ZentrikFootball.PenaltyDownResult;
using static ZentrikFootball.PenaltyTime;

namespace ZentrikFootball;

/// <summary>An entry of the penalty catalogue.</summary>
/// <param name="Rarity">A player's chance of committing a rolled foul is divided by this.</param>
sealed record Foul(string Text, PenaltyType Type, bool ByOffense, int Yards, PenaltyTime Time, PenaltyDownResult Result, float Rarity = 1)
{
    public static readonly Foul
        FalseStart = new("False Start", PenaltyType.FalseStart, true, -5, PrePlay, Repeat, Rarity: 8),
        Encroachment = new("Encroachment", PenaltyType.Encroachment, false, 5, PrePlay, Repeat),
        DelayOfGame = new("Delay of Game", PenaltyType.DelayOfGame, true, -5, PrePlay, Repeat),
        Offsides = new("Offsides", PenaltyType.Offsides, false, 5, DuringPlay, Repeat, Rarity: 5),
        Holding = new("Holding", PenaltyType.Holding, true, -10, DuringPlay, Repeat, Rarity: 16),
        OffensiveInterference = new("Pass Interference", PenaltyType.PassInterference, true, -10, PostPlay, Repeat),
        DefensiveInterference = new("Pass Interference", PenaltyType.PassInterference, false, 15, PostPlay, FirstDown, Rarity: 3),
        Facemask = new("Facemask", PenaltyType.Facemask, false, 15, PostPlay, FirstDown),
        IllegalForwardPass = new("Illegal Forward Pass", PenaltyType.IllegalForwardPass, true, -5, DuringPlay, Repeat),
        KickoffOutOfBounds = new("Kickoff Out of Bounds", PenaltyType.KickoffOutOfBounds, true, 0, DuringPlay, FirstDown),
        IntentionalGrounding = new("Intentional Grounding", PenaltyType.IntentionalGrounding, true, -10, DuringPlay, LossOfDown);

    public Penalty By(MatchSide side, PlayerCharacteristics player) =>
        new(Text, ByOffense ? "Offense" : "Defense", Yards, Time, Type, Result, side, player);
}
