using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// What lies behind the title's menus: the 3D scene where a camera shows one, else an evening stadium drawn flat; over both a
/// dark side for the menus.
/// </summary>
static class TitleBackdrop
{
    public static void Build()
    {
        var screen = Layout.Screen("Title Backdrop", -10);
        screen.Backdrop();
    }
}
