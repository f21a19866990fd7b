/*
 * Keeps the transitions of one camera in the order in which ActivateRender added them, and
 * collects their passes in that order. It is disabled when the last one leaves and enabled again
 * by the next add.
 */
namespace Vanta;

/// <summary>Hands the image of its camera to the transitions that are registered with it.</summary>
public sealed class TransitionRender : Component, IImageEffect
{
    const string Methods = "Transition Render Methods";

    readonly List<Transition> renderTransitionList = [];

    public void AddRender(Transition transition)
    {
        DebugManager.Trace(Methods, this);
        // SceneTransitionHelper and DoPlay can both activate the same transition; without this
        // test it would draw twice.
        if (!renderTransitionList.Contains(transition))
            renderTransitionList.Add(transition);
        Enabled = true;
    }

    public void RemoveRender(Transition transition)
    {
        DebugManager.Trace(Methods, this);
        renderTransitionList.Remove(transition);
        if (renderTransitionList.Count == 0)
            Enabled = false;
    }

    void IImageEffect.AddPasses(List<ScreenPass> passes)
    {
        foreach (var transition in renderTransitionList)
            if (transition)
                transition.RenderImage(passes);
    }
}
