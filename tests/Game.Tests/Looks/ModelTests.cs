namespace ZentrikFootball.Tests;

public sealed class ModelTests
{
    [Fact]
    public void Arms_are_as_thick_from_afar_as_from_nearby()
    {
        var near = MeshFile.Read(Path.Combine(new WorldOptions().ContentFolder, "models", "player", "sleeves.mesh"));
        var far = near;
        while (far.NextLod is { } next)
            far = next;
        Assert.InRange(far.Size.Z / near.Size.Z, .9f, 1.1f);
    }
}
