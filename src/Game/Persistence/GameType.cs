namespace ZentrikFootball;

public enum GameType { QuickMatch, SeasonMode }
