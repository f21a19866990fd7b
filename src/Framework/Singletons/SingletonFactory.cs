using System;
using System.Reflection;

namespace Vanta;

/// <summary>Creates singleton components.</summary>
static class SingletonFactory
{
    /// <summary>A copy of the template that the class names, under the template's name. Null when it names none or it is missing.</summary>
    public static SceneObject? CopyTemplate<T>(Action<string> reportMissing)
    {
        if (typeof(T).GetCustomAttribute<SingletonTemplateAttribute>() is not { Name: var name })
            return null;
        if (World.Current.Assets.Get<SceneObject>(name) is not { } template)
        {
            reportMissing($"Could not find blueprint {name} for singleton of type {typeof(T).FullName}.");
            return null;
        }
        var copy = template.Copy();
        copy.Name = name;
        return copy;
    }

    public static string DescribeEmptyTemplate<T>(SceneObject copy) =>
        $"There wasn't a component of type \"{typeof(T).FullName}\" inside blueprint \"{copy.Name}\"; creating one now.";

    /// <summary>Where a new manager goes: an object of its own, or the one that holds the first live component of a host kind.</summary>
    public static SceneObject? FindHost<T, P>() where P : Component
    {
        if (typeof(P) == typeof(Component))
            return new SceneObject(typeof(T).Name);
        return World.Current.Scenes.FindFirst<P>() is { } host ? host.SceneObject : null;
    }
}
