using System;

namespace ZentrikFootball;

// How long a defender takes to read a run, and to get over his receiver's cut. Both are counted in thirtieths of a game second.
public sealed partial class PlayerAI
{
    const float baseTimerCountdown = 30;

    /// <summary>Thirtieths of a second between two decisions.</summary>
    internal const float ThirtiethsPerDecision = GameTick.Length * MatchManager.aiActionInterval * baseTimerCountdown;

    /// <summary>Thirtieths of a second.</summary>
    const int MinReaction = 5, MaxReaction = 70;

    /// <summary>Thirtieths of a second until he pursues a runner.</summary>
    float reactionTimer;

    /// <summary>Thirtieths of a second for which he stays beaten after his receiver's cut; below 0 he is free.</summary>
    float stunDur;

    /// <summary>He reads a run, and gets over his receiver's cut.</summary>
    void CountReaction()
    {
        if (reactionTimer > 0)
        {
            reactionTimer -= ThirtiethsPerDecision;
            killBH |= reactionTimer <= 0 || IsRunnerThrough;
        }
        if (stunDur >= 0)
            stunDur -= ThirtiethsPerDecision;
    }

    /// <summary>However slowly he reads a run, he doesn't stand and watch a runner who is through the line.</summary>
    bool IsRunnerThrough
    {
        get
        {
            const float Near = 5 * FieldObjectsManager.ONE_YARD_LENGTH;
            return Carrier is { onOffense: true } runner && runner.Location.Z > match.ballOn
                && (DistanceTo(runner) < Near || runner.Location.Z > Location.Z);
        }
    }

    /// <summary>The ball has gone to a runner, or the quarterback has become one.</summary>
    public void DetectHandoff()
    {
        speedMod = 0;
        if (play.playType == PlayType.Pass)
        {
            killBH = true;
            return;
        }
        reactionTimer = Math.Clamp(DrawReaction() / (1 + TimesBeatenBy(Carrier!)) + MinReaction, 1, MaxReaction);
        if (defType != DefenseType.Blitz && !isEngagedInBlock)
            StopLeavingRunner();
    }

    /// <summary>Until he has read the run he watches it. He covers nobody any more, and must not run on to where he was going.</summary>
    void StopLeavingRunner()
    {
        const float BrakingDistance = 1.2f;
        if (Carrier is { } runner && Vector3.Distance(target, runner.Location) > DistanceTo(runner) && DistanceTo(target) > BrakingDistance)
            target = Location + DirectionTo(target) * BrakingDistance;
    }

    int DrawReaction()
    {
        if (Location.Z < match.ballOn + 1)
            return 1;
        var lapse = random.Int(0, 100 - awareness);
        var byDifficulty = Difficulty.Reaction(Side, lapse);
        if (defType == DefenseType.ManCoverage && coverageOn && coverageOn.Location.Z < match.ballOn)
            return Game.IsPlayerVsAI ? byDifficulty : lapse;
        // A string of passes lulls him.
        return Game.IsPlayerVsAI && !onUserTeam ? byDifficulty : Math.Min(10, Quarterback.Side.TeamStats.conseqPassPlays) + 2 * lapse;
    }

    /// <summary>Thirtieths of a second for which a receiver's cut freezes the defender who covers him.</summary>
    public static int GetStunDuration(int agility) => Math.Clamp((int)MathF.Ceiling((130 - agility) / 25f), 1, 3);
}
