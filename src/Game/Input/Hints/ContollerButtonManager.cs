namespace ControllerSupport;

/// <summary>Marks an object that shows a controller button. All of them are switched together, opposite to the keyboard hints.</summary>
public sealed class ContollerButtonManager : Component
{
    static readonly WorldSlot<List<ContollerButtonManager>> controllerButtons = new();

    public static void EnableAll()
    {
        SetAllActive(true);
        ZentrikFootball.KeyboardButtonManager.DisableAll();
    }

    public static void DisableAll()
    {
        SetAllActive(false);
        ZentrikFootball.KeyboardButtonManager.EnableAll();
    }

    public static void AddToList(ContollerButtonManager c) => (controllerButtons.Value ??= []).Add(c);

    protected override void OnFirstFrame()
    {
        AddToList(this);
        var match = ZentrikFootball.ControllerManagerGame.self;
        var title = ZentrikFootball.ControllerManagerTitle.self;
        if (match && !ZentrikFootball.ControllerManagerGame.usingController || title && !title.usingController)
            SceneObject.SetActive(false);
    }

    static void SetAllActive(bool active)
    {
        controllerButtons.Value?.RemoveAll(static hint => !hint);
        foreach (var hint in controllerButtons.Value ?? [])
            hint.SceneObject.SetActive(active);
    }
}
