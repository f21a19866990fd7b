using ControllerSupport;

namespace ZentrikFootball.Tests;

/// <summary>Controllers that come and go while one person plays, beside his keyboard and mouse.</summary>
public sealed class DeviceChangeTests : MatchFixture
{
    public DeviceChangeTests()
    {
        Session.Step(2);
        SavedGameManager.self.gameSettings.ignoreControllers = false;
    }

    string SnapHint => Session.ReadTexts().First(static text => text.Text == "Snap").Control!.Get<Label>()!.Glyph!.Text;

    static string ReceiverHint => ReceiverBindings.GlyphOf(0, Player.One).Text;

    [Theory]
    [InlineData("click Options", "Credits")]
    [InlineData("click Options;click Settings;click Video", "Graphics quality")]
    public void The_first_press_of_a_controller_leaves_the_open_page(string steps, string expected)
    {
        Play($"until Press any key;point 800 450;{steps};pad 1 LeftStick;wait .2");
        Assert.True(Session.Shows(expected));
    }

    [Fact]
    public void Any_controller_works_the_menus_and_two_players_are_numbered_as_they_joined()
    {
        Play("until Press any key;pad 1 South;pad 2 LeftStick;click Customize;click Teams;wait 1;pad 2 RightTrigger;wait .2");
        Assert.True(Session.Shows("Atlanta"));
        Play("pad 2 East;wait .2;click Play;click Quick match;click Two players;until Choose team;pad 2 LeftStick");
        Assert.Equal(Session.GetGamepad(1), UserManager.instance.GetUser(Player.One)?.Actions?.Device);
    }

    [Fact]
    public void A_stick_that_is_pushed_askew_steps_along_its_longer_axis()
    {
        Play("until Press any key;pad 1 South;wait .5;stick 1 .3 -.5;wait .05;stick 1 .5 -.85;wait .1;stick 1 0 0;wait .5");
        Assert.True(Session.Shows("Quick match"));
        Play("stick 1 .85 .5;wait .1;stick 1 0 0;wait .5");
        Assert.True(Session.Shows("Teams"));
    }

    /// <summary>A controller that was used before the match, or is plugged in during it.</summary>
    [Theory]
    [InlineData("pad 1 LeftStick")]
    [InlineData("")]
    public void Hints_follow_the_device_that_was_used_last(string before)
    {
        Play(before);
        LineUp();
        Assert.Equal(("Space", "1"), (SnapHint, ReceiverHint));
        Play("stick 1 .3 .3;wait .1");
        Assert.Equal(("Space", "1"), (SnapHint, ReceiverHint));
        Play("pad 1 LeftStick");
        Assert.Equal(("south", "south"), (SnapHint, ReceiverHint));
        Play("move 700 400;move 600 400;wait .1");
        Assert.Equal(("Space", "1"), (SnapHint, ReceiverHint));
    }

    [Theory]
    [InlineData("pad 2 South", 2)]
    [InlineData("pad 1 LeftStick;pad 1 East", 1)]
    [InlineData("key Escape", 0)]
    [InlineData("key Escape;wait 1;pad 2 LeftStick", 2)]
    [InlineData("pad 2 South;wait 1;pad 1 LeftStick;pad 1 Start;pad 1 East", 1)]
    public void Whoever_resumes_plays_on(string resume, int pad)
    {
        Play("pad 2 LeftStick;pad 1 LeftStick");
        StartDown(onOffense: false);
        Play("pad 1 West;wait 2;unplug 1;wait 1");
        Assert.Equal(0, TimeScale);
        Play(resume + ";wait 1");
        Assert.NotEqual(0, TimeScale);
        Assert.Equal(pad == 0 ? null : Session.GetGamepad(pad), UserManager.instance.GetUser(Player.One)?.Actions?.Device);
    }

    [Theory]
    [InlineData("South")]
    [InlineData("East")]
    public void A_spare_controller_that_closes_the_pause_menu_plays_on(string button)
    {
        Play("pad 2 LeftStick;pad 1 LeftStick");
        StartDown();
        Play($"pad 1 Start;wait 1;pad 2 {button};wait .1");
        Assert.NotEqual(0, TimeScale);
        Assert.Equal(Session.GetGamepad(2), UserManager.instance.GetController(Player.One));
    }

    [Fact]
    public void The_first_press_of_a_controller_snaps_no_ball()
    {
        LineUp();
        Play("pad 1 South");
        Assert.False(Game.IsPlayActive);
        Play("pad 1 South");
        Assert.True(Game.IsPlayActive);
    }

    [Fact]
    public void Keys_shift_defenders_beside_a_controller()
    {
        Play("pad 1 LeftStick");
        StartDown(onOffense: false);
        Play("pad 1 West;wait 2;key Tab;key X;wait .2;hold 1;hold A;wait .1");
        Assert.Contains(Game.Defense.Eleven, static player => player.anim.GetInteger(Parameter.Shift) != 0);
    }
}
