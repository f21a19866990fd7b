using SDL;
using Vanta;
using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>Touches as SDL reports them, where the first finger is a mouse as well.</summary>
public sealed class TouchTests : MatchFixture
{
    readonly WindowInput input;

    public TouchTests() => input = new(Session.World);

    [Fact]
    public void One_finger_steers_while_another_taps_and_swipes_once()
    {
        LineUp();
        Tap(1, 1460, 846);
        Assert.True(Game.IsPlayActive);

        var heard = ListenForGestures();
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, 166, 670);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_MOTION, 400, 670);
        Tap(2, 900, 300);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_DOWN, 900, 300);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_MOTION, 1000, 280);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_MOTION, 1000, 100);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_UP, 1000, 100);
        Assert.Equal(["tap", NotificationIDs.swipeRight], heard);
        Assert.Equal(1, MobileControllerManager.instance.GetAnologInput().X);

        Touch(1, SDL_EventType.SDL_EVENT_FINGER_UP, 400, 670);
        Play("key F1");
        Assert.False(MobileControllerManager.instance.onScreenJoystick!.SceneObject.IsActive);
    }

    [Fact]
    public void A_thumb_keeps_the_stick_while_player_two_uses_his_controller()
    {
        Session.Step(2);
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        Play("pad 1 LeftStick;pad 2 LeftStick");
        Session.StartMatch(QuickMatchType.PlayerVsPlayer);
        Session.SkipToFirstDown(MatchSide.User);
        Play("pad 1 West;pad 2 West;wait 2");
        Tap(1, Find("Snap"));
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, 166, 670);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_MOTION, 400, 670);
        Play("stick 2 0 1;wait .2");
        Assert.True(Game.IsPlayActive);
        Assert.Equal(1, MobileControllerManager.instance.GetAnologInput().X);

        Play("stick 1 0 1;wait .2");
        Assert.False(MobileControllerManager.instance.onScreenJoystick!.SceneObject.IsActive);
    }

    /// <summary>Middle of the stick: 166, 670; its radius is 110. That of "Sprint": 1464, 700 and 80.</summary>
    [Theory]
    [InlineData(166, 670, true)]
    [InlineData(300, 670, true)] // just beside it
    [InlineData(330, 670, false)]
    public void A_thumb_steers_that_lay_there_before_the_stick_appeared(float x, float y, bool steers)
    {
        LineUp();
        var heard = ListenForGestures();
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, x, y);
        Tap(2, 1460, 846);
        Assert.True(Game.IsPlayActive);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_MOTION, 166, 460);
        Assert.Equal(steers, MobileControllerManager.instance.GetAnologInput().Y > .9f);

        Tap(2, Find("Pause"));
        Session.Step(30);
        Assert.Equal(0, MobileControllerManager.instance.GetAnologInput().Y);
        Tap(2, Find("Resume"));
        Session.Step(30);
        Assert.Equal(steers, MobileControllerManager.instance.GetAnologInput().Y > .9f);
        Assert.Empty(heard);
    }

    [Fact]
    public void Fingers_that_controls_hold_neither_count_elsewhere_nor_keep_others_from_counting()
    {
        LineUp();
        Tap(1, 1460, 846);
        var heard = ListenForGestures();
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, 290, 670);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_DOWN, 1370, 700);
        Assert.True(PlayersManager.instance.userSprint);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_MOTION, 290, 400);
        Assert.Empty(heard);
        Tap(3, 900, 300);
        Touch(3, SDL_EventType.SDL_EVENT_FINGER_DOWN, 900, 300);
        Touch(3, SDL_EventType.SDL_EVENT_FINGER_MOTION, 900, 100);
        Touch(3, SDL_EventType.SDL_EVENT_FINGER_UP, 900, 100);
        Assert.Equal(["tap", NotificationIDs.swipeUp], heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_thumb_on_the_stick_throws_to_no_receiver_beneath_it(bool isOverMark)
    {
        SnapPass(usesButtons: true);
        var mark = MatchUIManager.instance.receiverButtons[0];
        if (isOverMark)
            MobileControllerManager.instance.onScreenJoystick!.Transform.Position = mark.Transform.Position;
        Tap(2, PixelOf(mark.SceneObject));
        Assert.Equal(isOverMark, !PlayersManager.instance.throwStarted);
    }

    [Fact]
    public void A_list_that_is_scrolled_keeps_its_choice()
    {
        StartDown();
        Session.Step(60);
        TapText("Substitutions");
        var chart = Gui.depthChartWindow;
        var chosen = WidgetHost.Current.Focus.Current;
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, 300, 600);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_MOTION, 300, 400);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_UP, 300, 400);
        Assert.Same(chosen, WidgetHost.Current.Focus.Current);
        Assert.True(chart.scrollbar.Value > 0);
        Tap(1, 300, 600);
        Assert.NotSame(chosen, WidgetHost.Current.Focus.Current);
    }

    [Fact]
    public void A_double_tap_reaches_only_what_was_there_at_the_first()
    {
        Play("until Press any key");
        Tap(1, 800, 450);
        Session.Step(60);
        Tap(1, Find("Quick match"));
        TapText("Against the computer");
        Assert.False(Session.Shows("Choose team"));
        foreach (var caption in (string[])["Against the computer", "Choose team", "Uniform"])
            TapText(caption);

        // Paging changes what is shown, but not what is tapped.
        Tap(1, Find("next uniform"));
        Tap(1, Find("next uniform"));
        Assert.Equal(2, TitleScreenScript.instance.teamSelect.home.uniformViewer.currentUniformIndex);
    }

    [Fact]
    public void Calm_taps_only_show_a_formation_and_a_double_tap_opens_it()
    {
        StartDown();
        var playbook = Match.playsSelection;
        var item = playbook.playbookFormationList[1];
        for (var tap = 0; tap < 2; tap++)
        {
            Tap(1, PixelOf(item.SceneObject));
            Session.Step(40);
        }
        Assert.True(item.subFormationSelection.IsActive && playbook.formationSelectWindow.IsActive);

        Tap(1, PixelOf(item.SceneObject));
        Tap(1, PixelOf(item.SceneObject));
        Assert.True(playbook.playSelectWindow.IsActive);
    }

    [Fact]
    public void The_finger_that_snaps_the_ball_aims_no_pass()
    {
        SnapPass(usesButtons: false);
        Assert.Equal(0, PlayersManager.instance.passCircleTrans.Position.X);
    }

    [Fact]
    public void A_pass_aimed_by_finger_is_the_less_exact_the_farther_it_goes()
    {
        var sizes = new List<float>();
        foreach (var y in (float[])[180, 40])
        {
            SnapPass(usesButtons: false);
            Touch(2, SDL_EventType.SDL_EVENT_FINGER_DOWN, 800, y);
            sizes.Add(PlayersManager.instance.passCircleTrans.LocalScale.X);
            Touch(2, SDL_EventType.SDL_EVENT_FINGER_UP, 800, y);
        }
        Assert.True(sizes[1] > sizes[0] + .5f, string.Join(", ", sizes));
    }

    [Fact]
    public void A_second_finger_aims_a_lob_while_the_first_stays_on_the_stick()
    {
        SnapPass(usesButtons: false);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, 166, 670);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_DOWN, 900, 300);
        Assert.True(PlayersManager.instance.throwStarted);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_MOTION, 1000, 300);
        Touch(2, SDL_EventType.SDL_EVENT_FINGER_UP, 1000, 300);
        Assert.False(PlayersManager.instance.bulletPass);
    }

    [Fact]
    public void A_second_finger_kicks_while_the_first_aims()
    {
        Session.StartMatch(QuickMatchType.PlayerVsAI);
        Gui.matchupWindow.HideMatchupWindow();
        PlayManager.instance.ShowKickoffPlays();
        Play("wait .1;key 1;wait .2");
        var power = Match.kickScript.GetKickPower();
        for (var tap = 0; !Match.allowSnap || tap < 8; tap++) // since before the teams have lined up
        {
            Tap(1, PixelOf(Match.kickScript.kickButton));
            Session.Step(10);
        }
        Assert.Equal((false, power), (Game.IsPlayActive, Match.kickScript.GetKickPower()));
        Session.Step(30);
        Tap(1, 800, 300);

        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, 166, 670);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_MOTION, 400, 670);
        Session.Step(30);
        Assert.Equal("Stick", Match.kickScript.aimHint.Glyph?.Text);
        Assert.True(Match.kickScript.GetKickDirection() > .5f);
        Tap(2, Session.ReadTexts().Find(static text => text is { Text: "Kick", Control: not null })!.Position);
        Assert.True(Game.IsPlayActive);
    }

    [Theory]
    [InlineData(true, 1460, 846, false)]
    [InlineData(true, 800, 300, true)]
    [InlineData(false, 1460, 846, false)]
    [InlineData(false, 1430, 852, false)]
    [InlineData(false, 800, 300, true)]
    public void The_second_half_of_a_double_click_on_snap_throws_no_pass(bool usesMouse, float x, float y, bool throws)
    {
        CallPass(usesButtons: false);
        Click(1460, 846);
        Session.Step(14);
        Assert.True(PlayersManager.instance.passCircleGO.IsActive);
        Click(x, y);
        Assert.Equal(throws, PlayersManager.instance.mouseDown || PlayersManager.instance.throwStarted);

        void Click(float x, float y)
        {
            if (usesMouse)
                Play($"move {x} {y};hold mouse;release mouse");
            else
                Tap(2, x, y);
        }
    }

    void SnapPass(bool usesButtons)
    {
        CallPass(usesButtons);
        Tap(1, 1460, 846);
        Session.StepUntil(static () => Game.QBHasBallInPocket);
        Session.Step(20);
    }

    void CallPass(bool usesButtons)
    {
        StartDown();
        Match.buttonPassing = usesButtons;
        var pass = Plays.self.GetPlayCategory_MidPass(true).First(static play => play.playTypeSpecific == PlayTypeSpecific.NormalPass);
        PlayManager.instance.SetPlay(pass, flip: false, audible: false, offensivePlay: true);
        Session.StepUntil(static () => Match.allowSnap && Match.IsFieldInputOpen);
    }

    static List<string> ListenForGestures()
    {
        var heard = new List<string>();
        foreach (var id in (string[])[NotificationIDs.swipeUp, NotificationIDs.swipeDown, NotificationIDs.swipeRight])
            NotificationCenter.AddListener(id, () => heard.Add(id));
        NotificationCenter<Vector2>.AddListener(NotificationIDs.inputUp, _ => heard.Add("tap"));
        return heard;
    }

    void TapText(string caption)
    {
        Tap(1, Find(caption));
        Session.Step(60);
    }

    Vector2 Find(string caption) => Session.ReadTexts().Find(text => text.Text == caption && text.Control is not null)!.Position;

    Vector2 PixelOf(SceneObject widget)
    {
        var window = Session.World.Display.Size;
        return window / 2 + widget.Transform.Position.AsVector2() * widget.InParents<ScreenLayer>()!.ScaleIn(window);
    }

    void Tap(ulong finger, float x, float y) => Tap(finger, Session.ToPixels(x, y));

    void Tap(ulong finger, Vector2 pixel)
    {
        Touch(finger, SDL_EventType.SDL_EVENT_FINGER_DOWN, pixel);
        Touch(finger, SDL_EventType.SDL_EVENT_FINGER_UP, pixel);
    }

    void Touch(ulong finger, SDL_EventType type, float x, float y) => Touch(finger, type, Session.ToPixels(x, y));

    void Touch(ulong finger, SDL_EventType type, Vector2 pixel)
    {
        var size = Session.World.Display.Size;
        if (finger == 1)
            SimulateMouse(type, pixel.X, size.Y - pixel.Y);
        input.Handle(new()
        {
            tfinger = new() { type = type, fingerID = (SDL_FingerID)finger, x = pixel.X / size.X, y = 1 - pixel.Y / size.Y },
        });
        Session.Step(2);
    }

    void SimulateMouse(SDL_EventType finger, float x, float y)
    {
        const SDL_MouseID Source = SDL3.SDL_TOUCH_MOUSEID;
        input.Handle(new() { motion = new() { type = SDL_EventType.SDL_EVENT_MOUSE_MOTION, which = Source, x = x, y = y } });
        if (finger == SDL_EventType.SDL_EVENT_FINGER_MOTION)
            return;
        var isDown = finger == SDL_EventType.SDL_EVENT_FINGER_DOWN;
        var type = isDown ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP;
        input.Handle(new() { button = new() { type = type, which = Source, button = 1, down = isDown, x = x, y = y } });
    }
}
