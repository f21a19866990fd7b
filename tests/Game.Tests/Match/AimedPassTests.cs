namespace ZentrikFootball.Tests;

public sealed class AimedPassTests
{
    [Theory]
    [InlineData(PlayTypeSpecific.NormalPass)]
    [InlineData(PlayTypeSpecific.PlayAction)]
    public void A_click_throws_into_the_circle_under_the_pointer(PlayTypeSpecific kind)
    {
        using var match = new StagedMatch(aimsPasses: true);
        match.Situation(userHasBall: true, 20);
        match.Snap(Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).OfType<PlayDataOff>()
            .First(play => play.playTypeSpecific == kind));
        match.Until(() => match.Players.passCircleGO.IsActive);
        match.World.Run(.3f);

        var spot = new Vector3(4, 0, 26);
        match.World.Devices.PostPointer(match.Director.mainCamera.ToScreen(spot).AsVector2());
        match.World.Devices.PostPointer(PointerButton.Left, true);
        match.Until(() => match.Players.throwStarted);

        Assert.InRange(Vector3.Distance(spot, match.Players.passDestination with { Y = 0 }), 0, 1.5f);
    }

    [Fact]
    public void An_accurate_passer_has_a_smaller_circle_to_hit()
    {
        using var match = new StagedMatch(aimsPasses: true);
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Until(() => match.Players.passCircleGO.IsActive);
        float Size(int accuracy)
        {
            Game.OffensiveQB.throwingAccuracy = accuracy;
            match.World.Run(.6f);
            return match.Players.passCircleTrans.LocalScale.X;
        }

        Assert.True(Size(99) < Size(40));
    }
}
