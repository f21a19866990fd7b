using System;
using Quillo;

namespace ZentrikFootball;

/// <summary>Shows the replay recorder at work on a squad of cheerleaders. It is reached from the workbench only.</summary>
public sealed class ReplayScene : Component
{
    public const string SceneName = "Replay";

    const int HomeTeam = 3;

    public Roka_Engine recorder = null!;
    public CheerleaderManager squad = null!;
    public Label status = null!;

    int routine;

    public static void Build()
    {
        var scene = new SceneObject(SceneName).Add<ReplayScene>();
        scene.recorder = scene.Add<Roka_Engine>();
        StadiumScenery.BuildForHomeGame(StadiumSet.All[0], HomeTeam);
        var club = new TeamCharacteristics(HomeTeam);
        scene.squad = CheerleaderManager.Build(
            null, TeamResourcesManager.LoadCheerleaderUniforms(HomeTeam), club.GetLogoBackground(), club.GetLogoAlternate());
        scene.squad.Transform.Place(new(0, 0, Field.Length - 4), Angles.ToRotation(0, 180, 0));
        scene.squad.Add<Roka_Master>();

        var camera = new SceneObject("camera").Add<Camera>();
        camera.FieldOfView = 36;
        camera.Transform.Position = scene.squad.Transform.Position + new Vector3(0, 1, -6);
        camera.Transform.LookAt(scene.squad.Transform.Position + Vector3.UnitY * .7f);
        scene.BuildControls(Layout.Screen("replay controls"));
    }

    protected override void OnFrame() => status.Text =
        recorder.recording ? $"Recording frame {recorder.curRecording!.frameCount}"
        : recorder.replaying ? $"Replay {recorder.replayIndex + 1}: frame {recorder.frame}, {recorder.controller}"
        : "Live";

    void BuildControls(Layout screen)
    {
        const float Width = 176, Step = 190, Top = 804;
        var plate = screen.Panel(Measures.Margin, Measures.Margin, 480, 56);
        status = plate.Text(20, 28, 440, "");
        (string Caption, Action Action)[] buttons =
        [
            ("Record", Record),
            ("Replay", () => recorder.StartReplay(recorder.replays.Count - (recorder.recording ? 0 : 1))),
            ("Rewind", () => recorder.ChangePlaybackMode(PlaybackModes.Rewind)),
            ("Step back", () => recorder.ChangePlaybackMode(PlaybackModes.FrameBack)),
            ("Pause", () => recorder.ChangePlaybackMode(PlaybackModes.Pause)),
            ("Step on", () => recorder.ChangePlaybackMode(PlaybackModes.FrameForward)),
            ("Play", () => recorder.ChangePlaybackMode(PlaybackModes.Play)),
            ("Go live", recorder.StopReplay),
        ];
        foreach (var (i, (caption, action)) in buttons.Index())
            screen.Button(Measures.Margin + i * Step, Top, Width, caption, action);
    }

    void Record()
    {
        recorder.StartRecording();
        routine = routine % (squad.cheerleaders[0].anim.Clips.Length - 1) + 1;
        squad.DoAction(routine);
    }
}
