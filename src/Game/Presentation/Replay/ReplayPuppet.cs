namespace Quillo;

/// <summary>Poses one object of a replay's copy, moving smoothly from one recorded frame to the next.</summary>
class ReplayPuppet : Component
{
    public List<RecordedFrame> Frames = [];

    int from, to;
    double start;
    float duration;

    protected RecordedFrame From => Frames[from];
    protected RecordedFrame To => Frames[to];
    protected float Progress => duration > 0 ? Math.Clamp((float)(SceneObject.World.Clock.Time - start) / duration, 0, 1) : 1;

    public void Step(int fromFrame, int toFrame, float seconds)
    {
        from = Math.Min(fromFrame, Frames.Count - 1);
        to = Math.Min(toFrame, Frames.Count - 1);
        start = SceneObject.World.Clock.Time;
        duration = seconds;
        Apply();
    }

    // Parents were added first, so they are posed before their children.
    protected override void OnLateFrame() => Apply();

    void Apply() =>
        Transform.Place(Vector3.Lerp(From.Position, To.Position, Progress), Quaternion.Slerp(From.Rotation, To.Rotation, Progress));
}
