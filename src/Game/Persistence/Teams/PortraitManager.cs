using System;

namespace ZentrikFootball;

/// <summary>
/// Portraits of players and coaches. Those of the two teams of a match are kept by roster slot, so whoever changes the men behind
/// the slots clears them.
/// </summary>
public sealed class PortraitManager : Component
{
    public const int NUMBER_OF_PLAYER_PORTRAITS_PER_SKIN_TYPE = 99;
    public const int NUMBER_OF_COACH_PORTRAITS_PER_SKIN_TYPE = 65;

    static readonly WorldSlot<PortraitManager> slot = new();

    readonly Dictionary<(bool OnUserTeam, int Slot), Sprite> teamPortraits = [];

    /// <summary>The first one stays; without any it is made.</summary>
    public static PortraitManager self => slot.Value is { } manager && manager ? manager : new SceneObject(nameof(PortraitManager)).Add<PortraitManager>();

    public Sprite? GetPlayerPortrait(int skin, int portraitNumber, int rosterSlot, bool onUserTeam)
    {
        if (teamPortraits.TryGetValue((onUserTeam, rosterSlot), out var known))
            return known;
        var portrait = LoadPlayerPortrait(skin, portraitNumber);
        if (portrait is not null)
            teamPortraits[(onUserTeam, rosterSlot)] = portrait;
        return portrait;
    }

    public void ClearTeamPlayerPortraits() => teamPortraits.Clear();

    public Sprite? LoadPlayerPortrait(int skin, int portraitNumber)
    {
        skin = Math.Clamp(skin, 1, 6);
        return ModManager.LoadPortrait($"Player Portraits/Skin Tone {skin}/{portraitNumber}.png")
            ?? PersistentData.LoadBundle($"player_portraits/skin_tone_{skin}")?.Get<Sprite>($"{portraitNumber % NUMBER_OF_PLAYER_PORTRAITS_PER_SKIN_TYPE}");
    }

    public Sprite? LoadCoachPortrait(int skin, int portraitNumber, int age)
    {
        var group = skin < 4 ? 1 : 2;
        var name = $"{portraitNumber % NUMBER_OF_COACH_PORTRAITS_PER_SKIN_TYPE}_{Math.Clamp((age - 30) / 10, 0, 3)}";
        return ModManager.LoadPortrait($"Coach Portraits/Skin Tone {group}/{name}.png")
            ?? PersistentData.LoadBundle($"coach_portraits/skin_tone_{group}")?.Get<Sprite>(name);
    }

    protected override void OnCreated()
    {
        if (slot.Value)
        {
            SceneObject.DestroyNow();
            return;
        }
        slot.Value = this;
        SceneObject.KeepAcrossScenes();
    }
}
