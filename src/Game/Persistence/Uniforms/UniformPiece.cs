namespace ZentrikFootball;

public enum UniformPiece { Pants, Jerseys, Helmets }
