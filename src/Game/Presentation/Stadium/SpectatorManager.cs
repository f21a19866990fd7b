/*
 * Picks a playing speed once, then lets an endless routine hand the animator a random index into
 * Clips. That index fits only if the animator holds this same list, so both must be joined before
 * the first frame.
 */
using System.Collections;

namespace ZentrikFootball;

/// <summary>A spectator in the front row who does something else every ten seconds.</summary>
public sealed class SpectatorManager : Component
{
    public static readonly string[] Clips = ["idle", "clap", "arms-crossed", "fan-arms-up", "idle-hips", "fan-fist"];

    static readonly Wait betweenActions = Wait.Seconds(10);

    public FigureAnimator anim = null!;

    public void DoAction(int action) => anim.Action = action;

    protected override void OnFirstFrame()
    {
        anim.Speed = SceneObject.World.EffectsRandom.Float(.8f, 1.2f);
        StartRoutine(Act());
    }

    IEnumerator Act()
    {
        while (true)
        {
            // The same number may come up twice running.
            DoAction(SceneObject.World.EffectsRandom.Int(0, Clips.Length));
            yield return betweenActions;
        }
    }
}
