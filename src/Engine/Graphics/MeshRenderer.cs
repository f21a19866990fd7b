namespace Engine;

/// <summary>Renders a mesh, with one material per submesh.</summary>
public class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    /// <summary>The skeleton of a skinned mesh. Such a mesh is right-handed and in metres, like all poses.</summary>
    public BodyRig? Rig { get; set; }
}
