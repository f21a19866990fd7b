using System;

namespace ZentrikFootball;

/// <summary>A record that has a file of its own. Every field that isn't read-only is saved, in the order of declaration.</summary>
public abstract class SavedGameData
{
    DateTime timeStamp;
    string gameVersion = "";

    /// <summary>Local time of the last save.</summary>
    public DateTime GetTimeStamp() => timeStamp;

    /// <summary>The version of the game that last saved it.</summary>
    public string GetGameVersion() => gameVersion;

    /// <summary>Whether its arrays have the sizes, and its indexes the ranges, that the game relies on.</summary>
    internal virtual bool IsValid() => true;

    internal void Stamp(DateTime time, string version)
    {
        timeStamp = time;
        gameVersion = version;
    }
}
