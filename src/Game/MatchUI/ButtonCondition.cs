using System;

namespace ZentrikFootball;

/// <summary>Turns its button off while a press would do nothing.</summary>
public sealed class ButtonCondition : Component
{
    public Func<bool> isMet = null!;

    protected override void OnLateFrame() => SceneObject.Get<Button>()!.IsInteractable = isMet();
}
