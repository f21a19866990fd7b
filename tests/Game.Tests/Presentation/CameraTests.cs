namespace ZentrikFootball.Tests;

public sealed class CameraTests : IDisposable
{
    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    [InlineData(47)]
    public void The_sideline_camera_shows_a_carrier_beside_it_from_in_front_of_the_stands(float depth)
    {
        match.Situation(userHasBall: true, 24);
        match.Director.cameraScript.SetCameraType(CameraType.Coach);
        match.Snap(match.Run);
        var carrier = match.Players.Carrier!;
        for (var frame = 0; frame < 3 * Clock.FramesPerSecond; frame++)
        {
            carrier.SetPosition(new(-12, 0, depth));
            match.World.Step();
        }

        var camera = match.Director.mainCamera;
        var place = camera.Transform.Position;
        var fromMidfield = new Vector2(place.X, place.Z - Field.Midfield) * Field.MetresPerUnit;
        var outline = StadiumPlan.Load(PersistentData.stadiumSet.sceneName)!.Outline;
        Assert.Equal(fromMidfield, outline.MoveInside(fromMidfield, 1));
        var (feet, head) = (camera.ToScreen(carrier.trans.Position), camera.ToScreen(carrier.trans.Position + Vector3.UnitY));
        Assert.InRange(feet.X / camera.Size.X, .2f, .8f);
        Assert.InRange((head.Y - feet.Y) / camera.Size.Y, .06f, .2f);
    }

    [Fact]
    public void The_camera_travels_behind_the_statistics_of_halftime()
    {
        var camera = match.Director.cameraScript;
        camera.BeginHalfTimePan();
        GUIManager.instance.ShowHalftime();
        match.World.Run(1);
        var start = camera.trans.Position;
        match.World.Run(5);

        Assert.Equal(0, match.World.Clock.Delta);
        Assert.True(Vector3.Distance(start, camera.trans.Position) > 1);
    }
}
