using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Puts both elevens into the formations of a pair of plays and tells each player his job.</summary>
/// <param name="FlipSign">-1 when the play is mirrored, else 1.</param>
readonly record struct LineUp(PlayDataOff OffensivePlay, PlayDataDef DefensivePlay, int FlipSign)
{
    /// <summary>The neutral zone: how far each side's layout is set off the ball.</summary>
    public const float OffenseSetBack = .3f, DefenseSetBack = .4f;

    /// <summary>Brings the quarterback from his layout spot up to the snap.</summary>
    public static readonly Vector3 QuarterbackOffset = new(.05f, 0, .3f);

    /// <summary>The punt is kicked from beyond its returner's usual place, so he stands in his end zone.</summary>
    public static bool IsReturnerPinned => Match.ballOn > Field.DeepestPuntReturn;

    public void PlacePlayers()
    {
        Players.DeactivatePlayers();
        var offense = OffensivePlay.GetFormation();
        var defense = DefensivePlay.GetFormation();
        var shift = OffensivePlay.playType <= PlayType.Pass ? offense.GetDefensiveFormationVariation() : 0;
        Place(Game.Offense, offense, offense.GetXLocations(), offense.GetZLocations());
        Place(Game.Defense, defense, defense.GetXLocations(shift), defense.GetZLocations(shift));
        if (OffensivePlay.playType <= PlayType.Pass)
            MoveInFromSidelines();
    }

    /// <summary>Moves kicker, holder, punter and returner from their layout spots to where they work.</summary>
    public static void PlaceSpecialists()
    {
        var kicker = Game.Offense.Eleven[Slot.Kicker];
        if (Game.IsPunt)
        {
            KeepPuntOnField(kicker, Game.Defense.Eleven[Slot.Returner]);
            return;
        }
        kicker.SetRotation(new Vector3(0, 45, 0));
        kicker.SetPositionAdditive(Game.IsFG ? new(.33f, 0, .33f) : new(-.22f, 0, -.5f));
        if (Game.IsNotFG)
            return;
        Game.Holder.SetRotation(new Vector3(0, -45, 0));
        Game.Holder.SetPosition(new(Game.Offense.Eleven[Slot.Center].trans.Position.X + .1f, 0, Game.Holder.trans.Position.Z));
    }

    /// <param name="audibleCaller">
    /// The side that has changed its play at the line. The other eleven keep what they have been told since, and only learn whether it is
    /// now a run or a pass.
    /// </param>
    public void GiveAssignments(MatchSide? audibleCaller)
    {
        var changesOffense = audibleCaller is null or { IsOnOffense: true };
        var changesDefense = audibleCaller is null or { IsOnOffense: false };
        var attackers = Game.Offense.Eleven;
        var defenders = Game.Defense.Eleven;
        var offense = OffensivePlay.GetFormation();
        var defense = DefensivePlay.GetFormation();
        for (var slot = 0; slot < Slot.Count; slot++)
        {
            if (changesOffense)
                attackers[slot].SetupOffPlay(OffensivePlay.GetRoute(slot), FlipSign, slot, offense.GetPositions(slot));
            if (changesDefense)
                defenders[slot].SetupDefPlay(DefensivePlay.GetRoute(slot), FlipSign, slot, defense.GetPositions(slot));
        }
        if (changesDefense)
        {
            SortDeepZones(defenders);
            SetManDefenseAssignments(attackers, defenders);
            if (audibleCaller is null && Game.IsRunOrPass && PlayCaller.IsAtGoalLine)
                MoveOverReceivers(defenders);
        }
        for (var slot = 0; slot < Slot.Count; slot++)
        {
            if (changesOffense)
                attackers[slot].SetPlayInfo((StanceAnimation)offense.GetStances()[slot]);
            if (changesDefense)
                defenders[slot].SetPlayInfo((StanceAnimation)defense.GetStances()[slot]);
            attackers[slot].SetPlayType(Play.playType, Play.playTypeSpecific);
            defenders[slot].SetPlayType(Play.playType, Play.playTypeSpecific);
        }
    }

    void Place(MatchSide side, FormationPositions formation, short[] across, short[] along)
    {
        var rosterSlots = formation.GetPlayers(side.IsUser);
        var line = Match.ballOn + (side.IsOnOffense ? -OffenseSetBack : DefenseSetBack);
        var facing = side.IsOnOffense ? OFFENSE_TOWARDS_LOS_QUATERNION : DEFENSE_TOWARDS_LOS_QUATERNION;
        for (var slot = 0; slot < Slot.Count; slot++)
        {
            var player = side.Eleven[slot];
            side.Roster.TransferAttributes(rosterSlots[slot], player, side.Uniform, side.UniformType);
            var x = Match.ballOnHash + across[slot] * Field.HalfUnit * FlipSign;
            var z = MathF.Min(line + along[slot] * Field.HalfUnit, Field.DeepLimit);
            player.trans.Place(new(x, 0, z), facing);
            player.mainGO.SetActive(true);
        }
    }

    /// <summary>The layout leaves a corner alone near the sideline when the receivers stand close together.</summary>
    static void MoveInFromSidelines()
    {
        // Beyond the leverage the layout is squeezed, so that nobody stands on a teammate's spot.
        const float Leverage = 1.5f, Squeeze = .2f;
        var left = Game.Offense.Eleven.Min(static player => player.trans.Position.X) - Leverage;
        var right = Game.Offense.Eleven.Max(static player => player.trans.Position.X) + Leverage;
        foreach (var defender in Game.Defense.Eleven)
        {
            var place = defender.trans.Position;
            defender.SetPosition(place with { X = float.Lerp(Math.Clamp(place.X, left, right), place.X, Squeeze) });
        }
    }

    static void KeepPuntOnField(PlayerAI punter, PlayerAI returner)
    {
        if (punter.trans.Position.Z < Field.BackLimit)
            punter.SetPosition(new(Match.ballOnHash, 0, Field.BackLimit));
        if (returner.trans.Position.Z <= Field.DeepestPuntReturn)
            return;
        returner.SetPosition(new(Match.ballOnHash, 0, IsReturnerPinned ? Field.DeepestRun : Field.DeepestPuntReturn));
    }

    /// <summary>Nobody has the time to get from the middle to a receiver who needs but a step into the end zone.</summary>
    static void MoveOverReceivers(List<PlayerAI> defenders)
    {
        const float LargestGap = 1, BackfieldDepth = 1.5f, Room = .5f;
        foreach (var defender in defenders.Where(static defender => defender.defType == DefenseType.ManCoverage))
        {
            var place = defender.trans.Position;
            var receiver = defender.coverageOn!.trans.Position;
            if (receiver.Z <= Match.ballOn - BackfieldDepth)
                continue;
            place.X = Math.Clamp(place.X, receiver.X - LargestGap, receiver.X + LargestGap);
            // A teammate who rushes or has a zone may stand there already.
            while (defenders.Exists(other => other != defender && Vector3.Distance(other.trans.Position, place) < Room))
                place.Z += Room;
            defender.SetPosition(place);
        }
    }

    /// <summary>
    /// Whoever has a deep zone takes them from left to right, as they stand. Against twins a corner would else have to cross the field.
    /// </summary>
    static void SortDeepZones(List<PlayerAI> defenders)
    {
        var deep = defenders.FindAll(static defender => defender.HasDeepZone);
        var zones = deep.OrderBy(static defender => defender.homePos.X).Select(static defender => defender.path).ToList();
        foreach (var (rank, defender) in deep.OrderBy(static defender => defender.trans.Position.X).Index())
            defender.SetZoneDefense(zones[rank]);
    }

    /// <summary>
    /// Pairs man defenders with receivers from left to right; spare defenders all take the rightmost receiver. When there are too few of
    /// them, whoever stands nearest to the ball is left to the others, so that nobody is free at the sideline.
    /// </summary>
    void SetManDefenseAssignments(List<PlayerAI> attackers, List<PlayerAI> defenders)
    {
        var play = DefensivePlay;
        var inManCoverage = defenders.Where((_, slot) => play.GetAssignmentType(slot) == (int)DefenseType.ManCoverage)
            .OrderBy(static defender => defender.trans.Position.X).ToList();
        var receivers = attackers.Skip(Slot.FirstEligible)
            .OrderByDescending(static receiver => MathF.Abs(receiver.trans.Position.X - Match.ballOnHash))
            .Take(Math.Max(inManCoverage.Count, 1))
            .OrderBy(static receiver => receiver.trans.Position.X).ToList();
        foreach (var (rank, defender) in inManCoverage.Index())
            defender.SetManDefense(receivers[Math.Min(rank, receivers.Count - 1)].indexInFormation);
    }
}
