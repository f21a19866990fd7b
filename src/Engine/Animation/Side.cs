namespace Engine;

public enum Side { Left, Right }
