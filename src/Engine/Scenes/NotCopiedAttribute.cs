namespace Engine;

/// <summary>On a field of a component: what the component makes for itself while it lives. A copy begins without it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;
