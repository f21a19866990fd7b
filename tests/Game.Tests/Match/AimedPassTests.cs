namespace ZentrikFootball.Tests;

public sealed class AimedPassTests
{
    [Theory]
    [InlineData(PlayTypeSpecific.NormalPass)]
    [InlineData(PlayTypeSpecific.PlayAction)]
    public void A_click_throws_into_the_circle_under_the_pointer(PlayTypeSpecific kind)
    {
        using var match = new StagedMatch(aimsPasses: true);
        match.Situation(userHasBall: true, 20);
        match.Snap(Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).OfType<PlayDataOff>()
            .First(play => play.playTypeSpecific == kind));
        match.Until(() => match.Players.passCircleGO.IsActive);
        match.World.Run(.3f);

        var spot = new Vector3(4, 0, 26);
        var pixel = match.Director.mainCamera.ToScreen(spot).AsVector2();
        match.World.Devices.PostPointer(pixel);
        match.World.Devices.PostPointer(PointerButton.Left, true);
        match.World.Devices.PostPointer(pixel + new Vector2(150, 0)); // the hand moves on
        match.Until(() => match.Players.throwStarted);

        Assert.InRange(Vector3.Distance(spot, match.Players.passDestination with { Y = 0 }), 0, 1.5f);
    }

    [Fact]
    public void The_circle_follows_the_mouse_or_the_stick_whichever_was_used_last()
    {
        var pad = new Gamepad("pad");
        using var match = new StagedMatch(aimsPasses: true, controllers: pad);
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Until(() => match.Players.passCircleGO.IsActive);
        Vector3 After(float stick, Vector3? pointer = null)
        {
            if (pointer is { } spot)
                match.World.Devices.PostPointer(match.Director.mainCamera.ToScreen(spot).AsVector2());
            match.World.Devices.PostAxis(pad, GamepadAxis.RightX, stick);
            match.World.Run(.1f);
            return match.Players.passCircleTrans.Position with { Y = 0 };
        }

        var first = new Vector3(-4, 0, 26);
        var second = new Vector3(4, 0, 28);
        Assert.InRange(Vector3.Distance(first, After(stick: .3f, first)), 0, 1.5f); // it never rests exactly in the middle
        Assert.True(After(stick: 1).X > first.X + .2f);
        Assert.Equal(After(stick: 0), After(stick: 0, first + Vector3.UnitX)); // the mouse is only bumped
        Assert.InRange(Vector3.Distance(second, After(stick: 0, second)), 0, 1.5f);
    }

    [Fact]
    public void A_press_during_the_fake_throws_nothing()
    {
        var pad = new Gamepad("pad");
        using var match = new StagedMatch(aimsPasses: true, controllers: pad);
        match.Situation(userHasBall: true, 20);
        match.Snap(match.PlayAction);
        Assert.False(PlayerAI.finishPAHandoff);
        new ControllerInput(match.World, pad).Press("RB");
        match.Until(static () => PlayerAI.finishPAHandoff);
        match.World.Run(.2f);

        Assert.False(match.Players.throwStarted);
    }

    [Theory]
    [InlineData(1, GamepadButton.West, 1)]
    [InlineData(2, GamepadButton.West, 1)]
    [InlineData(1, GamepadButton.South, null)] // it snapped the ball
    public void A_button_held_since_the_fake_throws_when_the_marks_appear(int player, GamepadButton button, int? mark)
    {
        var pads = Enumerable.Range(1, player).Select(static number => new Gamepad($"pad {number}")).ToArray();
        using var match = new StagedMatch(player == 1 ? QuickMatchType.PlayerVsAI : QuickMatchType.PlayerVsPlayer, controllers: pads);
        match.Situation(userHasBall: player == 1, 20);
        match.LineUp(match.PlayAction);
        void Press(GamepadButton pressed) => match.World.Devices.PostButton(pads[^1], pressed, true);
        Press(GamepadButton.South);
        match.World.Run(.3f);
        if (button != GamepadButton.South)
            Press(button);
        match.Until(static () => PlayerAI.finishPAHandoff);
        match.World.Run(.1f);

        Assert.Equal((mark is not null, mark ?? PlayersManager.ThrowAwayButton), (match.Players.throwStarted, match.Players.recButtonIndex));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Another_pass_system_counts_from_the_next_snap(bool aimsFirst)
    {
        var awayFromReceivers = new Vector3(0, 0, 26); // a click on a receiver's mark would count
        using var match = new StagedMatch(aimsPasses: aimsFirst);
        bool Throws(bool byCircle)
        {
            if (byCircle)
            {
                match.World.Devices.PostPointer(match.Director.mainCamera.ToScreen(awayFromReceivers).AsVector2());
                match.World.Devices.PostPointer(PointerButton.Left, true);
            }
            match.World.Devices.PostKey(Key.Digit2, !byCircle);
            match.World.Run(.2f);
            match.World.Devices.PostPointer(PointerButton.Left, false);
            match.World.Devices.PostKey(Key.Digit2, false);
            return match.Players.throwStarted;
        }
        foreach (var aims in (bool[])[aimsFirst, !aimsFirst])
        {
            match.Situation(userHasBall: true, 20);
            match.Snap(match.Pass);
            match.World.Run(.6f);
            match.Director.buttonPassing = aimsFirst;

            Assert.Equal((false, true), (Throws(byCircle: !aims), Throws(byCircle: aims)));
            match.Until(static () => Game.BallIsThrown);
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }
    }

    [Fact]
    public void An_accurate_passer_has_a_smaller_circle_to_hit()
    {
        using var match = new StagedMatch(aimsPasses: true);
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Until(() => match.Players.passCircleGO.IsActive);
        float Size(int accuracy)
        {
            Game.OffensiveQB.throwingAccuracy = accuracy;
            match.World.Run(.6f);
            return match.Players.passCircleTrans.LocalScale.X;
        }

        Assert.True(Size(99) < Size(40));
    }
}
