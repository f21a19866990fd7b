namespace ZentrikFootball;

/// <summary>What hot routes and assignment changes share: buttons over players on the field, picked by digit or controller.</summary>
static class PlayerPicker
{
    static ButtonStates<Key> Keys => World.Current.Devices.Keys;

    /// <summary>Left to right as seen from behind the offense. Of two on one line the later comes first.</summary>
    public static void SortLeftToRight(List<PlayerAI> players)
    {
        for (var place = 0; place < players.Count; place++)
        {
            var leftmost = place;
            for (var i = place + 1; i < players.Count; i++)
                if (players[i].trans.Position.X <= players[leftmost].trans.Position.X)
                    leftmost = i;
            (players[place], players[leftmost]) = (players[leftmost], players[place]);
        }
    }

    /// <summary>Activates the first so many buttons and deactivates the others.</summary>
    public static void Show(Button[] buttons, int count)
    {
        for (var i = 0; i < buttons.Length; i++)
            buttons[i].SceneObject.SetActive(i < count);
    }

    /// <summary>
    /// Each button stands on the side of its player that faces away from the line of scrimmage, or above him. Seen from the sideline the
    /// players stand close behind one another, so there every second button changes sides.
    /// </summary>
    public static void PlaceOver(Button[] buttons, List<PlayerAI> players, bool alwaysAbove = false)
    {
        var isFromSideline = MatchManager.instance.cameraScript.cameraType == CameraType.Coach;
        for (var i = 0; i < players.Count && i < buttons.Length; i++)
        {
            var marker = buttons[i].Get<FieldMarker>()!;
            var isOnOffense = players[i].Side.IsOnOffense;
            var changesSide = isFromSideline && i % 2 != 0;
            if (isFromSideline && !isOnOffense)
                marker.PlaceBeside(players[i], onRight: changesSide);
            else if (isOnOffense && !alwaysAbove && !changesSide)
                marker.PlaceBelow(players[i], players[i].trans.Position);
            else
                marker.PlaceAbove(players[i]);
        }
    }

    /// <summary>The digit from 1 to <paramref name="count"/> pressed in this frame, less one; -1 for none.</summary>
    public static int PressedDigit(int count)
    {
        for (var i = 0; i < count; i++)
            if (Keys.WasPressed(Key.Digit1 + i) || Keys.WasPressed(Key.Keypad1 + i))
                return i;
        return -1;
    }

    /// <summary>The button, counted from the left, that a user's controller picked in this frame; -1 for none.</summary>
    public static int PressedAction(Player user)
    {
        var input = UserManager.instance;
        return input.Action1WasPressed(user) ? 0
            : input.Action3WasPressed(user) ? 1
            : input.Action4WasPressed(user) ? 2
            : input.Action2WasPressed(user) ? 3
            : input.RightBumperWasPressed(user) ? 4
            : input.RightTriggerWasPressed(user) ? 5
            : -1;
    }

    public static bool IsOffered(Button[] buttons, int index) =>
        index >= 0 && index < buttons.Length && buttons[index].SceneObject.IsActive;
}
