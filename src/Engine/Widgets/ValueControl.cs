namespace Engine;

/// <summary>A control that holds a value. Code sets it in silence; only a choice made by hand, or as if by hand, is told.</summary>
public abstract class ValueControl<T> : Control
{
    T value;

    protected ValueControl(T value) => this.value = value;

    /// <summary>Setting it tells nobody.</summary>
    public virtual T Value { get => value; set => Set(ref this.value, Coerce(value)); }

    /// <summary>Somebody chose another value.</summary>
    public event Action? Changed;

    /// <summary>Sets the value as a person does: listeners hear of it when it is another one.</summary>
    public void Choose(T value)
    {
        var former = Value;
        Value = value;
        if (!EqualityComparer<T>.Default.Equals(former, Value))
            Tell(Changed, "change");
    }

    /// <summary>The nearest value that the control can take.</summary>
    protected virtual T Coerce(T value) => value;
}
