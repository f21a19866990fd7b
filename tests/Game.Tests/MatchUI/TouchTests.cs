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

        var heard = new List<string>();
        foreach (var id in (string[])[NotificationIDs.swipeUp, NotificationIDs.swipeRight])
            NotificationCenter.AddListener(id, () => heard.Add(id));
        NotificationCenter<Vector2>.AddListener(NotificationIDs.inputUp, _ => heard.Add("tap"));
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
    public void A_second_finger_aims_a_lob_while_the_first_stays_on_the_stick()
    {
        StartDown();
        Match.buttonPassing = false;
        var pass = Plays.self.GetPlayCategory_MidPass(true).First(static play => play.playTypeSpecific == PlayTypeSpecific.NormalPass);
        PlayManager.instance.SetPlay(pass, flip: false, audible: false, offensivePlay: true);
        Session.StepUntil(static () => Match.allowSnap && Match.IsFieldInputOpen);
        Tap(1, 1460, 846);
        Session.StepUntil(static () => Game.QBHasBallInPocket && PlayersManager.instance.passCircleGO.ActiveSelf);
        Session.Step(20);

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
        Play("wait .1;key 1");
        Session.StepUntil(static () => Match.allowSnap);
        Tap(1, 800, 300);

        Touch(1, SDL_EventType.SDL_EVENT_FINGER_DOWN, 166, 670);
        Touch(1, SDL_EventType.SDL_EVENT_FINGER_MOTION, 400, 670);
        Session.Step(30);
        Assert.True(Session.Shows("The stick aims"));
        Assert.True(Match.kickScript.GetKickDirection() > .5f);
        Tap(2, Session.ReadTexts().Find(static text => text is { Text: "Kick", Control: not null })!.Position);
        Assert.True(Game.IsPlayActive);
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
