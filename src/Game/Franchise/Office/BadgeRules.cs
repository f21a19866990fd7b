/*
 * Turns the result of one game and the week's practice into possible coach badges.
 * CheckForCoachBadgesEarned has RulesFor work out the whole list of conditions, then makes a
 * separate percentage draw for each rule that applies and hands the winners to EarnCoachBadge,
 * which also queues them in Unannounced. Drill points, intensity and calendar are read as they
 * stand at the call, so it has to come while they still belong to that game.
 */
using static ZentrikFootball.CoachBadgeName;
using static ZentrikFootball.CoachPositions;
using static ZentrikFootball.PracticeDrills;

namespace ZentrikFootball;

/// <summary>After each game of the user's team, good work gives a coach a small chance of a badge.</summary>
public sealed class BadgeRules(FranchiseLeague league)
{
    const int UsualChance = 2;
    /// <summary>
    /// Added to each rule's own chance: the usual 2 percent becomes 4, and the 15 for winning the
    /// final becomes 17.
    /// </summary>
    const int MentorBonus = 2;
    const float FullQuarterSeconds = 15 * 60;

    /// <summary>Stands for a role that is drawn among all coaches but the scouts.</summary>
    const CoachPositions AnyCoach = Generic;

    /// <summary>Badges that the user has not been shown yet.</summary>
    public List<(CoachData Coach, CoachBadgeName Badge)> Unannounced { get; } = [];

    /// <param name="match">The game as the user played it; null when it was simulated.</param>
    public void CheckForCoachBadgesEarned(Fixture userGame, PlayedMatch? match = null)
    {
        var random = World.Current.Random;
        // Without validation the badge counts whether or not his role lets him use it. A vacant
        // head coach role gives no bonus.
        var bonus = league.Staff[Head_Coach]?.HasBadge((int)Mentor, validate: false) == true ? MentorBonus : 0;
        foreach (var rule in RulesFor(userGame, match))
        {
            if (!rule.Applies || !random.Chance(rule.Chance + bonus))
                continue;
            // There is no second draw: if the role is vacant, the badge goes to nobody.
            var role = rule.Role == AnyCoach ? (CoachPositions)random.Between((int)Head_Coach, (int)DB_Coach) : rule.Role;
            if (league.Staff[role] is { } coach)
                EarnCoachBadge(coach, rule.Badge);
        }
    }

    public void EarnCoachBadge(CoachData coach, CoachBadgeName badge)
    {
        // A coach holds a badge once and no more than MostBadges in all, so with one place left,
        // the earlier rule in the list takes it.
        if (coach.HasBadge((int)badge, validate: false) || coach.GetNumberOfBadges() == CoachData.MostBadges)
            return;
        coach.EarnBadge((int)badge);
        Unannounced.Add((coach, badge));
    }

    Rule[] RulesFor(Fixture game, PlayedMatch? match)
    {
        // The user's team must have played in this game and both sides need their statistics, or
        // the reads below fail on null.
        var own = game.SummaryOf(league.UserTeam)!.TeamGameStats!;
        var opponent = game.SummaryOf(game.OpponentOf(league.UserTeam))!.TeamGameStats!;
        var won = own.score > opponent.score;
        // The rules are made for games of full length, as simulated ones are.
        var length = match is null ? 1 : match.QuarterSeconds / FullQuarterSeconds;
        // Scales yards up to full length. With quarters of 300 seconds, length is 1/3, so 140
        // passing yards count as 420 and pass the mark of 400. Sacks and scores are compared as
        // they are.
        var (passYards, rushYards) = (own.passYards / length, own.rushYards / length);
        var stoppedRun = opponent.rushYards / length < 75;
        var stoppedPass = opponent.passYards / length < 150;
        // Four drills of at most 5 points each give up to 20, so the 12 asked for below means an
        // average of 3 per drill.
        var offense = Points(Passing, Rush_And_Ball_Security, Catch_And_Route_Running, Blocking);
        var defense = Points(Tackling, Block_Shedding, Pass_Rushing, Pass_Coverage);
        // Each pair needs a point in either of its drills. Passing with Blocking is enough;
        // Passing with Catch_And_Route_Running is not, because the second pair stays empty.
        var trainedWholeOffense = Trained(Passing, Catch_And_Route_Running) && Trained(Rush_And_Ball_Security, Blocking);
        var trainedWholeDefense = Trained(Block_Shedding, Pass_Rushing) && Trained(Tackling, Pass_Coverage);
        var intensity = league.Practice.Intensity;
        // A game to defend a place in the tier falls outside the regular season but does not count
        // as a playoff game.
        var isPlayoffGame = !league.Calendar.InRegularSeason() && !league.Playoffs.IsRelegationGame(game);
        // Rules are independent, so one game can meet several. A win with 14 offensive points
        // gives the offensive coordinator separate draws for Drill_Master and Practice_Pro.
        return
        [
            new(passYards > 400 && Trained(Passing), QB_Coach, Passing_Expert),
            new(rushYards > 200 && Trained(Rush_And_Ball_Security), RB_Coach, Backs_Expert),
            new(passYards > 400 && Trained(Catch_And_Route_Running), REC_Coach, Receiving_Expert),
            new(rushYards > 150 && opponent.sacks == 0 && Trained(Blocking), OL_Coach, OLine_Expert),
            new(stoppedRun && own.sacks > 1 && Trained(Block_Shedding) && Trained(Pass_Rushing), DL_Coach, DLine_Expert),
            new(stoppedRun && stoppedPass && Trained(Tackling) && Trained(Film_Study), LB_Coach, Linebacker_Expert),
            new(stoppedPass && Trained(Pass_Coverage), DB_Coach, DB_Expert),
            new(won && league.Playoffs.IsFinal(game), Head_Coach, Champion, Chance: 15),
            new(won && isPlayoffGame && intensity < PracticePlan.NormalIntensity, Head_Coach, Players_Coach, Chance: 5),
            new(passYards > 350 && rushYards > 150 && trainedWholeOffense, OFF_Coordinator, Offensive_Guru),
            new(stoppedPass && stoppedRun && trainedWholeDefense, DEF_Coordinator, Defensive_Guru),
            new(won && Points(Special_Teams) >= 2, ST_Coordinator, Special_Teams_Guru),
            new(league.Morale.GetTeamMorale_Int() >= 90, Head_Coach, Locker_Room_Hero, Chance: 1),
            new(won && isPlayoffGame && league.Playoffs.IsTierGame(game), Head_Coach, Inspirational_Leader, Chance: 10),
            new(offense >= 12, OFF_Coordinator, Drill_Master),
            new(defense >= 12, DEF_Coordinator, Drill_Master),
            new(won && intensity > PracticePlan.NormalIntensity, Head_Coach, Practice_Pro),
            new(won && offense >= 13, OFF_Coordinator, Practice_Pro),
            new(won && defense >= 13, DEF_Coordinator, Practice_Pro),
            new(won && Points(Film_Study) >= 3, AnyCoach, Film_Studies),
            new(own.sacks > 4 && Trained(Pass_Rushing), DEF_Coordinator, Blitz_Pro),
        ];
    }

    int Points(params PracticeDrills[] drills) => drills.Sum(league.Practice.GetPracticeValueForWeek);

    /// <summary>Whether any of the drills has a point.</summary>
    bool Trained(params PracticeDrills[] drills) => Points(drills) > 0;

    /// <param name="Chance">In percent.</param>
    readonly record struct Rule(bool Applies, CoachPositions Role, CoachBadgeName Badge, int Chance = UsualChance);
}
