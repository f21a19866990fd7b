namespace ZentrikFootball.Workbench;

/// <summary>The compiler needs the program's icon as a file, so it is made here once and kept.</summary>
sealed class IconCommand : ICommand
{
    /// <summary>Every size in pixels that Windows shows somewhere.</summary>
    static readonly int[] sizes = [16, 20, 24, 32, 40, 48, 64, 256];

    public string Name => "icon";

    public string Usage => "FILE.ico: makes src/Desktop/icon.ico anew";

    public int Run(CommandLine arguments)
    {
        var path = arguments.Operand("A file");
        arguments.End();

        var pictures = Array.ConvertAll(sizes, static size => GameIcon.Draw(size).ToPng());
        using var file = new BinaryWriter(File.Create(path));
        WriteDirectory(file, pictures);
        foreach (var picture in pictures)
            file.Write(picture);
        return 0;
    }

    /// <summary>The file's header, and for each picture its size, its format and where it lies.</summary>
    static void WriteDirectory(BinaryWriter file, byte[][] pictures)
    {
        const int HeaderSize = 6, EntrySize = 16;
        const short IconType = 1, Planes = 1, BitsPerPixel = 32;
        file.Write((short)0);
        file.Write(IconType);
        file.Write((short)pictures.Length);
        var offset = HeaderSize + EntrySize * pictures.Length;
        foreach (var (i, picture) in pictures.Index())
        {
            var side = (byte)sizes[i]; // 0 stands for 256
            file.Write(side);
            file.Write(side);
            file.Write((short)0); // neither a palette nor anything reserved
            file.Write(Planes);
            file.Write(BitsPerPixel);
            file.Write(picture.Length);
            file.Write(offset);
            offset += picture.Length;
        }
    }
}
