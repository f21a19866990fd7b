namespace Engine;

/// <summary>Shows a mesh, one material for each of its parts.</summary>
public class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    /// <summary>For a mesh with skin: the bones that move it. The mesh is then right-handed and in metres, like all poses.</summary>
    public BodyRig? Rig { get; set; }
}
