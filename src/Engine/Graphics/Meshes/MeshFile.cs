using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Reads and writes a mesh with all its levels of detail as one compressed file.</summary>
public static class MeshFile
{
    const string Mark = "mesh 1";

    public static void Write(string path, Mesh mesh)
    {
        using var file = new BinaryWriter(new BrotliStream(File.Create(path), CompressionLevel.SmallestSize), Encoding.UTF8);
        file.Write(Mark);
        for (var level = mesh; level is not null; level = level.NextLod)
        {
            WriteArray(file, level.Vertices);
            WriteArray(file, level.Indices);
            WriteArray(file, level.SubmeshEnds);
            WriteArray(file, level.Skin ?? []);
            file.Write(level.NextLod is not null);
        }
    }

    public static Mesh Read(string path)
    {
        using var file = new BinaryReader(new BrotliStream(File.OpenRead(path), CompressionMode.Decompress), Encoding.UTF8);
        if (file.ReadString() != Mark)
            throw new InvalidDataException("This is no mesh.");
        return Read(file, Path.GetFileNameWithoutExtension(path));
    }

    static Mesh Read(BinaryReader file, string name)
    {
        var vertices = ReadArray<Vertex>(file);
        var indices = ReadArray<int>(file);
        var submeshEnds = ReadArray<int>(file);
        var skin = ReadArray<SkinWeights>(file);
        var nextLod = file.ReadBoolean() ? Read(file, name) : null;
        return new(name, vertices, indices, skin.Length > 0 ? skin : null, submeshEnds) { NextLod = nextLod };
    }

    static void WriteArray<T>(BinaryWriter file, T[] items) where T : unmanaged
    {
        file.Write(items.Length);
        file.Write(MemoryMarshal.AsBytes<T>(items));
    }

    static T[] ReadArray<T>(BinaryReader file) where T : unmanaged
    {
        var items = new T[file.ReadInt32()];
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(items.AsSpan()));
        return items;
    }
}
