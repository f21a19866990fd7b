using static ZentrikFootball.AudioAddition;

namespace ZentrikFootball;

/// <summary>What announcer and analyst share: naming players by last name, number or position.</summary>
public abstract partial class BoothVoice(string title, string rootFolder) : CommentaryVoice(rootFolder)
{
    const int ClipOfNumber = 9, ClipOfFor = 3, ClipOfZero = 100;

    /// <summary>A play gets one comment on its pass from each voice.</summary>
    public bool playedCommentOnPass;

    public bool playedFirstScoreUpdate;

    readonly Dictionary<string, AudioClip?> lastNames = new(System.StringComparer.OrdinalIgnoreCase);

    /// <summary>Called at every snap.</summary>
    public virtual void ResetCommentVariables() => playedCommentOnPass = false;

    /// <summary>Null when the name has no recording, as after an edit.</summary>
    public AudioClip? GetLastName(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        if (lastNames.TryGetValue(name, out var known))
            return known;
        return lastNames[name] = AudioManager.FindClip($"{rootFolder}{SpeechScript.LastNamesSet}/{name}");
    }

    /// <summary>A missing player is logged and left out of the sentence.</summary>
    public void PlayPlayerID(PlayerAI? player, AudioAddition addition)
    {
        if (player)
            PlayPlayerID(player.onUserTeam, player.indexOnTeam, PositionOf(player), addition);
        else
            LogMissingPlayer();
    }

    public void PlayPlayerID_QB(AudioAddition addition) => PlayPlayerID(Game.OffensiveQB, addition);

    public void PlayPlayer_Name(bool userTeam, int indexOnTeam, AudioAddition addition)
    {
        if (!TryPlayLastName(RosterOf(userTeam).lastName[indexOnTeam]))
            PlayPlayer_Number(RosterOf(userTeam).number[indexOnTeam], addition);
    }

    public virtual void PlayPlayerNameOrNumber(bool userTeam, int indexOnTeam, AudioAddition addition) =>
        PlayPlayer_Name(userTeam, indexOnTeam, addition);

    public void PlayPlayer_Number(int number, AudioAddition addition)
    {
        if (addition == Prefix)
            PlayNumberWithWord(number);
        else
            PlayJerseyNumber(number);
    }

    /// <summary>Without the word "number". A player is "zero", where a score is "nothing".</summary>
    public void PlayJerseyNumber(int number) => PlayLine(Set("1_TO_99_POSTFIX"), number == 0 ? ClipOfZero : number);

    public void PlayPlayer_Position(Position position, AudioAddition addition)
    {
        var set = $"{(addition == Prefix ? "POSITIONS_PREFIX" : "POSITIONS_POSTFIX")}/{position}";
        if (Script is not null && Script.Has(set))
            Say(set);
        else
            Log.Info($"No audio for position: {position}");
    }

    public virtual void PlayNumber(int number, AudioAddition addition) =>
        PlayLine(Set(addition == Prefix ? "1_TO_99_PREFIX" : "1_TO_99_POSTFIX"), number);

    public void PlayNumberWithWord(int number) => PlayLine(Set("1_TO_99_WITH_WORD"), number == 0 ? ClipOfZero : number);

    public void PlayWord_Number() => PlayLine(Set("NOUNS"), ClipOfNumber);

    public void PlayWord_For() => PlayLine(Set("CONJUNCTIONS"), ClipOfFor);

    protected static TeamAttributes RosterOf(bool userTeam) => MatchSide.Of(userTeam).Roster;

    /// <summary>The position by which this voice calls a player whose name it can't say.</summary>
    protected abstract Position PositionOf(PlayerAI player);

    protected void PlayPlayerID(bool userTeam, int indexOnTeam, Position position, AudioAddition addition)
    {
        var roster = RosterOf(userTeam);
        if (TryPlayLastName(roster.lastName[indexOnTeam]))
            return;
        if (Chance(75))
            PlayPlayer_Number(roster.number[indexOnTeam], addition);
        else
            PlayPlayer_Position(position, addition);
    }

    protected bool TryPlayLastName(string? name)
    {
        if (GetLastName(name) is not { } clip)
            return false;
        Queue(clip, name!);
        return true;
    }

    protected void LogMissingPlayer() =>
        Log.Info($"{title} is attempting to name a player when PlayerAI reference is null.");

    protected override void PlaySlot(SpeechSlot slot, AudioAddition addition, in SpeechCue cue)
    {
        switch (slot)
        {
            case SpeechSlot.Quarterback:
                PlayPlayerID_QB(Prefix);
                break;
            case SpeechSlot.Carrier:
                PlayPlayerID(commentary.offPlayerReference, Prefix);
                break;
            case SpeechSlot.Defender:
                PlayPlayerID(commentary.defPlayerReference, Prefix);
                break;
            case SpeechSlot.Offense:
                PlayTeamID_Offense(addition);
                break;
            case SpeechSlot.Defense:
                PlayTeamID_Defense(addition);
                break;
            default:
                base.PlaySlot(slot, addition, cue);
                break;
        }
    }
}
