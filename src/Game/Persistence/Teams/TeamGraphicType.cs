namespace ZentrikFootball;

public enum TeamGraphicType { ENDZONE, MIDFIELD, SMALL_LOGO, LARGE_LOGO, TINY_LOGO, MEDIUM_LOGO }
