namespace ZentrikFootball;

static class BodyPieces
{
    /// <summary>Adds a skinned mesh to a body.</summary>
    /// <param name="model">Its path in <c>content/models</c>, such as "player/helmet".</param>
    public static MeshRenderer AddPiece(this BodyRig rig, string model, params Material[] materials)
    {
        var piece = new SceneObject(model[(model.IndexOf('/') + 1)..], rig.Transform).Add<MeshRenderer>();
        piece.Mesh = rig.SceneObject.World.Assets.Get<Mesh>($"models/{model}");
        piece.Rig = rig;
        piece.Materials = materials;
        piece.CastsShadow = true;
        return piece;
    }
}
