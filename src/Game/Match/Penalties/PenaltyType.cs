namespace ZentrikFootball;

public enum PenaltyType
{
    None, Holding, FalseStart, PassInterference, Encroachment, Offsides, Facemask, DelayOfGame, IllegalForwardPass,
    KickoffOutOfBounds, IntentionalGrounding,
}
