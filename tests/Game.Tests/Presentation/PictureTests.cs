namespace ZentrikFootball.Tests;

/// <summary>What has to be in the picture for a person to play by it.</summary>
public sealed class PictureTests
{
    static bool IsInPicture(Vector3 place)
    {
        var camera = MatchManager.instance.mainCamera;
        var seen = camera.ToScreen(place);
        return seen.Z > 0 && Vector2.Clamp(seen.AsVector2(), Vector2.Zero, camera.Size) == seen.AsVector2();
    }

    [Fact]
    public void Every_player_wears_his_own_number()
    {
        using var match = new StagedMatch();
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        Assert.All(match.Players.Everyone, static player =>
            Assert.EndsWith($" {player.Side.Roster.lastName[player.indexOnTeam]}{player.Side.Roster.number[player.indexOnTeam]}",
                ((Picture)player.uniManager.upperBodyRenderer.Material.MainTexture!).Name, StringComparison.OrdinalIgnoreCase));
    }

    [Fact]
    public void The_passer_sees_his_receivers_and_then_the_catch_from_near()
    {
        var approaches = new List<float>();
        using var match = new StagedMatch();
        var passes = Plays.self.GetPlayCategory_MidPass(true).Where(static play => play.playTypeSpecific == PlayTypeSpecific.NormalPass);
        foreach (var (index, play) in passes.Take(4).Index())
        {
            match.Situation(userHasBall: true, 20,
                hash: index % 2 == 0 ? FieldObjectsManager.LEFT_HASH_XPOS : FieldObjectsManager.RIGHT_HASH_XPOS);
            match.LineUp(play);
            match.World.Run(3); // the camera comes back from the last catch
            match.Director.SnapBall(default);
            match.Until(static () => Game.BallHolderIsNotNull);
            foreach (var rusher in Game.Defense.Eleven)
                rusher.SetPosition(rusher.trans.Position + Vector3.UnitZ * 12);
            var receivers = Game.Offense.Receivers.Where(static player => player.blockType == BlockType.None).ToList();
            var hidden = 0;
            for (; match.Director.playTimer < 120; match.World.Step())
                hidden += receivers.Count(static receiver => !IsInPicture(receiver.trans.Position + Vector3.UnitY));
            // One may touch the edge for a moment.
            Assert.True(hidden < 10, $"{play.playName}: receivers are out of the picture for {hidden} frames.");

            match.Players.ThrowBallTo(MatchUIManager.instance.receiverButtons.Index()
                .MaxBy(static button => button.Item.assignedRec?.trans.Position.Z ?? 0).Index);
            match.Until(static () => Game.BS_IsInAirPass);
            var farthest = DistanceToLanding();
            for (; Game.BS_IsInAirPass && Game.IsPlayActive; match.World.Step())
                Assert.True(IsInPicture(match.Players.passDestination));
            approaches.Add(DistanceToLanding() / farthest);

            if (Game.IsPlayActive)
                match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }
        // A camera that only follows the ball stays about two thirds as far away.
        Assert.InRange(approaches.Average(), 0, .55f);

        float DistanceToLanding() => Vector3.Distance(match.Director.mainCamera.Transform.Position, match.Players.passDestination);
    }
}
