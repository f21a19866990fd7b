namespace ZentrikFootball.Workbench;

/// <summary>
/// A picture of the interface: built in a world of its own, given a moment to settle, drawn without any screen, and read for texts that are
/// hard to read.
/// </summary>
abstract class ScreenPicture : IPictureKind
{
    public abstract string Name { get; }

    public abstract string Usage { get; }

    protected abstract void Build(string[] parts);

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var (width, height) = size ?? ((int)Measures.Width, (int)Measures.Height);
        World.Current.Display.Size = new(width, height);
        Build(parts);
        World.Current.Run(.5f);
        foreach (var finding in LegibilityAudit.Run(World.Current, width, height))
            Console.WriteLine(finding);
        return Paint(width, height);
    }

    protected virtual Picture Paint(int width, int height) => WidgetPainter.Draw(World.Current, width, height);
}
