namespace ZentrikFootball;

/// <summary>How a player waits for the snap.</summary>
public enum StanceAnimation
{
    NoStance = -1, LinemanBeforePlay, QBUnderCenter, WRBeforePlay, LBBeforePlay, KickerBeforePlay, DBBeforePlay, HolderBeforePlay,
    QBShotgun, RBBeforePlay,
}
