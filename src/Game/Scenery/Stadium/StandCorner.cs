namespace ZentrikFootball;

/// <param name="Surface">Metres along a wall, share of its height, share of the floodlight that reaches it; the last is the shader's own.</param>
readonly record struct StandCorner(Vector3 Position, Vector3 Normal, Vector4 Surface, Pixel Color)
{
    public Vertex ToVertex() => new(StandMesh.ToWorld(Position), Normal, Surface, Color);
}
