using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Where a kick comes down and how steeply it leaves, from the kick meter or from the computer's kicker.</summary>
/// <param name="Angle">Degrees above the ground.</param>
readonly record struct KickPlan(Vector3 Target, float Angle)
{
    /// <summary>A flatter kick loses power, length and spread.</summary>
    const float LowAngle = 45, LowestPunt = 30;

    /// <summary>From beyond these spots the computer kicks more softly, and punts for a corner.</summary>
    const float ShortKickSpot = 38, CoffinCornerSpot = 20;

    /// <summary>For each degree below <see cref="LowAngle"/>.</summary>
    const float PowerLostPerDegree = 2, SpreadLostPerDegree = .4f, LengthLostPerDegree = .3f;

    /// <summary>How far to the side a kick goes at the meter's full deflection.</summary>
    const float FieldGoalSpread = 10, KickSpread = 16;

    const float ComputerPuntAngle = 55, ComputerKickAngle = 50;

    /// <summary>The computer's aim is off by up to this; on a field goal by more at an easy difficulty.</summary>
    const float ComputerFieldGoalError = 2.4f, ComputerKickError = 8;

    /// <summary>How far from the middle a punt for the corner is aimed, and by how much it may miss.</summary>
    const float CornerX = 11, CornerError = 2;

    /// <summary>Power for each field unit of length, and the shortest lengths.</summary>
    const float KickoffPowerPerUnit = 3, KickPowerPerUnit = 3.75f, ShortestKickoff = 17, ShortestKick = 12;

    public static KickPlan FromMeter(int kickingPower, float meterPower, float meterAngle, float meterDirection, bool drifts = true)
    {
        var angle = Game.IsPunt ? MathF.Max(meterAngle, LowestPunt) : meterAngle;
        var flatness = MathF.Max(LowAngle - angle, 0);
        var spread = (Game.IsFG ? FieldGoalSpread : KickSpread) - SpreadLostPerDegree * flatness;
        var power = (2 * meterPower + kickingPower) / 3;
        if (Game.IsNotOnsidesKick)
            power -= PowerLostPerDegree * flatness;
        var target = FindTarget(Match.ballOnHash + spread * meterDirection, power, flatness);
        return new(drifts ? target + FindWindDrift(target, power) : target, angle);
    }

    public static KickPlan ForComputer(int kickingPower)
    {
        var ballOn = Match.ballOn;
        var power = (kickingPower + Dice.Int(95, 99)) / 2f;
        if (ballOn > ShortKickSpot)
            power -= MathF.Round(ballOn / 2.5f);
        var spread = Game.IsFG ? ComputerFieldGoalError + Match.Difficulty.FieldGoalError : ComputerKickError;
        var x = Dice.Float(-spread, spread);
        if (Game.IsPunt && ballOn > CoffinCornerSpot)
        {
            power -= (ballOn - CoffinCornerSpot) * 4 + Dice.Int(-Match.Difficulty.PuntError, Match.Difficulty.PuntError);
            x = (Dice.Chance(50) ? -CornerX : CornerX) + Dice.Float(-CornerError, CornerError);
        }
        var target = FindTarget(x, power, 0);
        if (Game.IsFG)
            target.X += FindMiddle(target.Z);
        return new(target, Game.IsPunt ? ComputerPuntAngle : ComputerKickAngle);
    }

    /// <summary>Where a kick from the hold through the middle of the goal comes down, well behind it.</summary>
    static float FindMiddle(float depth)
    {
        var hold = Ball.trans.Position.Z;
        return Match.ballOnHash * (1 - (depth - hold) / (BACK_OF_ENDZONE_NORTH - hold));
    }

    static Vector3 FindTarget(float x, float power, float flatness)
    {
        if (Game.IsOnsidesKick)
            return new(1 + power / 20, 0, Match.ballOn + 3 + power / 40);
        var depth = Match.ballOn + FindLength(power) - LengthLostPerDegree * flatness;
        return new(x, 0, Game.IsKickoff ? MathF.Min(depth, BACK_OF_ENDZONE_NORTH - 1) : depth);
    }

    static float FindLength(float power) => Game.IsKickoff
        ? MathF.Max(power / KickoffPowerPerUnit, ShortestKickoff)
        : MathF.Max(power / KickPowerPerUnit, ShortestKick);

    /// <summary>The nearer the goal line, the less the wind moves a kick; and an onside kick as much less as it flies shorter.</summary>
    static Vector3 FindWindDrift(Vector3 target, float power)
    {
        var drift = Match.windSpeed * (1 - MathF.Pow(Match.ballOn / GOAL_LINE, 3));
        var spot = new Vector3(Match.ballOnHash, 0, Match.ballOn);
        return Game.IsOnsidesKick ? drift * (Vector3.Distance(spot, target) / FindLength(power)) : drift;
    }
}
