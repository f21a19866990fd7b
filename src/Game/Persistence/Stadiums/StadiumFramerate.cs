namespace ZentrikFootball;

public enum StadiumFramerate { LOW, MEDIUM, HIGH }
