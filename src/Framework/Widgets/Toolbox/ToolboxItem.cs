using System.Collections;

namespace Vanta;

/// <summary>An item of a <see cref="ToolboxBelt"/>, which grows from and shrinks to nothing with it.</summary>
public class ToolboxItem : CachedComponent
{
    /// <summary>Stays unless hiding is forced, as a belt does.</summary>
    public bool alwaysVisibleInParent;

    public bool alwaysVisible;

    Vector2 startSize;

    public ToolboxBelt? parentToolbox { get; private set; }

    /// <param name="progress">0 when shrunk, 1 when expanded.</param>
    /// <returns>Whether it is shown.</returns>
    public virtual bool Animate(float progress, bool forceHide)
    {
        var stays = alwaysVisible || alwaysVisibleInParent && !forceHide;
        rectTransform!.Size = startSize * (stays ? float.Max(1, progress) : progress);
        if (!stays)
            SceneObject.SetActive(progress > 0);
        return SceneObject.ActiveSelf;
    }

    /// <summary>Lays out the outermost belt at the end of the frame.</summary>
    public IEnumerator RebuildLayoutInNextFrame()
    {
        yield return Phase.LateFrame;
        var belt = parentToolbox ? parentToolbox : this as ToolboxBelt;
        if (!belt)
            yield break;
        while (belt.parentToolbox)
            belt = belt.parentToolbox;
        belt.layout.Arrange();
    }

    protected override void OnFirstFrame()
    {
        startSize = rectTransform!.Size;
        parentToolbox = Transform.Parent ? Transform.Parent.Get<ToolboxBelt>() : null;
    }
}
