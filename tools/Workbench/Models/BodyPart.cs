namespace ZentrikFootball.Workbench;

/// <summary>One closed surface of a model. Garments stay separate and overlap, which gives crisp hems for free.</summary>
/// <param name="Low">One corner of the space that is searched for the surface.</param>
/// <param name="High">The opposite corner.</param>
/// <param name="Cell">Size of the cells: small ones catch fingers, large ones are enough for cloth.</param>
/// <param name="Triangles">What it may cost at the finest level of detail.</param>
/// <param name="Patch">What the shader of the garment tells apart by number, such as jersey 0 and glove 1.</param>
sealed record BodyPart(DistanceFunction Surface, Vector3 Low, Vector3 High, float Cell, int Triangles, SkinningRule Skinning, int Patch = 0)
{
    /// <summary>Only the left one is modelled; the right one is its mirror image.</summary>
    public bool IsPaired { get; init; }

    /// <summary>Tells which faces belong to another patch, by place and normal.</summary>
    public Func<Vector3, Vector3, int?>? PatchAt { get; init; }
}
