namespace ZentrikFootball.Workbench;

/// <summary>The command was called with words that it can't take. The usage line is shown behind the message.</summary>
sealed class UsageException(string message) : Exception(message);
