namespace ZentrikFootball.Tests;

public sealed class InterceptionTests : IDisposable
{
    const int Passes = 8;

    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    static PlayerAI Safety => MatchSide.User.Eleven[9];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_users_defender_alone_under_the_ball_gets_his_chance(bool isSteeredThere)
    {
        var chances = 0;
        for (var pass = 0; pass < Passes; pass++)
        {
            match.Situation(userHasBall: false, 15 + pass);
            match.Snap(match.Pass);
            // Or the rush may get to the passer first.
            foreach (var rusher in Game.Defense.Eleven)
                rusher.SetPosition(rusher.trans.Position + Vector3.UnitZ * 15);
            match.Until(static () => Game.BS_IsInAirPass);
            LeaveAloneUnderBall(isSteeredThere ? new(0, 0, 1.5f) : default);
            match.World.Devices.PostKey(Key.S, isSteeredThere);
            match.Until(() => HasArrived || !Game.BS_IsInAirPass);
            match.World.Devices.PostKey(Key.S, false);
            match.Until(static () => !Game.IsPassInAir || Game.IsPlayInactive);
            if (Safety.hasAttemptedCatch || match.Players.Carrier == Safety)
                chances++;
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }

        Assert.InRange(chances, Passes - 1, Passes);
    }

    [Fact]
    public void A_defender_keeps_a_users_reach_only_while_he_is_steered()
    {
        match.Situation(userHasBall: false, 15);
        match.Snap(match.Pass);
        match.Until(static () => Game.BS_IsInAirPass);
        var reach = ArmReach;
        LeaveAloneUnderBall(default);
        match.Until(() => ArmReach > reach);
        MatchSide.User.Control.Take(UserControl.Nobody);

        Assert.Equal(reach, ArmReach);
    }

    static float ArmReach => Safety.rigidbd.Parts.Max(static part => part.Reach);

    bool HasArrived => Safety.trans.Position.Z < match.Players.passDestination.Z + .4f;

    void LeaveAloneUnderBall(Vector3 offset)
    {
        var landing = match.Players.passDestination with { Y = 0 };
        foreach (var player in match.Players.Everyone.Where(static player => player != Safety && !player.IsQB))
            player.SetPosition(new(landing.X > 0 ? -12 : 12, 0, player.trans.Position.Z));
        Safety.SetPosition(landing + offset);
        Safety.ResetSpeedFloat();
        MatchSide.User.Control.Take(Safety.indexInFormation);
    }
}
