namespace Engine;

/// <summary>
/// The bones of a body in the scene. All renderers of the body follow them. Poses are right-handed with +x at the man's left;
/// here, and only here, they turn into the left-handed world.
/// </summary>
public sealed class BodyRig : Component
{
    static readonly Matrix4x4 leftHanded = Matrix4x4.CreateScale(-1, 1, 1);

    readonly Quaternion[] facing = new Quaternion[Body.BoneCount];
    readonly Vector3[] joints = new Vector3[Body.BoneCount];
    Matrix4x4[] last = new Matrix4x4[Body.BoneCount];
    Matrix4x4[] now = new Matrix4x4[Body.BoneCount];
    long frames;

    /// <summary>Whoever moves the body writes into this, or puts a pose of his own in its place.</summary>
    public SkeletonPose Pose { get; set; } = new();

    /// <summary>Widens each bone's flesh sideways, upwards and ahead, so that one model makes slim and heavy men.</summary>
    public Vector3[]? Build { get; set; }

    public BodyRig() => Array.Fill(Pose.Local, Quaternion.Identity);

    /// <summary>What takes each bone's part of the resting body to the world.</summary>
    public void GetBones(float blend, Span<Matrix4x4> bones)
    {
        if (frames == 0)
            Remember();
        var isBlended = blend < 1 && frames > 1 && Vector3.DistanceSquared(last[0].Translation, now[0].Translation) < 1;
        for (var bone = 0; bone < bones.Length; bone++)
            bones[bone] = isBlended ? Matrix4x4.Lerp(last[bone], now[bone], blend) : now[bone];
    }

    protected internal override void OnEnabled() => SceneObject.World.System<Drawing>().Add(this);

    protected internal override void OnDisabled()
    {
        SceneObject.World.System<Drawing>().Remove(this);
        frames = 0;
    }

    internal void Remember()
    {
        (last, now) = (now, last);
        frames++;
        var place = leftHanded * Transform.Matrix;
        for (var bone = 0; bone < Body.BoneCount; bone++)
        {
            var parent = Body.Parent[bone];
            facing[bone] = parent < 0 ? Pose.Local[bone] : facing[parent] * Pose.Local[bone];
            joints[bone] = parent < 0 ? Pose.Pelvis
                : joints[parent] + Vector3.Transform(Body.Joint[bone] - Body.Joint[parent], facing[parent]);
            var flesh = Matrix4x4.CreateTranslation(-Body.Joint[bone]);
            if (Build is { } build)
                flesh *= Matrix4x4.CreateScale(build[bone]);
            now[bone] = flesh * Matrix4x4.CreateFromQuaternion(facing[bone]) * Matrix4x4.CreateTranslation(joints[bone]) * place;
        }
    }
}
