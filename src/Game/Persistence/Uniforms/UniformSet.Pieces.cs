using System;

namespace ZentrikFootball;

// Helmets, jerseys and pants. A released piece keeps its place and its name, so that indexes stay good.
public sealed partial class UniformSet
{
    readonly record struct Piece(string Name, Picture? Texture);

    public int GetNumberOfUniformPieces(UniformPiece type) => PiecesOf(type)?.Count ?? 0;

    public List<string>? GetNamesOfUniformPieces(UniformPiece type) => PiecesOf(type)?.ConvertAll(static piece => piece.Name);

    public string GetUniformPieceNameByIndex(UniformPiece type, int pieceIndex) =>
        pieces.TryGetValue(type, out var known) && pieceIndex < known.Count ? known[pieceIndex].Name : "UNKNOWN";

    public Picture? GetHelmetTexture(int pieceIndex) => pieces[UniformPiece.Helmets].ElementAtOrDefault(pieceIndex).Texture;

    public Picture? GetJerseyTexture(int pieceIndex) => pieces[UniformPiece.Jerseys].ElementAtOrDefault(pieceIndex).Texture;

    public Picture? GetPantTexture(int pieceIndex) => pieces[UniformPiece.Pants].ElementAtOrDefault(pieceIndex).Texture;

    /// <summary>Blanks count as "_" and case doesn't matter. 0 for an unknown name.</summary>
    public int GetUniformPieceIndexByName(UniformPiece type, string uniformPieceName)
    {
        var wanted = uniformPieceName.Replace(' ', '_');
        return pieces.TryGetValue(type, out var known)
            ? Math.Max(0, known.FindIndex(piece => piece.Name.Equals(wanted, StringComparison.OrdinalIgnoreCase)))
            : 0;
    }

    /// <summary>The piece that a uniform names.</summary>
    public int GetPieceForUniformSet(int uniformIndex, UniformPiece type) =>
        GetUniformPieceIndexByName(type, PieceNameIn(GetUniformConfig(uniformIndex), type));

    /// <summary>The uniform that a jersey belongs to.</summary>
    /// <param name="worn">Goes before the others that name this jersey, and stands in when none does.</param>
    public UniformConfig GetConfigOfJersey(int jerseyIndex, UniformConfig worn)
    {
        return uniforms.Select(static uniform => uniform.Config).Prepend(worn).FirstOrDefault(HasJersey) ?? worn;

        bool HasJersey(UniformConfig config) => GetUniformPieceIndexByName(UniformPiece.Jerseys, config.JerseyName) == jerseyIndex;
    }

    public void ClearAllTextures() => ClearUnusedTextures(-1, -1, -1);

    /// <summary>Keeps one piece of each kind.</summary>
    public void ClearUnusedTextures(int helmetIndex, int jerseyIndex, int pantIndex)
    {
        ClearExcept(UniformPiece.Helmets, helmetIndex);
        ClearExcept(UniformPiece.Jerseys, jerseyIndex);
        ClearExcept(UniformPiece.Pants, pantIndex);
    }

    public void ClearNonLockedTextures() => ClearUnusedTextures(
        GetLockedInUniformPiece(UniformPiece.Helmets), GetLockedInUniformPiece(UniformPiece.Jerseys),
        GetLockedInUniformPiece(UniformPiece.Pants));

    void ClearExcept(UniformPiece type, int kept)
    {
        var known = pieces[type];
        for (var i = 0; i < known.Count; i++)
            if (i != kept)
                known[i] = known[i] with { Texture = null };
    }

    void AddPiece(string name, Picture? texture)
    {
        var cut = name.IndexOf('_');
        var kind = cut < 0 ? "" : name[..cut];
        foreach (var (type, known) in pieces)
            if (type.ToString().ToLowerInvariant() == kind)
                known.Add(new(name[(cut + 1)..], texture));
    }

    List<Piece>? PiecesOf(UniformPiece type)
    {
        if (pieces.TryGetValue(type, out var known))
            return known;
        Log.Info($"Unexpected UniformPiece Type:{type}");
        return null;
    }

    static string PieceNameIn(UniformConfig config, UniformPiece type) => type switch
    {
        UniformPiece.Pants => config.PantName,
        UniformPiece.Jerseys => config.JerseyName,
        UniformPiece.Helmets => config.HelmetName,
        _ => "",
    };
}
