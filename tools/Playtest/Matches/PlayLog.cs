using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace ZentrikFootball.Playtest;

/// <summary>Plays as JSON.</summary>
public static class PlayLog
{
    static readonly JsonSerializerOptions format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        Converters = { new JsonStringEnumConverter<PlayKind>(JsonNamingPolicy.CamelCase), new JsonStringEnumConverter<PlayEndType>() },
    };

    public static string ToLine(int game, PlayRecord play)
    {
        var line = (JsonObject)JsonSerializer.SerializeToNode(play, format)!;
        line.Insert(0, "game", game);
        return line.ToJsonString();
    }

    public static string Hash(IReadOnlyList<PlayRecord> plays) =>
        Convert.ToHexStringLower(SHA256.HashData(JsonSerializer.SerializeToUtf8Bytes(plays, format)))[..16];
}
