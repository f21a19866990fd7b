using System.Globalization;

namespace ZentrikFootball.Playtest;

/// <summary>Plays a script in a session, one step a line. The steps are listed in docs/playtest.md.</summary>
public sealed class ScriptRunner(GameSession session)
{
    const int UntilTimeoutFrames = 10 * 60 * Clock.FramesPerSecond;
    const int RepeatTimeoutFrames = 60 * 60 * Clock.FramesPerSecond;
    const string RepeatUntil = "repeat until ";
    const int PollFrames = 6;

    /// <summary>Where the step "texts" prints.</summary>
    public TextWriter Output { get; init; } = TextWriter.Null;

    /// <summary>Writes a picture of the world to a file. Without it, picture steps are skipped.</summary>
    public Action<World, string>? SavePicture { get; init; }

    /// <exception cref="ScriptException">A step failed; the message holds its line and the visible texts.</exception>
    public void Run(string script)
    {
        var lines = script.Split('\n', StringSplitOptions.TrimEntries);
        for (var i = 0; i < lines.Length; i++)
        {
            if (lines[i].Length == 0 || lines[i].StartsWith('#'))
                continue;
            var words = lines[i].Split(' ', 2, StringSplitOptions.TrimEntries);
            try
            {
                if (lines[i].StartsWith(RepeatUntil, StringComparison.Ordinal))
                    i = Repeat(lines, i);
                else
                    RunStep(words[0], words.Length > 1 ? words[1] : "");
            }
            catch (ScriptException fault)
            {
                throw new ScriptException($"Line {i + 1}, \"{lines[i]}\": {fault.Message} On the screen:\n{session.Describe()}");
            }
        }
    }

    /// <returns>The index of the block's last line.</returns>
    int Repeat(string[] lines, int first)
    {
        var last = Array.IndexOf(lines, "end", first);
        if (last < 0)
            throw new ScriptException("The block has no end.");
        var body = string.Join('\n', lines[(first + 1)..last]);
        for (var start = session.Frames; !session.Shows(lines[first][RepeatUntil.Length..]); session.Step(PollFrames))
        {
            if (session.Frames - start >= RepeatTimeoutFrames)
                throw new ScriptException("The text did not appear within an hour.");
            Run(body);
        }
        return last;
    }

    void RunStep(string step, string text)
    {
        switch (step, text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            case ("wait", [var seconds]):
                session.Step((int)MathF.Round(Number(seconds) * Clock.FramesPerSecond));
                break;
            case ("until", [_, ..]):
                WaitUntil(text);
                break;
            case ("if", [_, ..]) when text.Split(':', 2, StringSplitOptions.TrimEntries) is [var shown, var steps]:
                if (shown.StartsWith('[') ? session.Describe().Contains(shown) : session.Shows(shown))
                    Run(steps.Replace(';', '\n'));
                break;
            case ("click", [.. { Length: > 0 } caption, ['#', .. var ordinal]]):
                session.Click(FindControl(string.Join(' ', caption), (int)Number(ordinal)));
                break;
            case ("click", [_, ..]):
                session.Click(FindControl(text, 1));
                break;
            case ("doubleclick", [_, ..]):
                session.DoubleClick(FindControl(text, 1));
                break;
            case ("mouse" or "controller", [_, ..]):
                if (session.AllowsControllers == (step == "controller"))
                    Run(text);
                break;
            case ("use", [_, ..]) when text.Split(" or ") is [var caption, var buttons]:
                new MenuUser(session).Use(caption, buttons);
                break;
            case ("use", [.. { Length: > 0 } caption, ['#', .. var ordinal]]):
                new MenuUser(session).Use(string.Join(' ', caption), (int)Number(ordinal));
                break;
            case ("use", [_, ..]):
                new MenuUser(session).Use(text);
                break;
            case ("point", [var x, var y]):
                session.Click(session.ToPixels(Number(x), Number(y)));
                break;
            case ("move", [var x, var y]):
                session.MovePointer(session.ToPixels(Number(x), Number(y)));
                break;
            case ("wheel", [var notches]):
                session.Scroll((int)Number(notches));
                break;
            case ("key", [_, ..] names):
                foreach (var name in names)
                    session.Press(KeyNamed(name));
                break;
            case ("tap", ["pad", var pad, .. { Length: > 0 } names]):
                foreach (var name in names)
                    session.Tap((int)Number(pad), Named<GamepadButton>(name));
                break;
            case ("tap", [_, ..] names):
                foreach (var name in names)
                    session.Tap(KeyNamed(name));
                break;
            case ("hold" or "release", var names):
                SetHeld(names, step == "hold");
                break;
            case ("type", _):
                session.Type(text);
                break;
            case ("pad", [var pad, .. { Length: > 0 } names]):
                foreach (var name in names)
                    session.Press((int)Number(pad), Named<GamepadButton>(name));
                break;
            case ("stick" or "rightstick", [var pad, var x, var y]):
                session.SetStick((int)Number(pad), new(Number(x), Number(y)), isRight: step == "rightstick");
                break;
            case ("texts", []):
                Output.WriteLine($"{session.Describe()}\n");
                break;
            case ("picture", [_, ..]):
                SavePicture?.Invoke(session.World, text);
                break;
            case ("unplug", [var pad]):
                session.Unplug((int)Number(pad));
                break;
            case ("close", []):
                session.Close();
                break;
            case ("restart", []):
                session.Restart();
                break;
            case ("reopen", []):
                new MenuUser(session).Reopen();
                break;
            default:
                throw new ScriptException("There is no such step.");
        }
    }

    void WaitUntil(string text)
    {
        for (var waited = 0; !session.Shows(text); waited += PollFrames)
        {
            if (waited >= UntilTimeoutFrames)
                throw new ScriptException("The text did not appear within ten minutes.");
            session.Step(PollFrames);
        }
    }

    /// <summary>Whole captions count before those that only contain the text.</summary>
    Vector2 FindControl(string caption, int ordinal)
    {
        var controls = session.ReadTexts().FindAll(static visible => visible.Control is not null);
        var matches = controls.FindAll(visible => visible.Text.Equals(caption, StringComparison.OrdinalIgnoreCase));
        if (matches.Count == 0)
            matches = controls.FindAll(visible => visible.Text.Contains(caption, StringComparison.OrdinalIgnoreCase));
        var target = matches.DistinctBy(static visible => visible.Control).ElementAtOrDefault(ordinal - 1);
        return target?.Position ?? throw new ScriptException("No such control can be clicked.");
    }

    void SetHeld(string[] names, bool isDown)
    {
        var devices = session.World.Devices;
        switch (names)
        {
            case ["mouse"]:
                session.HoldPointer(isDown);
                break;
            case ["pad", var pad, var button]:
                devices.PostButton(session.GetGamepad((int)Number(pad)), Named<GamepadButton>(button), isDown);
                break;
            case [var key]:
                devices.PostKey(KeyNamed(key), isDown);
                break;
            default:
                throw new ScriptException("A key, \"mouse\" or \"pad N BUTTON\" is needed.");
        }
        session.Step(1);
    }

    static Key KeyNamed(string name) => Named<Key>(char.IsAsciiDigit(name[0]) ? $"Digit{name}" : name);

    static T Named<T>(string name) where T : struct, Enum => char.IsLetter(name[0]) && Enum.TryParse<T>(name, true, out var value)
        ? value
        : throw new ScriptException($"\"{name}\" is none of {string.Join(", ", Enum.GetNames<T>())}.");

    static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
        ? number
        : throw new ScriptException($"\"{text}\" is no number.");
}
