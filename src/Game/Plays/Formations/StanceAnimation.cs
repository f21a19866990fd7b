namespace ZentrikFootball;

/// <summary>How a man waits for the snap.</summary>
public enum StanceAnimation
{
    NoStance = -1, LinemanBeforePlay, QBUnderCenter, WRBeforePlay, LBBeforePlay, KickerBeforePlay, DBBeforePlay, HolderBeforePlay,
    QBShotgun, RBBeforePlay,
}
