using ZentrikFootball;

namespace ControllerSupport;

/// <summary>Marks an object that shows a controller button. All of them are switched together, opposite to the keyboard hints.</summary>
public sealed class ContollerButtonManager : Component
{
    static readonly WorldSlot<List<ContollerButtonManager>> controllerButtons = new();

    public static void EnableAll()
    {
        SetAllActive(true);
        KeyboardButtonManager.DisableAll();
    }

    public static void DisableAll()
    {
        SetAllActive(false);
        KeyboardButtonManager.EnableAll();
    }

    public static void AddToList(ContollerButtonManager c) => (controllerButtons.Value ??= []).Add(c);

    protected override void OnFirstFrame()
    {
        AddToList(this);
        if (ControllerManagerTitle.self is { usingController: false })
            SceneObject.SetActive(false);
    }

    static void SetAllActive(bool active)
    {
        controllerButtons.Value?.RemoveAll(static hint => !hint);
        foreach (var hint in controllerButtons.Value ?? [])
            hint.SceneObject.SetActive(active);
    }
}
