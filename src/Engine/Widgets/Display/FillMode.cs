namespace Engine;

public enum FillMode { Whole, FromLeft, FromBottom, Ring }
