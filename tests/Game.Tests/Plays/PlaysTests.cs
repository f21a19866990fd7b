using System.Reflection;

namespace ZentrikFootball.Tests;

public sealed class PlaysTests : IDisposable
{
    readonly World world = new();
    readonly Plays plays;

    public PlaysTests()
    {
        new SceneObject("Depth charts").Add<DepthChartManager>();
        plays = new SceneObject("Plays").Add<Plays>();
        world.Step();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_member_of_the_library_is_there()
    {
        var members = typeof(Plays).GetFields(BindingFlags.Public | BindingFlags.Instance);

        Assert.All(members, member => Assert.NotNull(member.GetValue(plays)));
        var sets = members.Select(member => member.GetValue(plays)).OfType<FormationData>().ToList();
        Assert.Equal((60, 1745), (sets.Count, sets.Sum(set => set.GetNumberOfPlaysInFormation())));
    }

    // The counts need the right layouts, names, order, concepts and filing all at once.
    [Theory]
    [InlineData("AIR RAID", 25, 13, 13, 31, 271, 30, 9)]
    [InlineData("POWER RUN", 122, 52, 172, 39, 199, 14, 1)]
    [InlineData("WEST COAST", 25, 33, 100, 26, 141, 7, 1)]
    [InlineData("PISTOL", 25, 25, 13, 42, 266, 22, 1)]
    [InlineData("SINGLEBACK", 25, 22, 13, 33, 221, 16, 1)]
    [InlineData("ALL", 122, 60, 172, 71, 459, 50, 9)]
    public void The_computer_finds_offensive_plays_for_every_situation(string playbook, params int[] expected)
    {
        plays.SetOffensivePlaybookP2(playbook.ToLowerInvariant());

        List<PlayDataOff>[] categories = [
            plays.GetPlayCategory_Goal(false), plays.GetPlayCategory_ShortRun(false), plays.GetPlayCategory_ShortPass(false),
            plays.GetPlayCategory_MidRun(false), plays.GetPlayCategory_MidPass(false), plays.GetPlayCategory_LongPass(false),
            plays.GetPlayCategory_Bomb(false)];
        Assert.Equal(expected, categories.Select(category => category.Count));
        Assert.Empty(plays.GetPlayCategory_Goal(true));
    }

    [Theory]
    [InlineData("FOUR THREE", 16, 26, 46, 6, 10, 4, 3)]
    [InlineData("THREE FOUR", 16, 30, 40, 15, 4, 4, 3)]
    [InlineData("ALL", 16, 35, 50, 15, 14, 4, 3)]
    public void The_computer_finds_defensive_plays_for_every_situation(string playbook, params int[] expected)
    {
        plays.SetDefensivePlaybookP1(playbook);

        List<PlayDataDef>[] categories = [
            plays.GetPlayCategory_DefensiveGoal(true), plays.GetPlayCategory_DefensiveShortRun(true),
            plays.GetPlayCategory_DefensiveShortPass(true), plays.GetPlayCategory_DefensiveMidRun(true),
            plays.GetPlayCategory_DefensiveMidPass(true), plays.GetPlayCategory_DefensiveLongPass(true),
            plays.GetPlayCategory_DefensivePrevent(true)];
        Assert.Equal(expected, categories.Select(category => category.Count));
    }

    [Fact]
    public void An_unknown_playbook_name_is_logged_and_replaced()
    {
        plays.SetOffensivePlaybookP1("SPREAD");
        plays.SetOffensivePlaybookP2(null);

        Assert.Same(plays.playbook_Singleback, plays.offPlaybookP1);
        Assert.Same(plays.playbook_AllOffPlays, plays.offPlaybookP2);
        Assert.Contains(
            world.Log.Lines, line => line.Text == "No Offensive Playbook Found For Player 1 With Name: SPREAD. Setting default playbook.");
    }

    [Fact]
    public void Formations_follow_the_depth_chart_without_being_told()
    {
        var chart = DepthChartManager.self.userDepthChart;
        chart.kickoffPlayers[6] = 52;

        Assert.Equal(52, plays.kickoffForm.GetPlayers(true)[6]);
        Assert.Same(plays.kickoffForm.GetUserPlayers(), plays.onsideKickForm.GetUserPlayers());
        Assert.Equal(28, plays.kickoffForm.GetPlayers(false)[6]);
    }

    [Fact]
    public void A_defense_lines_up_as_the_offensive_formation_asks()
    {
        var shift = plays.iForm_Normal.GetDefensiveFormationVariation();

        Assert.Equal((6, 8), (plays.fourThreeForm.GetXLocations(shift)[8], plays.fourThreeForm.GetZLocations(shift)[8]));
        Assert.Equal((6, 9), (plays.fourThreeForm.GetXLocations(0)[8], plays.fourThreeForm.GetZLocations(6)[8]));
        Assert.Same(plays.kickRetForm.GetXLocations(), plays.kickRetForm.GetXLocations(3));
    }

    [Theory]
    [InlineData(1.5f, DropbackType.ThreeStep, DropbackType.Kneel)]
    [InlineData(2, DropbackType.FiveStep, DropbackType.Kneel)]
    public void Drops_are_short_near_the_own_goal_line(float yards, DropbackType pass, DropbackType kneel)
    {
        MatchManager.instance.PlaceBall(yards * FieldObjectsManager.ONE_YARD_LENGTH, 0);
        var fiveStep = plays.iFormPlays_Normal.GetPlays().Cast<PlayDataOff>()
            .First(play => play.GetPlayType() == PlayType.Pass && play.playConcept == PlayConcept.Deep_Pass);

        Assert.Equal(pass, fiveStep.GetDropbackType());
        Assert.Equal(kneel, ((PlayDataOff)plays.clockManagementPlays.GetPlay(0)!).GetDropbackType());
    }

    [Fact]
    public void The_card_of_a_flipped_play_is_its_mirror_image()
    {
        const int Width = 276;
        var mirrored = Draw(isFlipped: false).Chunk(Width).SelectMany(static row => row.Reverse());
        Assert.All(mirrored.Zip(Draw(isFlipped: true)), // but for the smoothing of edges
            static pixels => Assert.Equal(pixels.First.R, pixels.Second.R, tolerance: 30f));

        Pixel[] Draw(bool isFlipped) => Picture.Draw(Width, 200, canvas => PlayDiagram.Draw(
            canvas, new(0, 0, Width, 200), plays.kickReturnPlays, plays.kickReturnPlays.GetPlay(0)!, isFlipped)).Pixels;
    }

    [Fact]
    public void Validation_names_the_plays_that_break_a_rule()
    {
        plays.RunPlayValidation_Off();

        var reports = world.Log.Lines.Select(line => line.Text).Where(text => text.StartsWith("There is an error with: ")).ToList();
        Assert.Equal([
            "MISDIRECTION: INVALID PLAY CONCEPT - SHOULD BE MISDIRECTION",
            "HB TOSS: INVALID PLAY CONCEPT - SHOULD BE OUTSIDE RUN",
            "TOSS WEAK: INVALID PLAY CONCEPT - SHOULD BE OUTSIDE RUN",
            "COUNTER LEAD: INVALID PLAY CONCEPT - SHOULD BE MISDIRECTION",
            "POWER O: INVALID PLAY CONCEPT - SHOULD BE OUTSIDE RUN",
            "HB TOSS WEAK: INVALID PLAY CONCEPT - SHOULD BE OUTSIDE RUN"],
            reports.Where(text => text.Contains(": GOALLINE ")).Select(text => text.Split("  -  ")[1].Replace("\n     ", ": ")));
        Assert.Equal([5, 5, 1, 0, 2, 1, 4], new[] { "SINGLE BACK   SLOT", "SINGLE BACK   TRIO 4WR", "PISTOL   ACE", "EMPTY",
            "SHOTGUN   SPREAD 5WR", "HAIL MARY", "CLOCK CONTROL" }
            .Select(set => reports.Count(text => text.StartsWith($"There is an error with: {set} "))));
        Assert.DoesNotContain(reports, text => text.Contains("DUPLICATE"));
    }

    [Fact]
    public void A_second_library_leaves_the_first_alone()
    {
        var second = new SceneObject("Second").Add<Plays>();
        world.Step();

        Assert.Same(plays, Plays.self);
        Assert.True(plays);
        Assert.False(second);
    }
}
