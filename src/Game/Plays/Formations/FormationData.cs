namespace ZentrikFootball;

/// <summary>A play set: all plays of one formation. A play's place in it is how others name the play.</summary>
public sealed class FormationData(string? n, FormationType t)
{
    readonly List<PlayData> plays = [];

    public void AddPlay(PlayData p) => plays.Add(p);

    public List<PlayData> GetPlays() => plays;

    /// <summary>Null past either end.</summary>
    public PlayData? GetPlay(int i) => i >= 0 && i < plays.Count ? plays[i] : null;

    public int GetNumberOfPlaysInFormation() => plays.Count;

    public string[] GetPlayNames() => plays.Select(static play => play.playName).ToArray();

    /// <summary>The formation of the first play. Every set of the library has one.</summary>
    public FormationPositions GetFormationPositions() => plays[0].formation;

    public FormationPositionsDef? GetFormationPositionsDef()
    {
        if (GetPlay(0) is PlayDataDef play)
            return play.GetFormation();
        Log.Info("Requesting FormationPositionDef from a non-defensive play");
        return null;
    }

    public FormationType GetFormationType() => t;

    public string GetName() => n ?? GetFormationPositions().GetBaseFormationString();

    /// <summary>A set with a name of its own isn't listed as a variation of its formation.</summary>
    public bool HasOwnName => n is not null;

    public string GetSubFormationName() => GetFormationPositions().GetSubFormationString();
}
