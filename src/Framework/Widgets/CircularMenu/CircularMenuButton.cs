using System.Collections;

namespace Vanta;

/// <summary>One pooled button of a <see cref="CircularMenu"/>. The control on its object tells it about the pointer.</summary>
public class CircularMenuButton : CachedComponent, IPoolableObject
{
    const float RingRadius = 100;

    /// <summary>A touch that ends within these seconds after leaving the button still selects it.</summary>
    const float DeselectDelay = .1f;

    public Image circle = null!;
    public Image icon = null!;

    /// <summary>It grows to full size in 1 / animSpeed seconds.</summary>
    public float animSpeed = 8;

    /// <summary>Scales the button, the ring's radius and the angle between buttons.</summary>
    public float diameter = 1;

    Color colorBase;
    Timer? deselectTimer;

    public CircularMenu menu { get; private set; } = null!;

    public void Claim(CircularMenu menu)
    {
        Transform.SetParent(menu.Transform, keepWorld: false);
        this.menu = menu;
    }

    /// <summary>The first button stands above the center; the others follow clockwise.</summary>
    public void ApplyCircularMenuOption(CircularMenuOption option, int length, int index)
    {
        var theta = float.Tau / length * diameter * index;
        Transform.LocalPosition = new Vector3(float.Sin(theta), float.Cos(theta), 0) * RingRadius * diameter;
        circle.Color = option.color;
        colorBase = option.color;
        icon.Sprite = option.sprite;
        ApplyCustomCircularMenuOption(option, length, index);
    }

    public void AnimationON() => StartRoutine(Grow());

    public virtual void OnPoolableSpawned() { }

    public virtual void OnPoolableActivate() { }

    public virtual void OnPoolableDeactivate() { }

    public virtual void OnPoolableRecycle() { }

    protected virtual void ApplyCustomCircularMenuOption(CircularMenuOption option, int length, int index) { }

    protected virtual void OnPointerEnter()
    {
        menu.SelectButton(this);
        // The pointer may be back before the highlight has gone.
        if (deselectTimer is { isDone: false })
            deselectTimer.Cancel();
        else
            colorBase = circle.Color;
        circle.Color = Color.White;
    }

    protected virtual void OnPointerExit() => deselectTimer = Timer.Register(DeselectDelay, DeselectTimerFinished, owner: this);

    protected override void OnCreated()
    {
        var control = Get<Control>()!;
        control.PointerEntered += OnPointerEnter;
        control.PointerLeft += OnPointerExit;
    }

    void DeselectTimerFinished()
    {
        // The pointer may have reached a neighbour meanwhile.
        if (menu.selectedButton == this)
            menu.DeselectButton();
        circle.Color = colorBase;
    }

    IEnumerator Grow()
    {
        var animationTimer = 0f;
        while (animationTimer < 1 / animSpeed)
        {
            animationTimer += SceneObject.World.Clock.Delta;
            Transform.LocalScale = new(animationTimer * animSpeed * diameter);
            yield return null;
        }
        Transform.LocalScale = new(diameter);
    }
}
