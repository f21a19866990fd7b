using System;

namespace Vanta;

/// <summary>Lets plain objects take part in frames without being components.</summary>
public sealed class UpdatePumpManager : SingletonBehaviour<UpdatePumpManager>
{
    readonly Action?[] actions = new Action?[Enum.GetValues<UpdateType>().Length];

    /// <summary>An action registered twice is called twice.</summary>
    public static void Register(Action action, UpdateType type) => instance.actions[(int)type] += action;

    public static void UnRegister(Action action, UpdateType type) => instance.actions[(int)type] -= action;

    protected override void OnPhysicsStep() => actions[(int)UpdateType.PhysicsStep]?.Invoke();

    protected override void OnFrame() => actions[(int)UpdateType.Frame]?.Invoke();

    protected override void OnLateFrame() => actions[(int)UpdateType.LateFrame]?.Invoke();

    protected override void OnDestroyed() => Array.Clear(actions);
}
