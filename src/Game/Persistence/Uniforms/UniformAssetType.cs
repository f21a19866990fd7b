namespace ZentrikFootball;

/// <summary>Whom a uniform is for. Jerseys of a preview are never kept.</summary>
public enum UniformAssetType { USER, COMP, TEMP }
