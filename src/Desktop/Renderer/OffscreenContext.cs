using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>An OpenGL 3.3 context on a hidden window. It works without a screen.</summary>
public sealed unsafe class OffscreenContext : IDisposable
{
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;

    public GL GL { get; }

    public OffscreenContext()
    {
        KeepFreedMemory();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
            Check(SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO));
        }
        RequestCoreProfile();

        window = SDL_CreateWindow("Picture"u8, 64, 64, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        Check(window != null);
        context = SDL_GL_CreateContext(window);
        Check(context != null);
        GL = GL.GetApi(name => SDL_GL_GetProcAddress(name));
    }

    /// <summary>
    /// Software rasterisers allocate and free megabytes every frame, and glibc returns them to the system each time. Keeping them makes
    /// players three times as fast to draw. Call this before creating a context.
    /// </summary>
    public static void KeepFreedMemory()
    {
        const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out _))
            return;
        SetMemoryOption(TrimThreshold, 1 << 30);
        SetMemoryOption(TopPad, 64 << 20);
        SetMemoryOption(MapThreshold, 1 << 30);
    }

    /// <summary>Asks for OpenGL 3.3 in the next context. macOS grants it only when it is forward compatible.</summary>
    public static void RequestCoreProfile()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
    }

    public void Dispose()
    {
        GL.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    static void Check(bool success)
    {
        if (!success)
            throw new InvalidOperationException(SDL_GetError());
    }

    [DllImport("libc.so.6", EntryPoint = "mallopt")]
    static extern int SetMemoryOption(int option, int value);
}
