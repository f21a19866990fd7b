using System.Text;

namespace Engine;

/// <summary>A world's log. Keeps its last lines, and writes all of them to a file when it is given one.</summary>
public sealed class Log : IDisposable
{
    const int MaxLines = 2000;
    const int MaxRepeats = 10;

    readonly Lock gate = new();
    readonly Queue<LogLine> lines = new();
    readonly Dictionary<string, int> faultCounts = [];
    FileStream? file;

    public IReadOnlyCollection<LogLine> Lines => lines;

    public event Action<LogLine>? Written;

    public static void Info(string text) => World.Current.Log.Write(LogLevel.Info, text);

    public static void Warning(string text) => World.Current.Log.Write(LogLevel.Warning, text);

    public static void Error(string text) => World.Current.Log.Write(LogLevel.Error, text);

    /// <summary>
    /// Logs an exception that was caught so that the game can go on. One that recurs every frame is logged only a few times.
    /// </summary>
    public static void Fault(string what, Exception fault)
    {
        var faultCounts = World.Current.Log.faultCounts;
        var count = faultCounts[what] = faultCounts.GetValueOrDefault(what) + 1;
        if (count <= MaxRepeats)
            Error($"{what}: {fault}{(count == MaxRepeats ? "\nFurther repeats are not logged." : "")}");
    }

    /// <summary>Thread-safe, so that background work can log.</summary>
    public void Write(LogLevel level, string text)
    {
        var line = new LogLine(level, text);
        lock (gate)
        {
            lines.Enqueue(line);
            if (lines.Count > MaxLines)
                lines.Dequeue();
            Append($"{DateTime.Now:HH:mm:ss.fff} {level,-7} {text}{Environment.NewLine}");
        }
        Written?.Invoke(line);
    }

    /// <summary>Starts a new log file. A place that can't be written to is no reason not to play.</summary>
    public void WriteTo(string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            if (new FileInfo(path).LinkTarget is not null) // came with a shared folder, and may lead to any of the user's files
                File.Delete(path);
            // Unbuffered, so that a crash loses nothing and closing it has nothing left to write.
            file = new(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Write(LogLevel.Warning, $"No log file can be written: {fault.Message}");
        }
    }

    public void Dispose() => file?.Dispose();

    void Append(string line)
    {
        try
        {
            file?.Write(Encoding.UTF8.GetBytes(line));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ObjectDisposedException)
        {
            // On a full disk the line is kept in memory only. Logging is how failures are handled, so it must not fail itself.
        }
    }
}
