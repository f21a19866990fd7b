using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class PauseTests : MatchFixture
{
    const string CallPunt = "key Down Down Down Down Down Down Down Down Down Down Enter 2;wait 2";

    /// <summary>What a pause must keep as it is.</summary>
    static (Vector3, float, string, string, bool) State => (Match.ballScript.trans.Position, Match.kickScript.GetKickPower(),
        Gui.clockTxt.Text, Gui.downAndDistTxt.Text, Gui.penaltyGUI.penaltyInformation.IsActive);

    [Theory]
    [InlineData("", "key Space")]
    [InlineData("key Space;wait 2.5", "")]
    public void A_punt_stands_still_in_a_pause_and_then_goes_on(string beforePause, string afterPause)
    {
        StartDown();
        Play($"{CallPunt};{beforePause}");
        PauseAndResume();
        Play($"{afterPause};until Select a formation");
        Assert.True(Game.IsPlayerOneOnDefense);
    }

    [Fact]
    public void The_space_bar_snaps_the_ball_though_the_mouse_lies_on_the_pause_button()
    {
        LineUp();
        Play("move 1496 40;wait .2;tap Space");
        Assert.True(Game.IsPlayActive);
        Assert.False(Game.HasScreenOverlay);
    }

    [Theory]
    [InlineData("wait .1")]
    [InlineData("until Accept;wait 1")]
    [InlineData("until Accept;wait 4.5")]
    public void A_flag_waits_in_a_pause_and_its_down_is_replayed_once(string beforePause)
    {
        StartDown(onOffense: false);
        Play("key G;wait .5");
        PenaltyManager.instance.CallPenalty(PenaltyType.Encroachment, MatchSide.User, MatchSide.User.RecordOf(20));
        PenaltyManager.instance.StopPlayBeforeSnap(1);
        Play(beforePause);
        PauseAndResume();
        Play("until Select a formation;key G");
        PauseAndResume();
        Assert.Equal("1st & 5", Gui.downAndDistTxt.Text);
        Session.StepUntil(static () => Game.IsPlayActive);
    }

    /// <summary>From the top, one step down and a press would spend a timeout.</summary>
    [Theory]
    [InlineData(2, "key Escape")]
    [InlineData(2, "click Player statistics;wait 1;key Escape;wait 1;key Escape")]
    [InlineData(3, "key Escape")]
    [InlineData(4, "key Escape")]
    [InlineData(5, "key Escape")]
    [InlineData(7, "key Enter")]
    public void The_focus_returns_to_the_button_that_led_out_of_the_pause_menu(int steps, string wayBack)
    {
        StartDown();
        Play($"key Escape;wait 1;key {string.Join(' ', Enumerable.Repeat("Down", steps))}");
        var link = WidgetHost.Current.Focus.Current;
        Play($"key Enter;wait 1;{wayBack};wait 1");
        Assert.Same(link, WidgetHost.Current.Focus.Current);
        Play("key Escape;wait 1;key Escape;wait 1");
        Assert.Same(Gui.pauseWindow.pw_firstBtnSelected, WidgetHost.Current.Focus.Current);
    }

    void PauseAndResume()
    {
        Play("key Escape");
        var paused = State;
        Play("wait 6");
        Assert.Equal(paused, State);
        Play("click Resume");
    }
}
