/*
 * Merges the generated poses of a run with the keys of a script into one track per body part, then
 * answers for any time in the clip. Parts that neither source sets get a single resting key, so
 * every track can be read. Looping clips are closed last, once the first and last keys are final.
 */
namespace Engine;

/// <summary>Hips, chest and head over a clip, each turned against the ground.</summary>
sealed class TrunkTracks
{
    /// <summary>
    /// Chest yaw is kept apart from the chest's rotation so that hand targets turn with the chest
    /// but don't tip with its pitch or roll.
    /// </summary>
    readonly Track pelvis = new(3), hips = new(4), chest = new(4), chestYaw = new(1), head = new(4);

    public TrunkTracks(ClipScript script, IEnumerable<(float Time, RigPose Pose)> running)
    {
        // Running poses go in first, so a script key at exactly the same time replaces them.
        foreach (var (time, pose) in running)
        {
            pelvis.Add(time, pose.Pelvis.X, pose.Pelvis.Y, pose.Pelvis.Z);
            hips.AddRotation(time, pose.Hips);
            chest.AddRotation(time, pose.Chest);
            // Zero yaw means that hand targets aren't turned with the chest at these keys.
            chestYaw.Add(time, 0);
            head.AddRotation(time, pose.Head);
        }
        foreach (var key in script.Keys)
            Read(key);
        // Pelvis and hips are always keyed together, so one count answers for both; the same goes
        // for chest and its yaw.
        if (pelvis.Count == 0)
        {
            pelvis.Add(0, 0, Skeleton.At(Bone.Pelvis).Y, 0);
            hips.AddRotation(0, Quaternion.Identity);
        }
        if (chest.Count == 0)
        {
            chest.AddRotation(0, Quaternion.Identity);
            chestYaw.Add(0, 0);
        }
        if (head.Count == 0)
            head.AddRotation(0, Quaternion.Identity);
        if (script.Loops)
            foreach (var track in new[] { pelvis, hips, chest, chestYaw, head })
                track.Close(script.Length);
    }

    public RigPose At(float time) => new()
    {
        Pelvis = pelvis.PointAt(time),
        Hips = hips.RotationAt(time),
        Chest = chest.RotationAt(time),
        Head = head.RotationAt(time),
    };

    /// <summary>Hands are written from the turf under the hips, along the way the chest faces.</summary>
    public Vector3 FromBody(float time, Vector3 reach) =>
        Rotations.Rotate(reach, Rotations.Euler(0, chestYaw.At(time)[0])) + pelvis.PointAt(time) with { Y = 0 };

    void Read(PoseKey key)
    {
        if (key.Line("hips") is { } place)
        {
            // Arguments are evaluated left to right, which matches the order of the numbers on the
            // line. The sideways one changes sign on its way into the track.
            pelvis.Add(key.Time, -place.Number(), place.Number(), place.Number());
            hips.AddRotation(key.Time, Rotations.Euler(place.Number(0), place.Number(0), place.Number(0)));
        }
        if (key.Line("chest") is { } lean)
        {
            var pitch = lean.Number();
            var yaw = lean.Number(0);
            var roll = lean.Number(0);
            chest.AddRotation(key.Time, Rotations.Euler(pitch, yaw, roll));
            chestYaw.Add(key.Time, yaw);
        }
        if (key.Line("look") is { } gaze)
            head.AddRotation(key.Time, Rotations.Euler(gaze.Number(), gaze.Number(0), gaze.Number(0)));
    }
}
