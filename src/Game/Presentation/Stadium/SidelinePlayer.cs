/*
 * Gives a waiting player a random clip and starting time on his first frame, then shifts, turns
 * and paces only those who stand. The public fields must be filled before that frame.
 */
namespace ZentrikFootball;

/// <summary>One of those who wait beside the field. No two of them stand alike.</summary>
public sealed class SidelinePlayer : CachedComponent
{
    internal static readonly string[] Standing = ["idle", "idle-hips", "idle-loose", "arms-crossed", "clap"],
        Seated = ["sit", "sit-upright"];

    public bool sitting;
    public LoopedPose anim = null!;
    public Transform trans = null!;
    public UniformManager uniManager = null!;

    protected override void OnFirstFrame()
    {
        var random = SceneObject.World.EffectsRandom;
        anim.SetClip(random.Pick(sitting ? Seated : Standing), random.Float(0, 5));
        if (sitting)
            return;
        var place = trans.Position;
        // Between 60 and 120 degrees, with its sign taken from the side of the field: at x =
        // -14.75 a draw of 30 gives yaw 90, at x = 14.75 it gives -90.
        var turn = 60 + random.Float(0, 60);
        trans.Place(
            new(place.X + random.Float(0, .4f), 0, place.Z + random.Float(0, .25f)), Angles.ToRotation(0, place.X < 0 ? turn : -turn, 0));
        anim.Speed = .2f + random.Float(0, 1.25f);
    }
}
