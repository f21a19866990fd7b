namespace ZentrikFootball.Desktop;

/// <summary>The game can't be shown on this machine. The message is one sentence for the player.</summary>
sealed class NoDisplayException(string message) : Exception(message);
