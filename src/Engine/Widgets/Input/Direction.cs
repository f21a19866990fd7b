namespace Engine;

/// <summary>A step of the focus.</summary>
public enum Direction { Up, Down, Left, Right }
