using System;

namespace Vanta;

public static class SceneObjectExtensions
{
    const string CloneMark = "(Clone)";

    public static SceneObject[] GetChildren(this SceneObject sceneObject) =>
        [.. sceneObject.Transform.Children.Select(static child => child.SceneObject)];

    /// <summary>Looks at direct children only.</summary>
    public static SceneObject? GetChildWithName(this SceneObject sceneObject, string name) =>
        Array.Find(sceneObject.GetChildren(), child => child.Name.IsEqual(name));

    /// <inheritdoc cref="TransformExtensions.GetCombinedBounds"/>
    public static Bounds GetCombinedBounds(this SceneObject sceneObject) => sceneObject.Transform.GetCombinedBounds();

    public static SceneObject AddChild(this SceneObject? sceneObject, string name = "New Game Object")
    {
        var child = sceneObject.AddChild(template: null);
        child.Name = name;
        return child;
    }

    /// <summary>A copy of the template, or an empty object, at the parent's own place and on its layer.</summary>
    public static SceneObject AddChild(this SceneObject? sceneObject, SceneObject? template)
    {
        var child = template ? template.Copy() : new SceneObject("New Game Object");
        if (!sceneObject)
            return child;
        child.Transform.SetParent(sceneObject.Transform);
        child.Transform.Reset();
        child.Layer = sceneObject.Layer;
        return child;
    }

    /// <summary>The name of the template that the object was copied from.</summary>
    public static string GetNameWithoutClone(this SceneObject sceneObject)
    {
        var end = sceneObject.Name.IndexOf(CloneMark, StringComparison.Ordinal);
        return end < 0 ? sceneObject.Name : sceneObject.Name[..end];
    }

    public static void StripCloneFromName(this SceneObject sceneObject) => sceneObject.Name = sceneObject.GetNameWithoutClone();
}
