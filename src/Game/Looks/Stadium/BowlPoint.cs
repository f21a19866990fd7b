namespace ZentrikFootball;

/// <param name="Position">Metres to the right of midfield and ahead of it.</param>
/// <param name="Outward">Away from the field.</param>
/// <param name="Along">Metres from the start of the outline.</param>
readonly record struct BowlPoint(Vector2 Position, Vector2 Outward, float Along)
{
    /// <param name="profile">Metres outward and up.</param>
    public Vector3 At(Vector2 profile)
    {
        var place = Position + Outward * profile.X;
        return new(place.X, profile.Y, place.Y);
    }
}
