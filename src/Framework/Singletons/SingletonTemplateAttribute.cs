using System;

namespace Vanta;

/// <summary>Names the object template that holds a manager; the manager is copied from it instead of being made afresh.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SingletonTemplateAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
