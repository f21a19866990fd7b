namespace ZentrikFootball.Tests;

/// <summary>A club pays for speed, so each point of it has to show on the field.</summary>
public sealed class RunningSpeedTests : IDisposable
{
    static readonly int[] ratings = [65, 75, 85, 90, 95, 99];

    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    [Theory]
    [InlineData("Speed")]
    [InlineData("HasBall")]
    [InlineData("TracksBall")]
    public void A_better_rating_and_a_sprint_make_a_player_faster(string doing)
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass);
        var player = MatchSide.User.Eleven[10];
        player.anim.SetBool(Parameter.PlayActive, true);
        var runs = ratings.SelectMany(rating => new[] { Run(player, rating, false, doing), Run(player, rating, true, doing) })
            .OrderBy(static run => run.Playback).ToList();

        Assert.Equal(1.3f, runs[^1].Playback);
        for (var i = 1; i < runs.Count; i++)
            if (runs[i].Playback > runs[i - 1].Playback)
                Assert.True(runs[i].Speed > runs[i - 1].Speed + .01f, $"{runs[i - 1]} is as fast as {runs[i]}");
    }

    [Theory]
    [InlineData(65)]
    [InlineData(90)]
    public void A_defender_loses_nothing_by_sprinting_early_in_a_play(int agility)
    {
        match.Situation(userHasBall: false, 20);
        match.LineUp(match.Pass);
        var defender = MatchSide.User.Eleven[10];
        defender.anim.SetBool(Parameter.PlayActive, true);
        defender.agility = agility;
        foreach (var rating in ratings)
            Assert.True(Run(defender, rating, true, "Speed").Playback >= Run(defender, rating, false, "Speed").Playback, $"Speed {rating}");
    }

    [Fact]
    public void A_back_who_has_faked_a_run_gets_to_a_pass_as_fast_as_any_receiver()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.PlayAction);
        float Track(PlayerAI player)
        {
            player.anim.SetBool(Parameter.PlayActive, true);
            return Run(player, 85, false, "TracksBall").Speed;
        }

        Assert.Equal(Track(Game.Offense.Eleven.Last(static player => player != Game.HandoffTarget)), Track(Game.HandoffTarget), .01f);
    }

    /// <summary>Lets him run straight ahead, and measures his speed once he is up to it.</summary>
    (int Rating, bool Sprints, float Playback, float Speed) Run(PlayerAI player, int rating, bool sprints, string doing)
    {
        player.trans.Place(new(10, 0, 0), Quaternion.Identity);
        player.speed = rating * PlayerAI.SpeedPerPoint;
        player.sprint = PlayerAI.SprintTicks;
        player.SetIsSprinting(sprints);
        var from = 0f;
        for (var frame = 0; frame < PlayerAI.SprintTicks; frame++)
        {
            if (frame == PlayerAI.SprintTicks - 30)
                from = player.trans.Position.Z;
            player.SetTarget(player.trans.Position + Vector3.UnitZ * 5);
            player.MovementManagement();
            player.anim.SetBool(Animator.Hash(doing), true);
            match.World.Step();
        }
        return (rating, sprints, player.anim.PlaybackSpeed, (player.trans.Position.Z - from) / (30 * match.World.Clock.Delta));
    }
}
