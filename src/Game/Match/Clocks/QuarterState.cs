namespace ZentrikFootball;

public enum QuarterState { Start, End }
