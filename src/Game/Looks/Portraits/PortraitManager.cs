namespace ZentrikFootball;

/// <summary>
/// Portraits of players and coaches, drawn when they are asked for. Those of the two teams of a match are kept by roster slot, so
/// whoever changes the players behind the slots clears them.
/// </summary>
public sealed class PortraitManager : Component
{
    public const int NUMBER_OF_PLAYER_PORTRAITS_PER_SKIN_TYPE = 99;
    public const int NUMBER_OF_COACH_PORTRAITS_PER_SKIN_TYPE = 65;

    /// <summary>There are more than a thousand, and a list shows a few at a time.</summary>
    const int MaxCached = 120;

    static readonly FirstCopy<PortraitManager> first = new();

    readonly Dictionary<Face, Sprite> drawn = [];
    readonly Queue<Face> drawingOrder = [];
    readonly Dictionary<(bool OnUserTeam, int Slot), Sprite> teamPortraits = [];

    /// <summary>The first one stays; without any it is made.</summary>
    public static PortraitManager self => first.Value ?? new SceneObject(nameof(PortraitManager)).Add<PortraitManager>();

    public Sprite GetPlayerPortrait(int skin, int portraitNumber, int rosterSlot, bool onUserTeam)
    {
        if (teamPortraits.TryGetValue((onUserTeam, rosterSlot), out var known))
            return known;
        return teamPortraits[(onUserTeam, rosterSlot)] = LoadPlayerPortrait(skin, portraitNumber);
    }

    public void ClearTeamPlayerPortraits() => teamPortraits.Clear();

    public Sprite LoadPlayerPortrait(int skin, int portraitNumber)
    {
        skin = Math.Clamp(skin, 1, 6);
        return ModManager.LoadPortrait($"Player Portraits/Skin Tone {skin}/{portraitNumber}.png")
            ?? Draw(Face.OfPlayer(skin, portraitNumber % NUMBER_OF_PLAYER_PORTRAITS_PER_SKIN_TYPE));
    }

    public Sprite LoadCoachPortrait(int skin, int portraitNumber, int age)
    {
        var isLight = skin < 4;
        var number = portraitNumber % NUMBER_OF_COACH_PORTRAITS_PER_SKIN_TYPE;
        var ageGroup = Math.Clamp((age - 30) / 10, 0, 3);
        return ModManager.LoadPortrait($"Coach Portraits/Skin Tone {(isLight ? 1 : 2)}/{number}_{ageGroup}.png")
            ?? Draw(Face.OfCoach(isLight, number, ageGroup));
    }

    protected override void OnCreated()
    {
        if (first.Claim(this))
            SceneObject.World.Scenes.SceneLoaded += _ => ClearCache();
    }

    /// <summary>Another scene shows other people.</summary>
    void ClearCache()
    {
        drawn.Clear();
        drawingOrder.Clear();
    }

    Sprite Draw(Face face)
    {
        if (drawn.TryGetValue(face, out var known))
            return known;
        if (drawn.Count == MaxCached)
            drawn.Remove(drawingOrder.Dequeue());
        drawingOrder.Enqueue(face);
        return drawn[face] = new(PortraitPainter.Paint(face));
    }
}
