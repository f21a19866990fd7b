using ControllerSupport;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class TwoControllerTests : MatchFixture
{
    public TwoControllerTests()
    {
        Session.Step(2);
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        Play("pad 1 LeftStick;pad 2 LeftStick");
        Session.StartMatch(QuickMatchType.PlayerVsPlayer);
        Session.SkipToFirstDown(MatchSide.User);
    }

    [Fact]
    public void Losing_one_controller_pauses_a_live_play()
    {
        Play("pad 1 West;pad 2 West;wait 2;pad 1 South;wait .3;unplug 1;wait .1");
        Assert.True(Game.IsPlayActive);
        Assert.Equal(0, TimeScale);
    }

    [Fact]
    public void The_halftime_screen_is_still_there_after_sides_were_chosen_anew()
    {
        Gui.ShowHalftime();
        Play("unplug 2;wait .1;pad 2 LeftStick;until Choose sides;pad 1 Left;pad 2 Right;pad 1 South;click Resume");
        Assert.True(Gui.gameStatsWindow.IsActive);
    }

    [Fact]
    public void A_timeout_is_charged_to_whoever_opened_the_menu()
    {
        var timeouts = TimeoutManager.instance;
        Play("pad 2 Start;pad 2 Start;key Escape;click Call timeout");
        Assert.Equal((2, 3), (timeouts.userTimeouts, timeouts.compTimeouts));
        Play("pad 2 Start;click Call timeout");
        Assert.Equal((2, 2), (timeouts.userTimeouts, timeouts.compTimeouts));
    }

    [Fact]
    public void Resetting_the_video_page_keeps_the_controllers()
    {
        Play("click Pause;click Options;click Video;click Reset this page");
        Assert.True(UserManager.instance.IsControllerAttached(Player.Two));
    }
}
