namespace ZentrikFootball;

public enum PlayTypeSpecific
{
    NormalRun = 1, NormalPass, NormalKick, PlayAction, Draw, QB_Kneel, QB_Spike,
}
