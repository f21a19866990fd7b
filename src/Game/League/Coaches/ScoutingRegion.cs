namespace ZentrikFootball;

public enum ScoutingRegion { West, Central, South_East, North_East }
