namespace ZentrikFootball;

/// <summary>The lamps of a stadium, as glowing spots that face the camera. They shine at night only.</summary>
static class Floodlights
{
    const int LampsAcross = 7, LampsUp = 2;
    const float LampDistance = 1.1f, LampRadius = 2, GlowRadius = 16;

    public static void Build(Transform? parent, List<Vector3> banks)
    {
        var mesh = SolidMesh.OfStadium();
        foreach (var bank in banks)
        {
            // One faint, huge spot in place of the middle lamp makes the air around the bank glow.
            AddSpot(mesh, bank, GlowRadius, 140);
            for (var column = 0; column < LampsAcross; column++)
                for (var row = 0; row < LampsUp; row++)
                    if (column != LampsAcross / 2 || row > 0)
                        AddSpot(mesh, bank + new Vector3(0, row, (column - LampsAcross / 2) * LampDistance), LampRadius, 255);
        }
        mesh.Show("lamps", parent, new("lamp") { Blend = BlendMode.Add, IsTwoSided = true });
    }

    /// <summary>All four corners lie in the middle; the shader spreads them towards the camera.</summary>
    static void AddSpot(SolidMesh mesh, Vector3 middle, float radius, byte strength)
    {
        mesh.AddQuad(Corner(-1, -1), Corner(1, -1), Corner(1, 1), Corner(-1, 1));

        Vertex Corner(float x, float y) => new(middle, Vector3.UnitY, new(x, y, radius, 0), new(strength, strength, strength));
    }
}
