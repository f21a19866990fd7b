using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>The icon in the window's title bar and in the task bar.</summary>
static unsafe class WindowIcon
{
    /// <summary>In pixels; the desktop takes the one that fits best.</summary>
    static readonly int[] sizes = [16, 24, 32, 48, 128];

    public static void Set(SDL_Window* window)
    {
        if (OperatingSystem.IsWindows()) // which shows the program's own
            return;
        var icon = Draw(sizes[0]);
        foreach (var size in sizes.AsSpan(1))
        {
            var larger = Draw(size);
            SDL_AddSurfaceAlternateImage(icon, larger);
            SDL_DestroySurface(larger);
        }
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    static SDL_Surface* Draw(int size)
    {
        var png = GameIcon.Draw(size).ToPng();
        fixed (byte* data = png)
            return SDL_LoadPNG_IO(SDL_IOFromConstMem((nint)data, (nuint)png.Length), closeio: true);
    }
}
