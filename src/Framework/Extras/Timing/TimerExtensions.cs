/*
 * Forwards to Timer.Register with the component as its last argument, so a timer can be started
 * from the component itself.
 */
using System;

namespace Vanta;

public static class TimerExtensions
{
    /// <summary>A timer that ends with the component.</summary>
    public static Timer AttachTimer(
        this Component component, float duration, Action? onComplete, Action<float>? onUpdate = null, bool isLooped = false,
            bool useRealTime = false) =>
        Timer.Register(duration, onComplete, onUpdate, isLooped, useRealTime, component);
}
