using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>An effect that plays while the pointer or the focus is on a control.</summary>
public abstract class HoverEffect : Component
{
    public abstract void EnterHover();

    public abstract void ExitHover();

    public void Bind(Control control)
    {
        control.PointerEntered += Enter;
        control.Focused += Enter;
        control.PointerLeft += ExitHover;
        control.Unfocused += ExitHover;

        void Enter()
        {
            if (IsActiveAndEnabled)
                EnterHover();
        }
    }

    /// <summary>Replaces the running animation by one that gets its progress, 0 to 1, every frame.</summary>
    protected void Animate(float seconds, Action<float> apply)
    {
        StopRoutines();
        if (IsActiveAndEnabled)
            StartRoutine(Run(seconds, apply));
        else
            apply(1);
    }

    IEnumerator Run(float seconds, Action<float> apply)
    {
        for (var elapsed = 0f; elapsed < seconds;)
        {
            elapsed += SceneObject.World.Clock.Delta;
            apply(MathF.Min(elapsed / seconds, 1));
            yield return null;
        }
    }
}
