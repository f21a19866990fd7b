using System.Collections;

namespace Vanta;

/// <summary>A ring of buttons that grow in one after the other. A touch that ends outside them closes it.</summary>
public abstract class CircularMenu : CachedComponent
{
    const float ButtonInterval = .06f;

    readonly List<SceneObject> buttons = [];

    public bool isActive { get; private set; }

    /// <summary>The button that the pointer rests on or has just left.</summary>
    public CircularMenuButton? selectedButton { get; private set; }

    public bool hasButtonSelected => selectedButton;

    public IReadOnlyList<CircularMenuOption> options => GetButtonOptions();

    public void ShowButtons(Vector3 position)
    {
        Transform.Position = position;
        ShowButtons();
    }

    public void ShowButtons()
    {
        isActive = true;
        StartRoutine(SpawnButtons());
    }

    public void HideButtons()
    {
        if (!isActive)
            return;
        StopRoutines();
        foreach (var button in buttons)
            ScenePoolManager.Recycle(button);
        buttons.Clear();
        isActive = false;
    }

    public void HandleSelectedButton() => HandleCustomSelectedButton();

    public virtual void SelectButton(CircularMenuButton button) => selectedButton = button;

    public virtual void DeselectButton() => selectedButton = null;

    protected abstract IReadOnlyList<CircularMenuOption> GetButtonOptions();

    /// <summary>An inactive object with a <see cref="CircularMenuButton"/>, from the scene's pool.</summary>
    protected abstract SceneObject SpawnNewCircularMenuButton();

    protected abstract void HandleCustomSelectedButton();

    protected override void OnFrame()
    {
        if (SceneObject.World.Devices.Touches is not [{ Phase: TouchPhase.Ended }, ..])
            return;
        if (hasButtonSelected)
            HandleSelectedButton();
        else
            HideButtons();
    }

    IEnumerator SpawnButtons()
    {
        for (var i = 0; i < options.Count; i++)
        {
            var spawned = SpawnNewCircularMenuButton();
            buttons.Add(spawned);
            var button = spawned.Get<CircularMenuButton>()!;
            button.Claim(this);
            button.ApplyCircularMenuOption(options[i], options.Count, i);
            spawned.SetActive(true);
            button.AnimationON();
            yield return Wait.Seconds(ButtonInterval);
        }
    }
}
