namespace ZentrikFootball;

/// <summary>The windows of the set-up screen, in the order of their tabs.</summary>
public enum GameSetupTab { TeamComparison, Stadium, Weather, Difficulty, Rules, ExpertPicks }
