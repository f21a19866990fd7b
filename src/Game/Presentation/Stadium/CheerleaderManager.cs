/*
 * Builds a row of six figures and drives them together. Enabling the squad starts Perform, which
 * draws an action number every ten seconds and passes it through DoAction to each Cheerleader,
 * where a small random delay is added. Hair colours are picked once, on the first frame.
 */
using System.Collections;

namespace ZentrikFootball;

/// <summary>A squad of cheerleaders that starts a routine together every ten seconds.</summary>
public sealed class CheerleaderManager : Component
{
    const int SquadSize = 6;
    const float Spacing = 1.05f;

    static readonly Wait betweenRoutines = Wait.Seconds(10);
    /// <summary>
    /// Entry 0 is the idle and 1 to 7 are the routines, the same numbers that Cheerleader.DoAction
    /// takes. The length also bounds the draw in Perform.
    /// </summary>
    static readonly string[] clips = ["cheer-idle", "cheer-1", "cheer-2", "cheer-3", "cheer-4", "cheer-5", "cheer-6", "cheer-7"];
    static readonly Color[] hairColors = [Color.Of(28, 22, 20), Color.Of(74, 46, 28), Color.Of(198, 160, 92), Color.Of(132, 62, 30)];

    public Cheerleader[] cheerleaders = [];
    public Material[] hair = [];

    /// <summary>A squad in one row along its own x axis, facing its own z.</summary>
    public static CheerleaderManager Build(Transform? parent, Picture? uniform, Color skirt, Color pomPoms)
    {
        var squad = new SceneObject("cheerleaders", parent).Add<CheerleaderManager>();
        squad.hair = [.. hairColors.Select(color => new Material("body-cloth") { Color = color })];
        squad.cheerleaders = new Cheerleader[SquadSize];
        for (var i = 0; i < SquadSize; i++)
        {
            var body = new SceneObject("cheerleader", squad.Transform);
            // Centres the row on the squad's origin: with six figures x runs from -2.5 * 1.05 =
            // -2.625 to 2.625. Dividing by 2f keeps the half that integer division would lose.
            body.Transform.LocalPosition = new((i - (SquadSize - 1) / 2f) * Spacing, 0, 0);
            var cheerleader = squad.cheerleaders[i] = body.Add<Cheerleader>();
            cheerleader.anim = body.Add<FigureAnimator>();
            cheerleader.anim.Clips = clips;
            cheerleader.hairRenderer = PersonModel.AddCheerleader(body, uniform, skirt, pomPoms);
        }
        return squad;
    }

    public void DoAction(int action)
    {
        foreach (var cheerleader in cheerleaders)
            cheerleader.DoAction(action);
    }

    // Started here and not once, because the options switch the squad off and on.
    protected override void OnEnabled() => StartRoutine(Perform());

    protected override void OnFirstFrame()
    {
        // Without hair materials there is nothing to pick from, so the renderers keep what they
        // have.
        if (hair.Length == 0)
            return;
        foreach (var cheerleader in cheerleaders)
            cheerleader.hairRenderer.Material = SceneObject.World.EffectsRandom.Pick(hair);
    }

    IEnumerator Perform()
    {
        while (true)
        {
            // Waiting comes first, so a squad just switched on idles for ten seconds.
            yield return betweenRoutines;
            // The upper bound is exclusive, giving 0 to 7; a 0 leaves the squad without a routine
            // for that round.
            DoAction(SceneObject.World.EffectsRandom.Int(0, clips.Length));
        }
    }
}
