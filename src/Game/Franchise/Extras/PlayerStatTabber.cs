namespace ZentrikFootball;

/// <summary>One field in the ring of a <see cref="PlayerStatTabberManager"/>. It goes on the object of its control.</summary>
public sealed class PlayerStatTabber : Component
{
    public PlayerStatTabberManager manager = null!;

    int myTabOrder;

    public void setup(int tabOrder) => myTabOrder = tabOrder;

    public void OnClick() => manager.setSelected(myTabOrder);
}
