namespace ZentrikFootball;

/// <summary>Event ids of the game itself.</summary>
public static class ZentrikFootballNotificationIDs
{
    public const string updateQuater = "updateQuater";
    public const string setupPlayBegin = "setupPlayBegin";
    public const string timeoutCalled = "timeoutCalled";
    public const string hideGameSetupWindows = "hideGameSetupWindows";
}
