using Quillo;

namespace ZentrikFootball.Tests;

public sealed class ReplayTests : IDisposable
{
    readonly World world = new();
    readonly Roka_Engine recorder;
    readonly Roka_Master master;
    readonly MeshRenderer limb;
    readonly List<Vector3> recorded = [];

    public ReplayTests()
    {
        recorder = new SceneObject("recorder").Add<Roka_Engine>();
        master = new SceneObject("body").Add<Roka_Master>();
        master.Add<EndlessRotation>().rotationSpeed = 200;
        master.Transform.Position = new(5, 0, 5);
        limb = new SceneObject("limb", master.Transform).Add<MeshRenderer>();
        limb.Transform.LocalPosition = Vector3.UnitX;
        recorder.RecordFrame += () => recorded.Add(limb.Transform.Position);
        world.Step();
        recorder.StartRecording();
        world.Run(.5f);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_copy_shows_every_recorded_pose_in_both_directions()
    {
        recorder.StartReplay(0); // also files the recording in progress
        var before = limb.Transform.Position;
        var copy = master.clone!.Transform.Find("limb")!;
        Assert.False(limb.Enabled);

        foreach (var mode in (PlaybackModes[])[PlaybackModes.FrameForward, PlaybackModes.FrameBack])
        {
            for (var i = 1; i < recorded.Count; i++)
            {
                recorder.ChangePlaybackMode(mode);
                world.Run(.2f);
                Assert.Equal(mode == PlaybackModes.FrameForward ? i : recorded.Count - 1 - i, recorder.frame);
                Assert.True(Vector3.Distance(recorded[recorder.frame], copy.Position) < 1e-4f);
            }
        }
        recorder.ChangePlaybackMode(PlaybackModes.Play);
        world.Run(2);
        Assert.Equal((recorded.Count - 1, PlaybackModes.Pause), (recorder.frame, recorder.controller));

        recorder.StopReplay();
        Assert.True(limb.Enabled);
        Assert.False(copy);
        Assert.Equal(before, limb.Transform.Position);
    }

    [Fact]
    public void An_unknown_recording_leaves_the_scene_alone()
    {
        recorder.StartReplay(1);

        Assert.False(recorder.replaying);
        Assert.True(limb.Enabled);
    }
}
