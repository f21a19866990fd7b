namespace ZentrikFootball;

public enum QuickMatchType { PlayerVsPlayer = 0, PlayerVsAI = 1, CoachMode = 2, AIVsAI = 3 }
