using static ZentrikFootball.AudioAddition;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The color analyst. This file holds how he names players and teams, and his share of the set pieces.</summary>
public sealed partial class AnalystAudio() : BoothVoice("Analyst", "analystaudio/")
{
    /// <summary>A penalty this close to the offense's own goal line backs it up against its end zone.</summary>
    const float NearOwnEndzone = 4;

    public void PlayPlayerID(bool userTeam, int indexOnTeam, AudioAddition addition) =>
        PlayPlayerID(userTeam, indexOnTeam, RosterOf(userTeam).pos[indexOnTeam], addition);

    /// <summary>A number that closes a sentence is bare, so the word for it goes before.</summary>
    public override void PlayPlayerNameOrNumber(bool userTeam, int indexOnTeam, AudioAddition addition)
    {
        if (addition == Postfix && GetLastName(RosterOf(userTeam).lastName[indexOnTeam]) is null)
            PlayWord_Number();
        PlayPlayer_Name(userTeam, indexOnTeam, addition);
    }

    public void PlayTeamCity_Offense(AudioAddition addition) => PlaySide(offense: true, addition, cityBelow: 90);

    public void PlayTeamCity_Defense(AudioAddition addition) => PlaySide(offense: false, addition, cityBelow: 90);

    public void PlayCommentOnPlay_Penalty(Penalty penalty)
    {
        SayAfterPause(Chance(15) ? "GENERIC" : ChoosePenaltySet(penalty));
        commentary.ClearQueueAfterThis();
    }

    /// <summary>For a quarterback who lets the play clock run out to give his kicker room.</summary>
    public void PlayPenalty_DelayOfGame_OnPurpose() => SayAfterPause("DELAY_OF_GAME_ON_PURPOSE");

    public void PlayPregameGeneric() => SayAfterPause("INTRODUCTION_GENERIC");

    public void PlayPregameChampionship() => SayAfterPause("INTRODUCTION_CHAMPIONSHIP");

    public void PlayPregamePlayoffs() => SayAfterPause("INTRODUCTION_PLAYOFF_GAME");

    public void PlayPregameRain() => SayAfterPause("INTRODUCTION_RAIN");

    public void PlayPregameSnow() => SayAfterPause("INTRODUCTION_SNOW");

    public void PlayPregameCloseMatchup() => SayAfterPause("INTRODUCTION_CLOSE_MATCHUP");

    public void PlayPregameLopsidedMatchup() => SayAfterPause("INTRODUCTION_LOPSIDED_MATCHUP");

    public void PlayPregameStarPlayerIntro() => SayAfterPause("INTRODUCTION_STAR_PLAYER");

    public void PlayPregameStarPlayerGeneric() => SayAfterPause("STAR_PLAYER_GENERIC");

    public void PlayPlayerOfGameSelection(bool onUserTeam, int indexOnTeam) =>
        Say("STUD_PLAYER", new(Number: indexOnTeam, UserTeam: onUserTeam));

    public void PlayPlayerOfGameOutro() => Say("STUD_FINAL_REMARKS");

    protected override Position PositionOf(PlayerAI player) => RosterOf(player.onUserTeam).pos[player.indexOnTeam];

    protected override void PlaySlot(SpeechSlot slot, AudioAddition addition, in SpeechCue cue)
    {
        switch (slot)
        {
            case SpeechSlot.Player: // the player of the game need not be on the field: the cue's number is his roster slot
                PlayPlayerID(cue.UserTeam, cue.Number, Prefix);
                break;
            case SpeechSlot.Team:
                PlayWord_For();
                PlayTeamID(cue.UserTeam, Postfix);
                break;
            case SpeechSlot.OffenseCity:
                PlayTeamCity_Offense(addition);
                break;
            case SpeechSlot.DefenseCity:
                PlayTeamCity_Defense(addition);
                break;
            case SpeechSlot.JokeRainDrop:
                commentary.AddPause();
                commentary.announcer.PlayJoke_RainDrop();
                break;
            case SpeechSlot.JokeOldCar:
                commentary.AddPause();
                commentary.announcer.PlayJoke_OldCar();
                break;
            case SpeechSlot.JokeSackedFrozen:
                commentary.AddPause();
                commentary.announcer.PlayJoke_SackedFrozen();
                break;
            default:
                base.PlaySlot(slot, addition, cue);
                break;
        }
    }

    static string ChoosePenaltySet(Penalty penalty) => penalty.GetPenaltyType() switch
    {
        PenaltyType.Holding when penalty.GetOffenseOrDefense() != "Offense" => "DEFENSIVE_HOLDING",
        PenaltyType.Holding => Match.ballOn < NearOwnEndzone ? "HOLDING_5_YARDS_TO_ENDZONE" : "HOLDING",
        PenaltyType.FalseStart => "FALSE_START",
        PenaltyType.PassInterference => "PASS_INTERFERENCE",
        PenaltyType.Offsides => "OFFSIDES",
        PenaltyType.DelayOfGame => "DELAY_OF_GAME_NOT_ON_PURPOSE",
        _ => "GENERIC",
    };

    void SayIfAny(string? set)
    {
        if (set is not null)
            Say(set);
    }
}
