using static ZentrikFootball.AudioAddition;

namespace ZentrikFootball;

// Naming teams by city, by name or by a generic word.
public abstract partial class BoothVoice
{
    /// <summary>A word in its two intonations.</summary>
    readonly record struct Word(AudioPath Leading, AudioPath Closing);

    Word? homeTeamCity, homeTeamName, awayTeamCity, awayTeamName;

    public override void LoadTeamAudio()
    {
        homeTeamCity = LoadWord("team_city", home: true);
        homeTeamName = LoadWord("team_name", home: true);
        awayTeamCity = LoadWord("team_city", home: false);
        awayTeamName = LoadWord("team_name", home: false);
    }

    public void PlayTeamID_Offense(AudioAddition addition) => PlaySide(offense: true, addition, cityBelow: 50);

    public void PlayTeamID_Defense(AudioAddition addition) => PlaySide(offense: false, addition, cityBelow: 50);

    public void PlayTeamID_User(AudioAddition addition) => PlayTeamID(userTeam: true, addition);

    public void PlayTeamID_Comp(AudioAddition addition) => PlayTeamID(userTeam: false, addition);

    /// <summary>A club without words of its own is "the home team" or "the visitors".</summary>
    public void PlayTeamCity(bool userTeam, AudioAddition addition) =>
        PlayWord(IsHome(userTeam) ? homeTeamCity : awayTeamCity, userTeam, addition);

    public void PlayTeamName(bool userTeam, AudioAddition addition) =>
        PlayWord(IsHome(userTeam) ? homeTeamName : awayTeamName, userTeam, addition);

    protected static bool IsUserTeam(bool offense) => offense ? Game.IsPlayerOneOnOffense : Game.IsPlayerOneOnDefense;

    protected void PlayTeamID(bool userTeam, AudioAddition addition)
    {
        var roll = Roll();
        if (roll < 40)
            PlayTeamName(userTeam, addition);
        else if (roll < 80)
            PlayTeamCity(userTeam, addition);
        else
            PlayHomeOrAway(userTeam, addition);
    }

    /// <param name="cityBelow">Rolls from 10 up to this say the city, those from here up to 90 the name.</param>
    protected void PlaySide(bool offense, AudioAddition addition, int cityBelow)
    {
        var userTeam = IsUserTeam(offense);
        var roll = Roll();
        if (roll < 10 && offense)
            Say(addition == Prefix ? "OFFENSE_PREFIX" : "OFFENSE_POSTFIX");
        else if (roll < 10)
            Say(addition == Prefix ? "DEFENSE_PREFIX" : "DEFENSE_POSTFIX");
        else if (roll < cityBelow)
            PlayTeamCity(userTeam, addition);
        else if (roll < 90)
            PlayTeamName(userTeam, addition);
        else
            PlayHomeOrAway(userTeam, addition);
    }

    void PlayWord(Word? word, bool userTeam, AudioAddition addition)
    {
        if (word is { } own)
            PlayRandomClip(addition == Prefix ? own.Leading : own.Closing);
        else
            PlayHomeOrAway(userTeam, addition);
    }

    void PlayHomeOrAway(bool userTeam, AudioAddition addition)
    {
        if (IsHome(userTeam))
            Say(addition == Prefix ? "HOME_PREFIX" : "HOME_POSTFIX");
        else
            Say(addition == Prefix ? "AWAY_PREFIX" : "AWAY_POSTFIX");
    }

    Word? LoadWord(string name, bool home)
    {
        var leading = Script?.ForTeam($"{name}_prefix", SideAt(home));
        return leading is null ? null : new(leading, Script!.ForTeam($"{name}_postfix", SideAt(home)) ?? leading);
    }
}
