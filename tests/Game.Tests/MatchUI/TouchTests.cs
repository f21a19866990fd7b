using Vanta;

namespace ZentrikFootball.Tests;

public sealed class TouchTests : MatchFixture
{
    [Fact]
    public void One_finger_steers_while_another_taps_and_swipes_once()
    {
        LineUp();
        Touch(1, TouchPhase.Began, 1460, 846);
        Touch(1, TouchPhase.Ended, 1460, 846);
        Assert.True(Game.IsPlayActive);

        var heard = new List<string>();
        foreach (var id in (string[])[NotificationIDs.swipeUp, NotificationIDs.swipeRight])
            NotificationCenter.AddListener(id, () => heard.Add(id));
        NotificationCenter<Vector2>.AddListener(NotificationIDs.inputUp, _ => heard.Add("tap"));
        Touch(1, TouchPhase.Began, 166, 670);
        Touch(1, TouchPhase.Moved, 400, 670);
        Touch(2, TouchPhase.Began, 900, 300);
        Touch(2, TouchPhase.Moved, 905, 300);
        Touch(2, TouchPhase.Ended, 905, 300);
        Touch(2, TouchPhase.Began, 900, 300);
        Touch(2, TouchPhase.Moved, 1000, 280);
        Touch(2, TouchPhase.Moved, 1000, 100);
        Touch(2, TouchPhase.Ended, 1000, 100);
        Assert.Equal(["tap", NotificationIDs.swipeRight], heard);
        Assert.Equal(Vector2.UnitX, MobileControllerManager.instance.GetAnologInput());

        Touch(1, TouchPhase.Ended, 400, 670);
        Play("key F1");
        Assert.False(MobileControllerManager.instance.onScreenJoystick!.SceneObject.IsActive);
    }

    void Touch(long finger, TouchPhase phase, float x, float y)
    {
        Session.World.Devices.PostTouch(finger, phase, Session.ToPixels(x, y));
        Session.Step(2);
    }
}
