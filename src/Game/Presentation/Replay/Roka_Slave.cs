namespace Quillo;

/// <summary>Records the world pose of one object of a master's tree, and the skeleton when the object animates one.</summary>
public sealed class Roka_Slave : Component
{
    /// <summary>A transform to record in place of this object's own.</summary>
    public Transform? slaveOverride;

    readonly Dictionary<int, List<RecordedFrame>> savedRec = [];
    [NotCopied] List<RecordedFrame> rec = [];

    public void RecordFrame()
    {
        var source = slaveOverride ? slaveOverride : Transform;
        var poseSource = Get<IPoseSource>();
        var skeleton = poseSource is null ? null : new SkeletonPose();
        var model = poseSource?.SamplePose(1, skeleton!) ?? default;
        rec.Add(new(source.Position, source.Rotation, skeleton, model));
    }

    public void SaveLastRecording(int replayIndex)
    {
        if (rec.Count > 0)
            savedRec[replayIndex] = rec;
        rec = [];
    }

    /// <summary>Null when the object took no part in that recording.</summary>
    public List<RecordedFrame>? GetRecording(int replayIndex) => savedRec.GetValueOrDefault(replayIndex);
}
