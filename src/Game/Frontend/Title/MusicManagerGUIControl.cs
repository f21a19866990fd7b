using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>The buttons for previous, next and shuffle, which slide down from the track's title while the pointer uses them.</summary>
public sealed class MusicManagerGUIControl : Component
{
    const float ButtonWidth = 112, ButtonGap = 12;
    const float SlideSeconds = .1f;

    static readonly Wait delaySlidingBack = Wait.Seconds(2);

    public Box buttons = null!;

    bool isSliding, isMenuOpen;
    Routine? slideUpRoutine;

    /// <summary>Adds the panel to the area that shows the track's title.</summary>
    public static void Build(Layout titleArea)
    {
        var control = titleArea.Add<MusicManagerGUIControl>();
        var hitArea = titleArea.HitArea(0, 0, titleArea.Width, titleArea.Height, control.Open, "music controls");
        hitArea.TakesFocus = false;
        hitArea.PointerEntered += control.Open;

        (string Caption, Action<BackgroundMusicManager> Command)[] commands =
            [("Previous", music => music.PlayPrev()), ("Next", music => music.PlayNext()), ("Shuffle", music => music.StartShuffle())];
        var row = titleArea.Area(0, 0, titleArea.Width, Measures.ControlHeight, "buttons");
        foreach (var (i, (caption, command)) in commands.Index())
            row.Button(i * (ButtonWidth + ButtonGap), 0, ButtonWidth, caption, () => control.Use(command)).WithoutFocus();
        control.buttons = row.Box;
        row.SceneObject.SetActive(false);
    }

    public static bool checkPrevTrack() => UserManager.instance.LeftBumperWasPressed(Player.One);

    public static bool checkNextTrack() => UserManager.instance.RightBumperWasPressed(Player.One);

    public static bool checkShuffleTrack() => UserManager.instance.Action4WasPressed(Player.One);

    void Open()
    {
        if (!isSliding && !isMenuOpen && BackgroundMusicManager.instance is { } music && music.IsPlaying())
            StartRoutine(SlideDown());
    }

    void Use(Action<BackgroundMusicManager> command)
    {
        command(BackgroundMusicManager.instance!);
        if (!isSliding)
            ResetSlideUp();
    }

    void ResetSlideUp()
    {
        slideUpRoutine?.Stop();
        slideUpRoutine = StartRoutine(SlideUp());
    }

    IEnumerator SlideDown()
    {
        buttons.SceneObject.SetActive(true);
        yield return Slide(0, buttons.Height);
        isMenuOpen = true;
        ResetSlideUp();
    }

    IEnumerator SlideUp()
    {
        yield return delaySlidingBack;
        yield return Slide(buttons.Height, 0);
        isMenuOpen = false;
        buttons.SceneObject.SetActive(false);
    }

    IEnumerator Slide(float fromY, float toY)
    {
        const int Frames = (int)(SlideSeconds * Clock.FramesPerSecond);
        isSliding = true;
        for (var frame = 1; frame <= Frames; frame++)
        {
            buttons.SetRect(0, float.Lerp(fromY, toY, frame / (float)Frames), buttons.Width, buttons.Height);
            yield return null;
        }
        isSliding = false;
    }
}
