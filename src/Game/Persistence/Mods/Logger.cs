using System;
using System.Globalization;
using System.IO;

namespace ZentrikFootball;

/// <summary>A log file for people who make mods, named after its purpose and the time.</summary>
public sealed class Logger
{
    public enum LogType { ERROR, WARNING, INFO }

    readonly string path;

    public Logger(string folder, string name)
    {
        Directory.CreateDirectory(folder);
        path = Path.Combine(folder, name + DateTime.Now.ToString("_yyyyMMddHHmmss", CultureInfo.InvariantCulture) + ".txt");
    }

    public void Log(LogType type, string text) => File.AppendAllText(path, $"{type}: {text}{Environment.NewLine}");
}
