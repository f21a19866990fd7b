namespace ZentrikFootball.Tests;

public sealed class OptionsMenuTests : MatchFixture
{
    const string OpenOnTitle = "until Press any key;key Space;click Options;click Settings;";

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    [Fact]
    public void Each_kind_of_control_survives_a_restart_and_a_reset_restores_only_its_page()
    {
        Play(OpenOnTitle + "click On;click Video;click Off #3;click Medium;click Low");
        Play("click Game;click Clock speed;key Right;key Escape;restart;" + OpenOnTitle);
        Assert.Equal((false, 0, 11), (Settings.SoundOn, Settings.GraphicsQuality, Settings.ClockSpeed));
        Assert.True(Session.World.Display.IsFullScreen);

        Play("click Video;click Reset this page");
        Assert.Equal((false, 1, 11), (Settings.SoundOn, Settings.GraphicsQuality, Settings.ClockSpeed));
        Assert.False(Session.World.Display.IsFullScreen);
        Play("click Audio;click Effects volume");
        Assert.True(Settings.SoundOn);
    }

    [Fact]
    public void Full_screen_is_remembered_when_the_window_switched_to_it()
    {
        Play("until Press any key");
        Session.World.Display.IsFullScreen = true;
        Play("wait .1;restart;until Press any key");
        Assert.True(Session.World.Display.IsFullScreen);
    }

    [Fact]
    public void Players_are_hurt_only_while_the_option_is_on()
    {
        StartDown();
        Settings.InjuryFrequency = 1000; // on every play
        Play("key Escape;click Options;click Game;click On #3");
        Assert.Equal((false, false), (Settings.UseInjuries, IsSomebodyHurt()));
        Play("click Off");
        Assert.Equal((true, true), (Settings.UseInjuries, IsSomebodyHurt()));

        static bool IsSomebodyHurt()
        {
            Array.Clear(MatchSide.User.Roster.injury);
            Array.Clear(MatchSide.Comp.Roster.injury);
            for (var play = 0; play < 5; play++)
                MatchInjuries.Roll(PlayEndType.Tackle);
            return MatchSide.User.Roster.injury.Concat(MatchSide.Comp.Roster.injury).Any(static injury => injury is not null);
        }
    }

    [Fact]
    public void A_change_in_a_match_holds_at_once_and_a_new_speed_when_play_resumes()
    {
        StartDown();
        Play("key Escape;click Options;click On;click Penalties;click On #10;click Game;click Buttons over;click Aim with");
        Assert.False(Match.soundOn || Match.buttonPassing || PenaltyManager.instance.optFacemask);
        Play("click Game speed;key Escape");
        Assert.Equal(0, TimeScale);
        Play("key Escape");
        Assert.Equal(.75f, TimeScale, tolerance: .01f);
    }
}
