namespace ZentrikFootball.Workbench;

sealed class PictureCommand : ICommand
{
    public string Name => "picture";

    public string Usage => "NAME FILE.png [--size WIDTHxHEIGHT]: draws a picture without any screen; `pictures` lists the names";

    public int Run(CommandLine arguments)
    {
        var parts = arguments.Operand("The name of a picture").Split(':');
        var file = arguments.Operand("A file");
        var size = arguments.Text("--size");
        arguments.End();

        var kind = Implementations.Of<IPictureKind>().FirstOrDefault(kind => kind.Name == parts[0])
            ?? throw new UsageException($"Nothing here is called \"{parts[0]}\".");
        using var world = new World();
        world.Log.Written += line =>
        {
            if (line.Level != LogLevel.Info)
                Console.Error.WriteLine($"{line.Level}: {line.Text}");
        };
        var picture = kind.Draw(parts[1..], size is null ? null : ParseSize(size));
        File.WriteAllBytes(file, picture.ToPng());
        Console.WriteLine($"{file}: {picture.Width} x {picture.Height}");
        return world.Log.Lines.Any(line => line.Level == LogLevel.Error) ? 1 : 0;
    }

    static (int, int) ParseSize(string text)
    {
        var sides = text.Split('x');
        return sides.Length == 2 && int.TryParse(sides[0], out var width) && int.TryParse(sides[1], out var height)
            && width is > 0 and <= 8192 && height is > 0 and <= 8192
                ? (width, height)
                : throw new UsageException($"\"{text}\" is no size, such as 1280x720.");
    }
}
