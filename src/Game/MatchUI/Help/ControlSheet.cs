namespace ZentrikFootball;

/// <summary>What every control of a match does, for the pages of controls, the tutorial and the hints over the field.</summary>
static class ControlSheet
{
    /// <param name="Brief">Its caption in the strip over the field; empty for a control that is not listed there.</param>
    public sealed record Entry(string Text, string Brief, ControlGlyph Pad, string Keys, string Touch)
    {
        const string None = "-";

        public bool WorksByTouch => Touch != None;

        public DeviceHint AddTo(Label label)
        {
            var hint = label.Add<DeviceHint>();
            hint.Pad = Pad;
            hint.Keyboard = new(Keys);
            hint.Touch = new(Touch);
            return hint;
        }
    }

    public sealed record Page(string Title, Entry[] Entries);

    static readonly ControlGlyph faceButtons = new("Face buttons, RB");

    static readonly Entry move = new("Move", "Move", Glyphs.LeftStick, "WASD, arrows", "Stick");
    static readonly Entry sprint = new("Hold to sprint while the yellow arc lasts", "Sprint", Glyphs.RightTrigger, "Space", "Sprint");
    static readonly Entry playArt = new("Hold to see the play on the field", "", Glyphs.LeftTrigger, "Shift", "Play art");
    static readonly Entry adjust = new("Open or close the adjustments", "", Glyphs.RightStickButton, "Tab", "Adjust");
    static readonly Entry hotRoute = new("Adjustments: give a receiver a hot route", "", Glyphs.Action4, "H", "Hot route");
    static readonly Entry assignment = new("Adjustments: change a defender's assignment", "", Glyphs.Action4, "H", "Assignment");
    static readonly Entry shift = new("Adjustments: shift the line, linebackers or backs", "", Glyphs.Action3, "X", "Shift");
    static readonly Entry audible = new("Adjustments: call an audible", "", Glyphs.LeftBumper, "V", "Audible");
    static readonly Entry strategy = new("Adjustments: pick a team strategy", "", Glyphs.RightBumper, "G", "Strategy");
    static readonly Entry timeout = new("Adjustments: call a timeout", "", Glyphs.BothBumpers, "T", "Timeout");
    static readonly Entry runClock = new("Adjustments: run the clock down", "", Glyphs.Action3, "X", "Run the clock");
    static readonly Entry camera = new("Adjustments: change the camera", "", Glyphs.Action2, "Z", "Camera");
    static readonly Entry pause = new("Pause, timeouts and options", "", Glyphs.Start, "Esc", "Pause");

    static readonly Page playCalling = new("Calling a play",
    [
        new("Mark a formation; left and right change its set", "", Glyphs.LeftStick, "WASD, arrows", "Tap"),
        new("Open the marked formation", "", Glyphs.Action1, "Enter", "Select"),
        new("Let the game call a play", "", Glyphs.Action3, "G", "Suggested"),
        new("Call one of the three plays on show", "", new("Face buttons"), "1 - 3", "Tap"),
        new("Mirror the plays", "", Glyphs.LeftBumper, "F", "Flip"),
        new("Go back to the formations", "", Glyphs.Action2, "Bksp", "Back"),
        new("Swap players for the next play", "", Glyphs.RightBumper, "B", "Substitutions"),
        pause,
    ]);

    /// <summary>In the order of <see cref="ControlPage"/>.</summary>
    public static readonly Page[] Pages =
    [
        playCalling,
        new("Offense: before the snap",
        [
            new("Snap the ball", "", Glyphs.Action1, "Space", "Snap"),
            playArt,
            adjust,
            hotRoute,
            audible,
            strategy,
            timeout,
            new("Adjustments: call a hard count, for its sound alone", "", Glyphs.LeftStickButton, "Z", "Hard count"),
            runClock,
            pause,
        ]),
        new("Offense: button passing",
        [
            move,
            new("Pick a receiver: tap for a lob, hold for a bullet", "Throw: tap lob, hold bullet", faceButtons, "1 - 5", "Icon"),
            new("Throw the ball away", "Throw away", Glyphs.RightStickButton, "0", "-"),
            sprint,
        ]),
        new("Offense: aimed passing",
        [
            move,
            new("Put the circle where the ball should land", "Aim", new("R stick"), "Mouse", "Finger"),
            new("Throw: tap for a lob, hold for a bullet", "Throw: tap lob, hold bullet", Glyphs.RightBumper, "Click", "Tap"),
            sprint,
        ]),
        new("Offense: running",
        [
            move,
            sprint,
            new("Juke left", "Juke left", Glyphs.LeftBumper, "Q", "Swipe left"),
            new("Juke right", "Juke right", Glyphs.RightBumper, "E", "Swipe right"),
            new("Spin", "Spin", Glyphs.Action2, "R", "Swipe down"),
            new("Dive", "Dive", Glyphs.Action3, "Wheel up", "Swipe up"),
        ]),
        new("Defense: before the snap",
        [
            new("Take the next defender", "", Glyphs.Action1, "E", "Next"),
            new("Take the previous defender", "", Glyphs.Action2, "Q", "Prev"),
            new("Move him, but stay on your side of the ball", "", Glyphs.LeftStick, "WASD, arrows", "Stick"),
            playArt,
            adjust,
            assignment,
            shift,
            audible,
            strategy,
            timeout,
        ]),
        new("Defense: during the play",
        [
            new("Move; run into the ball carrier to tackle him", "Move, tackle", Glyphs.LeftStick, "WASD, arrows", "Stick"),
            new("Switch to the defender nearest the ball", "Switch", Glyphs.Action1, "F", "Tap"),
            sprint,
            new("Hold to strafe", "", Glyphs.LeftTrigger, "Shift", "-"),
            new("Shed a block with finesse", "Finesse", Glyphs.Action3, "Q", "-"),
            new("Shed a block with power", "Power", Glyphs.Action2, "E", "-"),
            new("Jump for the ball", "Jump", Glyphs.Action4, "R", "-"),
        ]),
        new("Kicking",
        [
            new("Aim left and right, higher and lower; allow for the wind", "", Glyphs.LeftStick, "WASD, arrows", "Stick"),
            new("Kick when the meter is in the green", "", Glyphs.Action1, "Space", "Kick"),
        ]),
    ];

    /// <summary>A coach's men play by themselves.</summary>
    static readonly Page[] coachPages =
    [
        playCalling,
        new("Offense: before the snap", [playArt, adjust, hotRoute, audible, strategy, timeout, runClock, camera, pause]),
        new("Defense: before the snap", [playArt, adjust, assignment, shift, audible, strategy, timeout, camera, pause]),
    ];

    static readonly Page[] spectatorPages =
        [new("Between two plays", [adjust, camera, new("Pause, statistics and options", "", Glyphs.Start, "Esc", "Pause")])];

    /// <summary>The pages of what player one can do in such a match.</summary>
    public static Page[] PagesFor(QuickMatchType type) => type switch
    {
        QuickMatchType.CoachMode => coachPages,
        QuickMatchType.AIVsAI => spectatorPages,
        _ => Pages,
    };
}
