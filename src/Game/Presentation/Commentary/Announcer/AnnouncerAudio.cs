using System;
using static ZentrikFootball.AudioAddition;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The play-by-play voice. This file holds its state and the parts that its sentences are made of.</summary>
public sealed partial class AnnouncerAudio() : BoothVoice("Announcer", "announceraudio/")
{
    const float PauseBetweenScores = .05f, PauseAfterOrdinal = .07f;

    /// <summary>Clip numbers in "PREPOSITIONS".</summary>
    enum Preposition { AtThe = 3, AroundThe = 6, CloseToThe, BackAtThe, UpAtThe, UpNearThe, BackNearThe, ByNumber, By }

    /// <summary>Clip numbers in "NOUNS".</summary>
    enum Noun { Yardline = 2, GoalLine = 7, EndZone }

    const int ClipOfYardsOut = 5;

    /// <summary>The depth of the ball at the last change of possession.</summary>
    public float caughtKickAtPos;

    public bool playedFirstKickoff, playedCommentOnShift;

    /// <summary>The next snap from scrimmage is the first of a drive.</summary>
    bool isDriveDue;

    AudioPath? stadiumLocation;

    public override void LoadTeamAudio()
    {
        base.LoadTeamAudio();
        stadiumLocation = Script?.ForTeam("team_stadium", MatchSide.Home);
    }

    public override void ResetCommentVariables()
    {
        base.ResetCommentVariables();
        playedCommentOnShift = false;
        loosePassSet = null;
    }

    /// <summary>Looks up the names that are spoken most before the match needs them.</summary>
    public void PreloadPopularPlayerNames()
    {
        Preload(DepthChartManager.self.userDepthChart, RosterOf(userTeam: true));
        Preload(DepthChartManager.self.compDepthChart, RosterOf(userTeam: false));

        void Preload(DepthChart chart, TeamAttributes roster)
        {
            ReadOnlySpan<int> starters =
            [
                chart.GetStartingQB(), chart.GetStartingRB(), chart.GetStartingFB(),
                chart.GetStartingWRX(), chart.GetStartingWRY(), chart.GetStartingWRZ(),
            ];
            foreach (var slot in starters)
                GetLastName(roster.lastName[slot]);
        }
    }

    public override void PlayNumber(int number, AudioAddition addition)
    {
        if (number == 0)
            PlayWord_Nothing();
        if (number >= 100)
            PlayLine(Set("HUNDREDS"), number / 100);
        if (number % 100 != 0)
            base.PlayNumber(number % 100, addition);
    }

    public void PlayWord_Nothing() => PlayLine(Set("MISC"), 1);

    public void PlayNumber_Ordinal(int number) => PlayLine(Set("ORDINAL"), number, delayAfter: PauseAfterOrdinal);

    /// <summary>Spots without a number get a word, or the sentence would break off after "at the".</summary>
    public void PlayNumber_Yardline(float z)
    {
        var yardLine = FieldObjectsManager.GetYardLineByFieldLocation(z);
        if (yardLine <= 0)
        {
            PlayWord(yardLine == 0 ? Noun.GoalLine : Noun.EndZone);
            return;
        }
        PlayNumber(yardLine, Postfix);
        if (Chance(50))
            PlayWord(Noun.Yardline);
    }

    public void PlayScore()
    {
        var user = StatsOf(userTeam: true).score;
        var comp = StatsOf(userTeam: false).score;
        PlayNumber(Math.Max(user, comp), Postfix);
        commentary.AddPause(PauseBetweenScores);
        PlayNumber(Math.Min(user, comp), Postfix);
    }

    public void PlayByPlayer(PlayerAI? player)
    {
        if (!player)
        {
            LogMissingPlayer();
            return;
        }
        PlayWord(GetLastName(player.lastName) is null ? Preposition.ByNumber : Preposition.By);
        if (!TryPlayLastName(player.lastName))
            PlayJerseyNumber(player.number);
    }

    public void PlayRandomYardlinePhrase()
    {
        var gain = commentary.DetermineGainOrLoss();
        var roll = Roll();
        if (gain > 0 && Chance(75))
            PlayWord(roll < 50 ? Preposition.UpAtThe : Preposition.UpNearThe);
        else if (gain < 0 && Chance(75))
            PlayWord(roll < 50 ? Preposition.BackAtThe : Preposition.BackNearThe);
        else
            PlayWord(roll switch { < 20 => Preposition.CloseToThe, < 40 => Preposition.AroundThe, _ => Preposition.AtThe });
    }

    protected override Position PositionOf(PlayerAI player) => player.formationPosition;

    protected override void PlaySlot(SpeechSlot slot, AudioAddition addition, in SpeechCue cue)
    {
        switch (slot)
        {
            case SpeechSlot.Player:
                PlayPlayerID(cue.Player, Prefix);
                break;
            case SpeechSlot.Jersey when cue.Player:
                PlayJerseyNumber(cue.Player.number);
                break;
            case SpeechSlot.Jersey:
                LogMissingPlayer();
                break;
            case SpeechSlot.Number:
                PlayNumber(cue.Number, Postfix);
                break;
            case SpeechSlot.YardsOut:
                PlayNumber(cue.Number, Postfix);
                PlayLine(Set("PHRASES"), ClipOfYardsOut);
                break;
            case SpeechSlot.Ordinal:
                PlayNumber_Ordinal(cue.Number);
                break;
            case SpeechSlot.YardLine:
                PlayNumber_Yardline(cue.Spot);
                break;
            case SpeechSlot.OffenseOrQuarterback:
                PlaySlot(Chance(60) ? SpeechSlot.Offense : SpeechSlot.Quarterback, addition, cue);
                break;
            case SpeechSlot.OffenseCity or SpeechSlot.DefenseCity:
                PlayTeamCity(IsUserTeam(offense: slot == SpeechSlot.OffenseCity), addition);
                break;
            case SpeechSlot.Team:
                PlayTeamID(cue.UserTeam, addition);
                break;
            case SpeechSlot.City:
                PlayTeamCity(cue.UserTeam, addition);
                break;
            case SpeechSlot.Decider:
                PlaySlot(IsPenaltyOnOffense ? SpeechSlot.Defense : SpeechSlot.Offense, addition, cue);
                break;
            case SpeechSlot.DeciderCity:
                PlayTeamCity(IsUserTeam(offense: !IsPenaltyOnOffense), addition);
                break;
            default:
                base.PlaySlot(slot, addition, cue);
                break;
        }
    }

    static int YardsFromScrimmage(float z) => FieldObjectsManager.ConvertDistanceToYards(z - Match.ballOn);

    void PlayWord(Preposition word) => PlayLine(Set("PREPOSITIONS"), (int)word);

    void PlayWord(Noun word) => PlayLine(Set("NOUNS"), (int)word);

    /// <summary>For events that can't wait for the speaker to finish.</summary>
    void Interrupt(string set, in SpeechCue cue = default)
    {
        commentary.StopCurrentClip();
        Say(set, cue);
    }
}
