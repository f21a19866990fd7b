namespace ZentrikFootball;

public enum Quarter { First, Second, Third, Fourth }
