using System;

namespace ZentrikFootball;

/// <summary>A circular menu of the first four clubs.</summary>
sealed class DemoRing : CircularMenu
{
    const int Teams = 4;
    const float ButtonSize = 96, IconInset = 14;

    CircularMenuOption[] teamOptions = [];
    SceneObject template = null!;
    Action<int> picked = null!;

    public static void Build(Layout screen, Action<int> picked)
    {
        var ring = screen.Area(0, 0, 0, 0, "ring").Add<DemoRing>();
        ring.Add<CircularMenuManager>().circularMenu = ring;
        ring.picked = picked;
        ring.teamOptions = [.. Enumerable.Range(0, Teams).Select(static team => new CircularMenuOption(
            new TeamCharacteristics(team).GetLogoBackground(), TeamResourcesManager.LoadLogoSprite(team, TeamGraphicType.MEDIUM_LOGO)))];

        var face = screen.Area(0, 0, ButtonSize, ButtonSize, "ring button");
        face.SceneObject.SetActive(false);
        var control = face.Add<Button>();
        control.Look = ButtonLook.Invisible;
        control.TakesFocus = false;
        var button = face.Add<CircularMenuButton>();
        button.circle = face.Fill(0, 0, ButtonSize, ButtonSize, Color.White, ButtonSize / 2);
        button.icon = face.Picture(IconInset, IconInset, ButtonSize - 2 * IconInset, ButtonSize - 2 * IconInset);
        ring.template = face.SceneObject;
    }

    protected override IReadOnlyList<CircularMenuOption> GetButtonOptions() => teamOptions;

    protected override SceneObject SpawnNewCircularMenuButton() => ScenePoolManager.currentScenePoolController.Spawn(template);

    protected override void HandleCustomSelectedButton()
    {
        picked(Array.FindIndex(teamOptions, option => option.sprite == selectedButton!.icon.Sprite));
        HideButtons();
    }
}
