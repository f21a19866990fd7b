using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>The account that sends feedback, from a file of key=value lines in the data folder. None is built in.</summary>
public sealed class MailSettings
{
    public const string FileName = "mail.txt";

    const int DefaultPort = 587;

    public required string Server { get; init; }
    public int Port { get; init; } = DefaultPort;
    public required string Sender { get; init; }
    public required string Recipient { get; init; }

    /// <summary>Empty for a server that wants no login.</summary>
    public string Account { get; init; } = "";

    public string Password { get; init; } = "";

    /// <summary>Null without the file, or when it lacks the server or an address.</summary>
    public static MailSettings? Load(string? dataFolder)
    {
        var path = Path.Join(dataFolder, FileName);
        if (dataFolder is null || !File.Exists(path))
            return null;
        // A password may hold any character, so a line is split at its first "=" only.
        var values = File.ReadLines(path).Select(static line => line.Split('=', 2, StringSplitOptions.TrimEntries))
            .Where(static pair => pair.Length == 2)
            .ToLookup(static pair => pair[0], static pair => pair[1], StringComparer.OrdinalIgnoreCase);
        var settings = new MailSettings
        {
            Server = Get("server"),
            Port = ushort.TryParse(Get("port"), out var port) ? port : DefaultPort,
            Sender = Get("sender"),
            Recipient = Get("recipient"),
            Account = Get("account"),
            Password = Get("password"),
        };
        return settings is { Server.Length: > 0, Sender.Length: > 0, Recipient.Length: > 0 } ? settings : null;

        string Get(string key) => values[key].LastOrDefault("");
    }
}
