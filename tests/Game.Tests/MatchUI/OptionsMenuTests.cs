namespace ZentrikFootball.Tests;

public sealed class OptionsMenuTests : MatchFixture
{
    const string OpenOnTitle = "until Press any key;key Space;click Options;click Settings;";

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    [Fact]
    public void Each_kind_of_control_survives_a_restart_and_a_reset_restores_only_its_page()
    {
        Play(OpenOnTitle);
        ClickSwitch("Sound effects");
        Play("click Video;click Medium;click Low");
        ClickSwitch("Full screen");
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
    public void Each_switch_of_a_match_does_what_it_says()
    {
        LineUp();
        var (field, ball) = (FieldObjectsManager.instance, Match.ballScript);
        // After a kickoff the clocks stand.
        Match.SetRunGameClock(true);
        Match.playclockTimeManager.runPlayClock = true;
        (string Switch, Func<bool> IsOn)[] effects =
        [
            ("Sound effects", () =>
            {
                ball.aud.Stop();
                ball.PlayBallSound(BallSound.Kicked);
                return ball.aud.IsPlaying || StadiumManager.instance.audioSrc.IsPlaying;
            }),
            ("Commentary", static () => AudioManager.self.commentary.GetAudioSource().Volume > 0),
            ("Cheerleaders", () => field.cheerleaders.ActiveSelf),
            ("Sideline players", () => field.sidelinePlayers.ActiveSelf),
            ("Accelerated clock", () =>
            {
                TimeManager.SetClockTimer(0);
                Match.playclockTimeManager.ResetPlayClock();
                Session.Step(30);
                return TimeManager.ClockTimer() > 2;
            }),
            ("Injuries", static () => PersistentData.injuriesOn),
        ];
        var switches = Gui.pauseWindow.optionsScript.SceneObject.AllInChildren<Toggle>(activeOnly: false);
        Toggle Find(string name) => switches.Find(toggle => toggle.SceneObject.Name == name)!;
        foreach (var (name, _) in effects)
        {
            Find(name).Choose(false);
            Find(name).Choose(true);
        }

        foreach (var (name, _) in effects)
        {
            Find(name).Choose(false);
            Assert.Equal([name], effects.Where(static effect => !effect.IsOn()).Select(static effect => effect.Switch));
            Find(name).Choose(true);
        }
    }

    [Fact]
    public void The_camera_goes_as_high_and_as_far_as_it_is_set()
    {
        StartDown();
        var sliders = Gui.pauseWindow.optionsScript.videoContent.AllInChildren<Slider>(activeOnly: false);
        Vector3 View(string slider, float value)
        {
            sliders.Find(control => control.SceneObject.Name == slider)!.Choose(value);
            Match.cameraScript.ForceUnflip();
            return Match.cameraScript.trans.Position;
        }

        var higher = View("Camera height", 1) - View("Camera height", 0);
        var nearer = View("Camera distance", 0) - View("Camera distance", 1);
        Assert.True(higher.Y > 1 && higher.Z == 0, $"{higher}");
        Assert.True(nearer.Z > 1 && nearer.Y == 0, $"{nearer}");
    }

    [Fact]
    public void Full_screen_is_remembered_when_the_window_switched_to_it_or_back()
    {
        Play("until Press any key");
        Session.World.Display.IsFullScreen = true;
        Play("wait .1;restart");
        Assert.True(Session.World.Display.IsFullScreen);

        Session.World.Display.IsFullScreen = false;
        Play("until Press any key;wait .1;restart");
        Assert.False(Session.World.Display.IsFullScreen);
    }

    [Fact]
    public void Players_are_hurt_only_while_the_option_is_on()
    {
        StartDown();
        Settings.InjuryFrequency = 1000; // on every play
        var quickMatch = SavedGameManager.self.exhibitionSettings;
        Play("key Escape;click Options;click Game");
        ClickSwitch("Injuries");
        Assert.Equal((true, true), (quickMatch.UseInjuries, IsSomebodyHurt()));
        ClickSwitch("Injuries");
        Assert.Equal((false, false, true), (quickMatch.UseInjuries, IsSomebodyHurt(), Settings.UseInjuries));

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
        Play("key Escape;click Options");
        ClickSwitch("Sound effects");
        Play("click Penalties");
        ClickSwitch("Facemask");
        Play("click Game;click Buttons over;click Aim with");
        Assert.Equal((false, false, true), (Match.soundOn, Match.buttonPassing, PenaltyManager.instance.optFacemask));
        Play("click Game speed;key Escape");
        Assert.Equal(0, TimeScale);
        Play("key Escape");
        Assert.Equal(.75f, TimeScale, tolerance: .01f);
    }

    /// <param name="row">Its name, since every switch says just "On" or "Off".</param>
    void ClickSwitch(string row) => Session.Click(
        Session.ReadTexts().Where(static visible => visible.Control is Toggle)
            .ToDictionary(static visible => visible.Control!.SceneObject.Name, static visible => visible.Position)[row]);
}
