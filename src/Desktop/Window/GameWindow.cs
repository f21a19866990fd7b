using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>The SDL window: passes its input on to the world and applies the world's display settings.</summary>
sealed unsafe class GameWindow : IDisposable
{
    readonly World world;
    readonly WindowInput input;
    readonly Accelerometer accelerometer;
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    Vector2 windowedSize;
    bool isFullScreen;
    bool showsPointer = true;
    bool takesText;
    bool keepsScreenOn = true; // SDL starts like that

    /// <exception cref="NoDisplayException">There is no screen, or it can't show the game.</exception>
    public GameWindow(World world, string title)
    {
        this.world = world;
        input = new(world);
        accelerometer = new(world.Devices);
        OffscreenContext.KeepFreedMemory();
        SDL_SetAppMetadata(title, null, title); // task bars on Linux show the identifier
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0"u8); // A pen is a mouse, and must not be a finger as well.
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoDisplayException($"Zentrik Football found no screen to play on ({SDL_GetError()}).");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD))
            Log.Warning($"Controllers can't be used: {SDL_GetError()}");

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        OffscreenContext.RequestCoreProfile();
        windowedSize = WindowSize.Default;
        window = SDL_CreateWindow(title, (int)windowedSize.X, (int)windowedSize.Y, SDL_WindowFlags.SDL_WINDOW_HIDDEN
            | SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        context = window == null ? null : SDL_GL_CreateContext(window);
        // Windows without a driver gives OpenGL 1.1, whatever was asked for. The function came with 3.3.
        if (context == null || SDL_GL_GetProcAddress("glVertexAttribDivisor"u8) == 0)
        {
            var reason = SDL_GetError();
            SDL_Quit();
            throw new NoDisplayException($"Zentrik Football needs a graphics card with OpenGL 3.3 ({reason}).");
        }
        SDL_SetWindowMinimumSize(window, 640, 360);
        WindowIcon.Set(window);
        SDL_GL_SetSwapInterval(1);
        GL = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        Log.Info($"Drawing with {GL.GetStringS(StringName.Renderer)}, OpenGL {GL.GetStringS(StringName.Version)}");
        UpdatePixelSize();
        ListScreenSizes();
    }

    public event Action? SoundDeviceAdded;

    public GL GL { get; }

    /// <summary>Drawing for a minimised window would only cost time, and some drivers then wait for ever.</summary>
    public bool IsShown => !Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED) && !Has(SDL_WindowFlags.SDL_WINDOW_HIDDEN);

    /// <summary>The system has lost what was drawn, as when another window uncovers this one.</summary>
    public bool MustRedraw { get; private set; }

    /// <summary>The screen's refresh rate in Hz.</summary>
    public float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null || mode->refresh_rate < 20 ? 60 : mode->refresh_rate;
        }
    }

    /// <summary>Opens the window in the size that the world's display settings ask for.</summary>
    public void Show()
    {
        windowedSize = world.Display.WindowedSize = FindFirstSize(world.Display.WindowedSize);
        SDL_SetWindowSize(window, (int)windowedSize.X, (int)windowedSize.Y);
        SDL_SetWindowPosition(window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
        if (world.Display.IsMaximized)
            SDL_MaximizeWindow(window);
        ApplyDisplaySettings(world.Display);
        SDL_ShowWindow(window);
        SDL_SyncWindow(window); // so that the first frame already has that size
    }

    /// <summary>Shows a minimised window again, and puts it before those of other programs.</summary>
    public void BringUp()
    {
        if (Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) // else a maximised one would shrink
            SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    public void Present()
    {
        SDL_GL_SwapWindow(window);
        MustRedraw = false;
    }

    /// <summary>Posts the pending input events to the world and applies its display settings.</summary>
    public void ProcessEvents()
    {
        SDL_Event sdlEvent;
        while (SDL_PollEvent(&sdlEvent))
            HandleEvent(in sdlEvent);
        accelerometer.Update();
        ApplyDisplaySettings(world.Display);
    }

    public void Open(Uri link)
    {
        if (!SDL_OpenURL(link.AbsoluteUri))
            Log.Warning($"The browser can't be opened: {SDL_GetError()}");
    }

    public void Dispose()
    {
        GL.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    void ApplyDisplaySettings(Display display)
    {
        if (display.IsFullScreen != isFullScreen)
        {
            isFullScreen = display.IsFullScreen;
            if (!SDL_SetWindowFullscreen(window, isFullScreen))
                Log.Warning($"The window can't change to full screen or back: {SDL_GetError()}");
        }
        if (display.WindowedSize != windowedSize && !isFullScreen)
        {
            windowedSize = display.WindowedSize;
            if (!SDL_SetWindowSize(window, (int)windowedSize.X, (int)windowedSize.Y))
                Log.Warning($"The window can't be {windowedSize.X} x {windowedSize.Y}: {SDL_GetError()}");
        }
        if (world.Devices.Pointer.IsVisible != showsPointer)
        {
            showsPointer = world.Devices.Pointer.IsVisible;
            _ = showsPointer ? SDL_ShowCursor() : SDL_HideCursor();
        }
        if (world.Devices.WantsText != takesText)
        {
            takesText = world.Devices.WantsText;
            _ = takesText ? SDL_StartTextInput(window) : SDL_StopTextInput(window);
        }
        var isInFront = IsShown && display.IsFocused;
        if (isInFront != keepsScreenOn)
        {
            keepsScreenOn = isInFront;
            _ = keepsScreenOn ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
        }
    }

    void HandleEvent(in SDL_Event sdlEvent)
    {
        switch (sdlEvent.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                world.Display.Close();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                UpdatePixelSize();
                MustRedraw = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                MustRedraw = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                isFullScreen = world.Display.IsFullScreen = sdlEvent.Type == SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
                if (!Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) && !Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED))
                    windowedSize = world.Display.WindowedSize = new(sdlEvent.window.data1, sdlEvent.window.data2);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                if (!Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) // what it was then comes back with the window
                    world.Display.IsMaximized = Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                ListScreenSizes();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                world.Display.IsFocused = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                world.Display.IsFocused = false;
                world.Devices.PostLostFocus();
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when !sdlEvent.adevice.recording:
                SoundDeviceAdded?.Invoke();
                break;
            default:
                input.Handle(in sdlEvent);
                break;
        }
    }

    bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    Vector2 FindFirstSize(Vector2 stored)
    {
        var screen = SDL_GetDisplayForWindow(window);
        SDL_Rect usable;
        return SDL_GetDisplayUsableBounds(screen, &usable)
            ? WindowSize.Find(stored, new(usable.w, usable.h), SDL_GetDisplayContentScale(screen)) : WindowSize.Default;
    }

    void UpdatePixelSize()
    {
        int width, height;
        if (SDL_GetWindowSizeInPixels(window, &width, &height) && width > 0 && height > 0)
            world.Display.Size = new(width, height);
        input.PixelDensity = SDL_GetWindowPixelDensity(window);
    }

    void ListScreenSizes()
    {
        using var modes = SDL_GetFullscreenDisplayModes(SDL_GetDisplayForWindow(window));
        if (modes is { Count: > 0 })
            world.Display.ScreenSizes = [.. Enumerable.Range(0, modes.Count).Select(i => new Vector2(modes[i].w, modes[i].h)).Distinct()];
    }
}
