namespace Engine;

public enum Align { Left, Center, Right }
