namespace ZentrikFootball;

public sealed partial class AudioManager : SingletonBehaviour<AudioManager>
{
    public static AudioManager self => instance;
    public CommentaryManager commentary = new();
    public QBAudio qbAudio = new();
    public static void Build() => new SceneObject("Audio").Add<AudioManager>();
}

public sealed partial class FanManager { public static void Configure(StadiumSet stadium) { } }

public sealed partial class DownAndDistanceMarker : Component
{
    public void SetDownMarker() { }
    public void Hide() { }
}

public sealed partial class QBAudio
{
    public void PlayAudible() { }
    public void PlayCadence() { }
    public void PlayCrowdCheer() { }
    public void PlaySnap() { }
}

public sealed partial class CommentaryManager
{
    public AnnouncerAudio announcer = new();
    public AnalystAudio analyst = new();
    public PlayerAI? offPlayerReference, defPlayerReference;
    public float tackledAtPos;
    public bool defenseBlitzed, setRunType, sacked;
    public void ClearQueue() { }
    public void DetermineReceiverOpenness() { }
    public void ForceLoadAudioPaths() { }
    public void PlayHalftimeReportSequence() { }
    public void PlayPlayerOfGame(bool onUserTeam, int indexOnTeam) { }
    public void PlayWeatherReportSequence() { }
    public void ResetCommentVariables() { }
    public void SetPassType(PlayerAI receiver) { }
    public void SetRunType() { }
}

public sealed partial class AnnouncerAudio
{
    public float caughtKickAtPos;
    public void AddPlayEndingAddition() { }
    public void BeforePlay_AudibleSelection() { }
    public void PlayBlitz() { }
    public void PlayCallingTimeout(bool userTeam, int timeOutsLeft) { }
    public void PlayCommentAfterPlaySelection() { }
    public void PlayCommentOnPass() { }
    public void PlayCompletedPass() { }
    public void PlayDiving() { }
    public void PlayEndOfGame() { }
    public void PlayEndOfQuarter() { }
    public void PlayFailedFourthDown() { }
    public void PlayFailedTwoPoint() { }
    public void PlayFlagAfterPlay() { }
    public void PlayFlagThrown() { }
    public void PlayHandoff(bool toss) { }
    public void PlayIncompletePass() { }
    public void PlayKickFieldGoalOrPAT() { }
    public void PlayKickoffKicked(Vector3 destination, float angle) { }
    public void PlayKickoffOutOfBounds() { }
    public void PlayMadeFieldGoal() { }
    public void PlayMadeTwoPoint() { }
    public void PlayMissedFieldGoal() { }
    public void PlayPuntBall() { }
    public void PlayPuntGoesIntoEndzone() { }
    public void PlayPuntOutOfBounds() { }
    public void PlayQBDroppingBack() { }
    public void PlayQBInPocket() { }
    public void PlayQBScrambling() { }
    public void PlayRanOutOfBounds() { }
    public void PlayScoreUpdate(bool defenseScored, int points) { }
    public void PlayTackled() { }
    public void PlayTouchdown() { }
}

public sealed partial class AnalystAudio
{
    public void PlayChangeOfPossession() { }
    public void PlayCommentOnPlay_BallHolder() { }
    public void PlayCommentOnPlay_DownAndDist() { }
    public void PlayFumble() { }
    public void PlayInterception() { }
    public void PlayScoreUpdate(int points) { }
    public void PlayTouchdown() { }
}

public sealed partial class AudioManager { public GameAudio gameAudio = new(); public float GetGameSFXVolume() => 1; }
public sealed partial class QBAudio { public void PlayCrowdBoo() { } }
public sealed partial class AnalystAudio { public void PlayDroppedPass() { } }
public sealed partial class DownAndDistanceMarker { public void SetView(CameraType type) { } }
public sealed partial class GameAudio
{
    public AudioClip? GetTackleSound(int index = 0) => null;
    public AudioClip? GetBlockSound() => null;
    public AudioClip? GetRunWithBallSound() => null;
    public AudioClip? GetBallHitGroundSound() => null;
    public AudioClip? GetBallKickedSound() => null;
    public AudioClip? GetBallCaughtSound() => null;
}
public sealed partial class AnnouncerAudio
{
    public void PlayInterception(PlayerAI player) { }
    public void PlayFumble() { }
    public void PlayBrokenTackle() { }
    public void BeforePlay_ShiftDefensiveLine() { }
    public void BeforePlay_ShiftLinebackers() { }
    public void BeforePlay_ShiftingDB_Back() { }
    public void BeforePlay_HotRouteSelection() { }
    public void PlayDeflectedPass() { }
    public void PlayDroppedPass() { }
    public void PlayOnsideKickSuccessful() { }
    public void PlayCommentAfterCameraFlip() { }
}
