namespace Engine;

/// <summary>Type the game wants of its window, and what the window tells of itself. Without a window the wishes simply stand.</summary>
public sealed class Display
{
    internal Display() { }

    /// <summary>Size of the picture in pixels.</summary>
    public Vector2 Size { get; set; } = new(1280, 720);

    /// <summary>Follows when the player changes it by the system's own means.</summary>
    public bool IsFullScreen { get; set; }

    /// <summary>
    /// The window's size when it doesn't fill the screen. It follows the player's dragging; a changed value resizes the window.
    /// </summary>
    public Vector2 WindowedSize { get; set; } = new(1280, 720);

    /// <summary>Sizes that the screen can show, in the system's order.</summary>
    public IReadOnlyList<Vector2> ScreenSizes { get; set; } = [new(1280, 720)];

    /// <summary>Real seconds from the last picture to this one, by the computer's clock. Nothing but a display of it may depend on it.</summary>
    public float RenderDeltaTime { get; set; } = Clock.FrameLength;

    public bool UsesVerticalSync { get; set; } = true;

    /// <summary>The game goes on while another window is in front.</summary>
    public bool RunsInBackground { get; set; } = true;

    public bool IsFocused { get; set; } = true;

    /// <summary>The game and its sound stand still until the window is in front again.</summary>
    public bool IsSuspended => !IsFocused && !RunsInBackground;

    public bool WantsToQuit { get; private set; }

    /// <summary>The player wants to see a page in the system's browser.</summary>
    public event Action<Uri>? LinkOpened;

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
