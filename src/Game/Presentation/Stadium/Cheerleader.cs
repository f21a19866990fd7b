/*
 * Runs one figure's routine as a coroutine: it waits up to 0.2 seconds, sets the animator's
 * action, holds it for a quarter of a second and sets it back to 0.
 */
using System.Collections;

namespace ZentrikFootball;

public sealed class Cheerleader : Component
{
    /// <summary>A squad is never perfectly in step.</summary>
    const float LongestDelay = .2f;

    static readonly Wait triggerLength = Wait.Seconds(.25f);

    public FigureAnimator anim = null!;
    public MeshRenderer hairRenderer = null!;

    Vector3 homePos;

    /// <param name="action">A routine from 1 to 7; 0 is none.</param>
    public void DoAction(int action) => StartRoutine(StartActionDelay(action));

    public void ResetPosition() => Transform.Position = homePos;

    /// <summary>
    /// World position on the first frame; ResetPosition relies on this having run.
    /// </summary>
    protected override void OnFirstFrame() => homePos = Transform.Position;

    IEnumerator StartActionDelay(int action)
    {
        yield return Wait.Seconds(SceneObject.World.EffectsRandom.Float(0, LongestDelay));
        anim.Action = action;
        yield return triggerLength;
        anim.Action = 0;
    }
}
