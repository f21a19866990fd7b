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
}
