namespace ZentrikFootball.Playtest;

/// <summary>A player as somebody at the screen knows him: where he is on the turf, and how he moves.</summary>
readonly record struct Sighting(Vector2 Position, Vector2 Velocity)
{
    public static Sighting Of(PlayerAI player) => new(Flat(player.trans.Position), Flat(player.rigidbd.Velocity));

    /// <summary>The players of a team who are in the picture and not tied up in a block.</summary>
    public static List<Sighting> OfFree(MatchSide side) =>
        [.. side.Eleven.Where(static player => !player.isEngagedInBlock && IsInPicture(player.trans.Position)).Select(Of)];

    public static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    public Vector2 After(float seconds) => Position + Velocity * seconds;

    static bool IsInPicture(Vector3 point)
    {
        var camera = MatchManager.instance.mainCamera;
        var pixel = camera.ToScreen(point + Vector3.UnitY * .5f);
        return pixel is { Z: > 0, X: >= 0, Y: >= 0 } && pixel.X <= camera.Size.X && pixel.Y <= camera.Size.Y;
    }
}
