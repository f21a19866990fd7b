using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Fouls that happen by chance, more often to players with poor discipline. Each roll returns whether a flag is down.
public sealed partial class PenaltyManager
{
    const int BASE_PLAYER_DISCIPLINE = 75;
    const float DISCIPLINE_PERCENT_INCREASE = .004f;

    /// <summary>Nothing is rolled for a live play in the last seconds of a quarter.</summary>
    const int QuietSeconds = 14;

    static readonly int[] facemaskYards = [5, 10, 15];

    readonly List<Penalty> drawn = [];
    float basePercentage = .01f;

    bool CanRoll => !isPenaltyOnPlay && Match.SecondsLeft > QuietSeconds;

    public void SetPenaltyFrequency(float frequency) => basePercentage = frequency / 1000;

    public float GetPlayerPenaltyPercentage(int disciplineValue) => basePercentage <= 0 ? 0
        : basePercentage + DISCIPLINE_PERCENT_INCREASE / (100 - BASE_PLAYER_DISCIPLINE) * (BASE_PLAYER_DISCIPLINE - disciplineValue);

    public bool IsPenaltyBeforePlay()
    {
        if (!isPenaltyOnPlay && optFalseStart && Game.IsNotKickoff)
            Roll(Foul.FalseStart, Position.OL);
        return ThrowFlag();
    }

    public bool IsPenaltyOnSnap()
    {
        if (CanRoll && optDefenseOffsides)
            Roll(Foul.Offsides, Position.DL);
        return ThrowFlag();
    }

    public bool IsPenaltyDuringPlay(PlayType playType)
    {
        if (CanRoll && optOffensiveHolding && playType == PlayType.Run)
            Roll(Foul.Holding, Position.OL, Position.TE, Position.WR);
        else if (CanRoll && optOffensiveHolding)
            Roll(Foul.Holding, Position.OL, Position.RB);
        return ThrowFlag();
    }

    /// <summary>Interference is only called between the pass target and a defender close to him.</summary>
    public bool IsPenaltyWhileBallInAir()
    {
        if (!CanRoll || Players.passTargetScript is not { } target)
            return isPenaltyOnPlay;
        var isCovered = false;
        foreach (var defender in Game.Defense.Eleven)
        {
            if (Vector3.Distance(defender.trans.Position, target.trans.Position) >= CATCH_HALO)
                continue;
            isCovered = true;
            if (optDefensivePassInterference)
                Roll(Foul.DefensiveInterference, defender, Position.DL, Position.LB, Position.DB);
        }
        if (isCovered && optOffensivePassInterference)
            Roll(Foul.OffensiveInterference, target, Position.TE, Position.WR, Position.RB);
        return ThrowFlag();
    }

    public bool IsPenaltyAfterPlay(PlayerAI tackler)
    {
        if (CanRoll && optFacemask && !tackler.onOffense)
            Roll(Foul.Facemask with { Yards = Dice.Pick(facemaskYards) }, tackler, Position.DL, Position.LB, Position.DB);
        return ThrowFlag();
    }

    /// <param name="tick">Counted from the snap.</param>
    public void WatchLivePlay(int tick)
    {
        var isDue = (tick + 1) % MIDPLAY_PENALTY_CHECKTIME == 0;
        if (isDue && Game.IsPassInAir)
            IsPenaltyWhileBallInAir();
        var rollsHolding = Game.IsPass ? isDue : Game.IsRun && tick == 1;
        if (rollsHolding && !isPenaltyOnPlay && IsPenaltyDuringPlay(Play.playType))
            AnnounceFlag();
    }

    void Roll(Foul foul, params ReadOnlySpan<Position> positions)
    {
        foreach (var player in (foul.ByOffense ? Game.Offense : Game.Defense).Eleven)
            Roll(foul, player, positions);
    }

    void Roll(Foul foul, PlayerAI player, params ReadOnlySpan<Position> positions)
    {
        var side = player.Side;
        if (positions.Contains(player.playerPosition) && Dice.Float(0, foul.Rarity) < GetPlayerPenaltyPercentage(player.discipline))
            drawn.Add(foul.By(side, side.RecordOf(player.indexOnTeam)));
    }

    /// <summary>Of several fouls on one roll, one is called.</summary>
    bool ThrowFlag()
    {
        if (drawn.Count > 0)
            SetPenaltyOnPlay(Dice.Pick(drawn));
        drawn.Clear();
        return isPenaltyOnPlay;
    }
}
