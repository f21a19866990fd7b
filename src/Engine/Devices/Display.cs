namespace Engine;

/// <summary>
/// The window settings that the game requests and the state that the window reports. Without a window they are only stored.
/// </summary>
public sealed class Display
{
    internal Display() { }

    /// <summary>Size of the back buffer in pixels.</summary>
    public Vector2 Size { get; set; } = new(1280, 720);

    /// <summary>Also updated when the player toggles it through the operating system.</summary>
    public bool IsFullScreen { get; set; }

    /// <summary>
    /// The window's size when it doesn't fill the screen, in the system's window coordinates. It follows the player's dragging; a changed
    /// value resizes the window. 0 until the window knows what suits the screen.
    /// </summary>
    public Vector2 WindowedSize { get; set; }

    /// <summary>Follows the player too. <see cref="WindowedSize"/> is then the size from before.</summary>
    public bool IsMaximized { get; set; }

    /// <summary>Resolutions that the screen supports, in the system's order.</summary>
    public IReadOnlyList<Vector2> ScreenSizes { get; set; } = [new(1280, 720)];

    /// <summary>Wall-clock seconds between the last two rendered frames. For display only: game logic must not depend on it.</summary>
    public float RenderDeltaTime { get; set; } = Clock.FrameLength;

    /// <summary>The game goes on while another window is in front.</summary>
    public bool RunsInBackground { get; set; } = true;

    public bool IsFocused
    {
        get;
        set
        {
            var isRegained = value && !field;
            field = value;
            if (isRegained)
                FocusRegained.Raise(this, "focus");
        }
    } = true;

    public event Action? FocusRegained;

    /// <summary>Game and audio are paused until the window regains focus.</summary>
    public bool IsSuspended => !IsFocused && !RunsInBackground;

    public bool WantsToQuit { get; private set; }

    /// <summary>Raised when a web page should be opened in the system's browser.</summary>
    public event Action<Uri>? LinkOpened;

    /// <summary>Raised when the player closes the window. Whoever listens calls <see cref="Quit"/> when nothing is left to do.</summary>
    public event Action? Closing;

    /// <summary>The system ends the program: nobody is there any more to answer a question.</summary>
    public bool IsTerminating { get; private set; }

    /// <summary>Raised when the player has to see the window at once, even if he has minimised it.</summary>
    public event Action? AttentionNeeded;

    /// <summary>Without a listener the program ends at once.</summary>
    public void Close()
    {
        IsFocused = true; // A suspended game could do nothing before it ends.
        if (Closing is null)
            Quit();
        else
            Closing.Raise(this, "closing");
    }

    /// <summary>Closes the game for the system, as when the computer shuts down.</summary>
    public void Terminate()
    {
        IsTerminating = true;
        Close();
    }

    public void CallForAttention() => AttentionNeeded.Raise(this, "attention");

    /// <summary>Ends the program after this frame.</summary>
    public void Quit() => WantsToQuit = true;

    /// <summary>Opens a web page outside the game. Anything else than a web address is refused.</summary>
    public void OpenLink(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "https" or "http")
            LinkOpened?.Invoke(link);
        else
            Log.Warning($"\"{address}\" is no web address.");
    }
}
