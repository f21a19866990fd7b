namespace Engine;

/// <summary>A control that holds a value. Only user input and <see cref="Choose"/> raise <see cref="Changed"/>.</summary>
public abstract class ValueControl<T> : Control
{
    T value;

    protected ValueControl(T value) => this.value = value;

    /// <summary>Setting it raises no event.</summary>
    public virtual T Value { get => value; set => Set(ref this.value, Coerce(value)); }

    public event Action? Changed;

    /// <summary>Sets the value as user input does, raising <see cref="Changed"/> when it differs.</summary>
    public void Choose(T value)
    {
        var former = Value;
        Value = value;
        if (!EqualityComparer<T>.Default.Equals(former, Value))
            Raise(Changed, "change");
    }

    /// <summary>The nearest value that the control can take.</summary>
    protected virtual T Coerce(T value) => value;
}
