namespace Engine;

/// <summary>Reads TGA pictures in gray or full color, run-length encoded or not.</summary>
static class TgaFile
{
    const int HeaderLength = 18, FullColor = 2, Gray = 3, Packed = 8, FromRight = 16, FromTop = 32;

    public static Picture Read(ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderLength || file[1] != 0 || (file[2] & ~Packed, file[16]) is not ((FullColor, 24 or 32) or (Gray, 8)))
            throw new InvalidDataException("it is neither PNG nor JPEG nor a TGA of a known kind");
        var picture = Picture.Sized(file[12] | file[13] << 8, file[14] | file[15] << 8);
        var bytes = file[16] / 8;
        var isPacked = (file[2] & Packed) != 0;
        var rest = file[(HeaderLength + file[0])..];
        for (var at = 0; at < picture.Pixels.Length;)
        {
            // A packed picture says before each run how long it is, and whether one pixel stands for all of it.
            var (count, isRepeated) = isPacked ? ((rest[0] & 127) + 1, rest[0] > 127) : (picture.Pixels.Length, false);
            rest = rest[(isPacked ? 1 : 0)..];
            for (var i = 0; i < count && at < picture.Pixels.Length; i++)
            {
                var pixel = rest[(isRepeated ? 0 : i * bytes)..];
                picture.Pixels[at++] = bytes == 1
                    ? new(pixel[0], pixel[0], pixel[0])
                    : new(pixel[2], pixel[1], pixel[0], bytes == 4 ? pixel[3] : (byte)255);
            }
            rest = rest[Math.Min(rest.Length, (isRepeated ? 1 : count) * bytes)..];
        }
        if ((file[17] & FromTop) != 0)
            picture.Rotate(2);
        if ((file[17] & FromTop) != 0 != ((file[17] & FromRight) != 0))
            picture.Mirror();
        return picture;
    }
}
