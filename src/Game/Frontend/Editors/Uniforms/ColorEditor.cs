namespace ZentrikFootball;

/// <summary>The colors that the uniform editor's picker can edit.</summary>
public enum ColorEditor { NameFill, NameOutline, NumberFill, NumberOuterOutline, NumberInnerOutline, Sleeves, ArmBands, Visor, Background }
