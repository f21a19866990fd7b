namespace Engine;

/// <summary>Named values that the game writes and reads back, and that drive the state machine.</summary>
public sealed partial class Animator
{
    float[] values = [];

    /// <summary>The hash that identifies a parameter or state. It is the same in every run and on every machine.</summary>
    public static int Hash(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;
        return (int)(hash ^ hash >> 15);
    }

    public float GetFloat(int parameter) => values[Slot(parameter)];

    public void SetFloat(int parameter, float value) => values[Slot(parameter)] = value;

    /// <summary>Damped write: after the damping time the value has covered about two thirds of the difference.</summary>
    public void SetFloat(int parameter, float value, float dampTime, float seconds)
    {
        ref var current = ref values[Slot(parameter)];
        current = dampTime <= 0 ? value : current + (value - current) * (1 - MathF.Exp(-seconds / dampTime));
    }

    public int GetInteger(int parameter) => (int)values[Slot(parameter)];

    public void SetInteger(int parameter, int value) => values[Slot(parameter)] = value;

    public bool GetBool(int parameter) => values[Slot(parameter)] != 0;

    public void SetBool(int parameter, bool value) => values[Slot(parameter)] = value ? 1 : 0;

    /// <summary>Stays set until the state machine consumes it.</summary>
    public void SetTrigger(int parameter) => SetBool(parameter, true);

    /// <summary>Clears a trigger and returns whether it was set.</summary>
    public bool ConsumeTrigger(int parameter)
    {
        ref var value = ref values[Slot(parameter)];
        var isSet = value != 0;
        value = 0;
        return isSet;
    }

    int Slot(int parameter) => rules!.SlotOf(parameter);
}
