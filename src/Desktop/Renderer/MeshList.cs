namespace ZentrikFootball.Desktop;

/// <summary>The unskinned meshes of one frame.</summary>
sealed class MeshList
{
    readonly record struct Item(Mesh Mesh, int Part, Material Material, Matrix4x4 Place, float Distance, bool CastsShadow);

    readonly List<Item> items = [];

    public void Clear() => items.Clear();

    public void Add(MeshRenderer renderer, Mesh mesh, Matrix4x4 place, float distance)
    {
        for (var part = 0; part < mesh.SubmeshEnds.Length; part++)
        {
            var material = renderer.Materials[Math.Min(part, renderer.Materials.Length - 1)];
            if (material.Color.A > 0)
                items.Add(new(mesh, part, material, place, distance, renderer.CastsShadow));
        }
    }

    /// <summary>Sorts front to back for early depth rejection. Transparent items are drawn in reverse.</summary>
    public void Sort() => items.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));

    public void Draw(RenderContext context, BlendMode blend)
    {
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[blend == BlendMode.None ? i : items.Count - 1 - i];
            if (item.Material.Blend == blend && context.Use(item.Material, item.Place))
                context.BufferOf(item.Mesh).Draw(item.Part);
        }
    }

    public void DrawCasters(RenderContext context)
    {
        foreach (var item in items)
            if (item.CastsShadow && context.Use(item.Material, item.Place))
                context.BufferOf(item.Mesh).Draw(item.Part);
    }
}
