namespace ZentrikFootball.Playtest;

public sealed class StalledMatchException(string message) : Exception(message);
