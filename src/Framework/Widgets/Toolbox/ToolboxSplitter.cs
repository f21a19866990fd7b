namespace Vanta;

/// <summary>Marks a divider between the items of a belt.</summary>
public sealed class ToolboxSplitter : Component;
