/*
 * Holds the numbered clip sets for the ball, the players, the crowd and the whistle, and hands out
 * clips without playing them. The getters without an argument go through AudioManager, which draws
 * a number, loads that clip on first request and keeps it in the set. ClipPreloader walks Sets to
 * do that loading ahead of the plays.
 */
namespace ZentrikFootball;

/// <summary>The sound effects of the ball and the players, who play them on their own sources.</summary>
public sealed class GameAudio : Component
{
    public const string rootFolder = "gameaudio/";

    /// <summary>
    /// Each count must match the numbered files: 3 for BALL_CAUGHT asks for
    /// gameaudio/BALL_CAUGHT/01 to 03, and a missing one yields null.
    /// </summary>
    readonly AudioPath
        ballCaught = new(rootFolder + "BALL_CAUGHT", 3),
        ballHitGround = new(rootFolder + "BALL_HITGROUND", 1),
        ballKicked = new(rootFolder + "BALL_KICKED", 2),
        block = new(rootFolder + "BLOCK", 9),
        crowdBoo = new(rootFolder + "CROWD_BOO", 1),
        crowdCheer = new(rootFolder + "CROWD_CHEER", 1),
        crowdDisappointed = new(rootFolder + "CROWD_DISAPPOINTED", 1),
        runWithBall = new(rootFolder + "RUN_WITH_BALL", 1),
        tackle = new(rootFolder + "TACKLE", 10),
        whistle = new(rootFolder + "WHISTLE", 1);

    /// <summary>
    /// A set left out here still plays, but its clips are then loaded when first drawn.
    /// </summary>
    public IEnumerable<AudioPath> Sets =>
        [ballCaught, ballHitGround, ballKicked, block, crowdBoo, crowdCheer, crowdDisappointed, runWithBall, tackle, whistle];

    public AudioClip? GetBallCaughtSound() => AudioManager.GetRandomClip(ballCaught);

    public AudioClip? GetBallHitGroundSound() => AudioManager.GetRandomClip(ballHitGround);

    public AudioClip? GetBallKickedSound() => AudioManager.GetRandomClip(ballKicked);

    public AudioClip? GetBlockSound() => AudioManager.GetRandomClip(block);

    public AudioClip? GetCrowdBooSound() => AudioManager.GetRandomClip(crowdBoo);

    public AudioClip? GetCrowdCheerSound() => AudioManager.GetRandomClip(crowdCheer);

    public AudioClip? GetCrowdDisappointedSound() => AudioManager.GetRandomClip(crowdDisappointed);

    public AudioClip? GetRunWithBallSound() => AudioManager.GetRandomClip(runWithBall);

    /// <summary>
    /// Draws from all ten whatever the force of the hit; the overload takes a chosen number and
    /// gives null outside 1 to 10.
    /// </summary>
    public AudioClip? GetTackleSound() => AudioManager.GetRandomClip(tackle);

    /// <param name="index">1 is the hardest hit, 2 the softest.</param>
    public AudioClip? GetTackleSound(int index) => AudioManager.GetAudioClip(tackle, index);

    public AudioClip? GetWhistleSound() => AudioManager.GetRandomClip(whistle);
}
