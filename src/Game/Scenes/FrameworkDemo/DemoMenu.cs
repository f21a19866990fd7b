using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>The demo's menu: a panel of buttons for each part of the framework.</summary>
sealed class DemoMenu : Component
{
    const float PanelWidth = 288, PanelHeight = 320, Padding = 20, RowStep = 60;

    Label status = null!;

    public static void Build(Layout screen)
    {
        var menu = screen.Add<DemoMenu>();
        menu.status = screen.Panel(Measures.Margin, 796, 1504, 56).Text(Padding, 28, 1464, "Ready");
        menu.BuildPanels(screen);
        DemoToolbox.Build(screen, Measures.Margin, 716);
        DemoRing.Build(screen, team => menu.Report($"Ring: team {team + 1}"));
        ModalLayout.Build(screen);
    }

    static Sprite? Logo => TeamResourcesManager.LoadLogoSprite(FrameworkDemo.Club, TeamGraphicType.MEDIUM_LOGO);

    static Layout BuildPanel(Layout screen, int column, string heading, params (string Caption, Action Action)[] buttons)
    {
        var panel = screen.Panel(Measures.Margin + column * (PanelWidth + Measures.Gap), Measures.Margin, PanelWidth, PanelHeight, heading);
        foreach (var (row, (caption, action)) in buttons.Index())
            panel.Button(Padding, RowTop(row), PanelWidth - 2 * Padding, caption, action);
        return panel;
    }

    static float RowTop(int row) => Measures.HeadingHeight + 8 + row * RowStep;

    static void SwitchScene(DemoTransitions.Kind kind)
    {
        SceneController.InstanceOfScene(FrameworkDemo.MenuName).SceneEnd();
        DemoTransitions.SwitchTo(FrameworkDemo.FieldName, kind);
    }

    /// <summary>The release that clicked the button would close the ring at once.</summary>
    static IEnumerator OpenRingNextFrame()
    {
        yield return null;
        CircularMenuManager.CloseMenu();
        CircularMenuManager.OpenMenu(new(0, -90, 0));
    }

    void BuildPanels(Layout screen)
    {
        const string Message = "A modal dialog covers the screen until one of its buttons closes it.";
        BuildPanel(screen, 0, "Change of scene",
            [.. Enum.GetValues<DemoTransitions.Kind>().Select(static kind => (kind.ToString(), (Action)(() => SwitchScene(kind))))]);
        BuildPanel(screen, 1, "Dialogs",
            ("Text", () => ModalManager.OkModal("Text dialog", Message, Answer("Ok"))),
            ("Icon", () => ModalManager.YesNoModal("Icon dialog", Message, Answer("Yes"), Answer("No"), Logo)),
            ("Picture", () => ModalManager.YesNoCancelModal(
                "Picture dialog", Message, Answer("Yes"), Answer("No"), Answer("Cancel"), picture: StadiumSet.All[0].previewImage)));
        BuildPanel(screen, 2, "Widgets",
            ("Circular menu", () => StartRoutine(OpenRingNextFrame())),
            ("Shake", static () => PerlinShake.instance!.CommonShake()),
            ("Achievement", Unlock));
        BuildPanel(screen, 3, "Audio",
            ("Next track", PlayNextTrack),
            ("Fade out", static () => MusicDirector.Stop(fade: true)),
            ("Whistle", () => SpawnedSFXPlayer.Play2DAudioClip(FrameworkDemo.Whistle, OnSoundFinished)));

        var volumes = BuildPanel(screen, 4, "Volumes");
        var settings = UserSettingAudio.instance;
        BuildVolume(volumes, 0, "Master", settings.volume, value => settings.volume = value);
        BuildVolume(volumes, 1, "Music", settings.musicVolume, value => settings.musicVolume = value);
        BuildVolume(volumes, 2, "Effects", settings.sfxVolume, value => settings.sfxVolume = value);
        volumes.Button(Padding, RowTop(3), PanelWidth - 2 * Padding, "Save", UserSettingAudio.Save);
    }

    static void BuildVolume(Layout panel, int row, string caption, float value, Action<float> set)
    {
        const float SliderLeft = 108;
        panel.Text(Padding, RowTop(row) + Measures.ControlHeight / 2, SliderLeft - Padding, caption);
        var slider = panel.Slider(SliderLeft, RowTop(row), PanelWidth - Padding - SliderLeft);
        slider.Value = value;
        slider.Changed += () => set(slider.Value);
    }

    void Report(string text) => status.Text = text;

    Action Answer(string answer) => () =>
    {
        ModalManager.CloseModal();
        Report($"Answer: {answer}");
    };

    void Unlock()
    {
        var achievement = new Achievement("Curious", "Pressed a button.", "curious");
        Vanta.AchievementManager.UnlockAchievement(ref achievement);
        Vanta.AchievementManager.RegisterAchievement(achievement);
        Report($"Achievements: {Vanta.AchievementManager.instance.achievements.Count}");
    }

    void PlayNextTrack()
    {
        var tracks = MusicDirector.instance.playlist.trackList;
        var track = (Array.FindIndex(tracks, static listed => listed.audioClip == MusicDirector.audioSource.Clip) + 1) % tracks.Length;
        MusicDirector.Play(tracks[track].name, immediate: false);
        Report($"Music: {tracks[track].name}");
    }

    void OnSoundFinished(string clipName, SFXPlayer player)
    {
        player.sfxFinishCallback -= OnSoundFinished;
        Report("The whistle has ended");
    }
}
