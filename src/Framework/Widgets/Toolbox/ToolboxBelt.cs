namespace Vanta;

/// <summary>A bar of items that expands and shrinks with an eased animation. Nested belts follow it.</summary>
public sealed class ToolboxBelt : ToolboxItem
{
    /// <summary>In seconds.</summary>
    public float animationDuration = .4f;

    public AnimationCurve animationCurve = AnimationCurve.EaseInOut(0, 1);

    /// <summary>1 while expanding, -1 while shrinking, else 0.</summary>
    int animationDirection;

    float animationProgress = 1;

    public bool isExpanded { get; private set; } = true;

    /// <summary>The items that the animation resizes.</summary>
    public ToolboxItem[] itemsCahche { get => field ??= GetComponentsInChildrenFirstLevel<ToolboxItem>(includeInactive: true); set; }

    public AnimatedLayoutGroup layout => Get<AnimatedLayoutGroup>()!;

    public T[] GetComponentsInChildrenFirstLevel<T>(bool includeInactive) where T : Component =>
        [.. SceneObject.AllInChildren<T>(activeOnly: !includeInactive).Where(found => found.Transform.Parent == Transform)];

    public void Toggle(bool recursive) => SetExpanded(!isExpanded, recursive);

    public void Expand(bool recursive) => SetExpanded(true, recursive);

    public void Shrink(bool recursive) => SetExpanded(false, recursive);

    public void OnItemClick(ToolboxButton item)
    {
        if (item.isToggle)
        {
            item.isToggled = !item.isToggled;
            return;
        }
        var buttons = GetComponentsInChildrenFirstLevel<ToolboxButton>(includeInactive: true);
        itemsCahche = [.. buttons];
        foreach (var button in buttons)
            button.isSelected = false;
        item.isSelected = true;
    }

    public override bool Animate(float progress, bool forceHide)
    {
        foreach (var item in itemsCahche)
        {
            if (item is ToolboxBelt nested)
                nested.SetExpanded(isExpanded, recursive: false);
            else
                item.Animate(progress, forceHide: true);
        }
        return layout.childCount > 0;
    }

    protected override void OnFrame()
    {
        if (animationDirection == 0)
            return;
        animationProgress += SceneObject.World.Clock.Delta / animationDuration * animationDirection;
        Animate(animationCurve.Evaluate(float.Clamp(animationProgress, 0, 1)), forceHide: false);
        if (animationDirection > 0 ? animationProgress <= 1 : animationProgress >= 0)
            return;
        animationDirection = 0;
        Task.NewTask(RebuildLayoutInNextFrame(), autoStart: true);
    }

    void SetExpanded(bool expand, bool recursive)
    {
        if (isExpanded == expand)
            return;
        itemsCahche = GetComponentsInChildrenFirstLevel<ToolboxItem>(includeInactive: true);
        isExpanded = expand;
        animationDirection = expand ? 1 : -1;
        if (recursive)
            foreach (var nested in itemsCahche.OfType<ToolboxBelt>())
                nested.SetExpanded(expand, recursive);
    }
}
