namespace Engine;

/// <summary>Faces of the one type family: condensed extra-bold italic, condensed bold, semi-condensed semi-bold.</summary>
public enum FontFace { Display, Strong, Plain }
