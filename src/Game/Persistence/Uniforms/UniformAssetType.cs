namespace ZentrikFootball;

/// <summary>Whose uniform it is. Jerseys of a preview are never kept.</summary>
public enum UniformAssetType { USER, COMP, TEMP }
