using static ZentrikFootball.CoachBadgeName;
using static ZentrikFootball.CoachPositions;
using static ZentrikFootball.PracticeDrills;

namespace ZentrikFootball;

/// <summary>After each game of the user's team, good work gives a coach a small chance of a badge.</summary>
public sealed class BadgeRules(FranchiseLeague league)
{
    const int UsualChance = 2;
    const int MentorBonus = 2;

    /// <summary>Stands for a role that is drawn among all coaches but the scouts.</summary>
    const CoachPositions AnyCoach = Generic;

    /// <summary>Badges that the user has not been shown yet.</summary>
    public List<(CoachData Coach, CoachBadgeName Badge)> Unannounced { get; } = [];

    public void CheckForCoachBadgesEarned(Fixture userGame)
    {
        var random = World.Current.Random;
        var bonus = league.Staff[Head_Coach]?.HasBadge((int)Mentor, validate: false) == true ? MentorBonus : 0;
        foreach (var rule in RulesFor(userGame))
        {
            if (!rule.Applies || !random.Chance(rule.Chance + bonus))
                continue;
            var role = rule.Role == AnyCoach ? (CoachPositions)random.Between((int)Head_Coach, (int)DB_Coach) : rule.Role;
            if (league.Staff[role] is { } coach)
                EarnCoachBadge(coach, rule.Badge);
        }
    }

    public void EarnCoachBadge(CoachData coach, CoachBadgeName badge)
    {
        if (coach.HasBadge((int)badge, validate: false))
            return;
        coach.EarnBadge((int)badge);
        Unannounced.Add((coach, badge));
    }

    Rule[] RulesFor(Fixture game)
    {
        var own = game.SummaryOf(league.UserTeam)!.TeamGameStats!;
        var opponent = game.SummaryOf(game.OpponentOf(league.UserTeam))!.TeamGameStats!;
        var won = own.score > opponent.score;
        var stoppedRun = opponent.rushYards < 75;
        var stoppedPass = opponent.passYards < 150;
        var offense = Points(Passing, Rush_And_Ball_Security, Catch_And_Route_Running, Blocking);
        var defense = Points(Tackling, Block_Shedding, Pass_Rushing, Pass_Coverage);
        var trainedWholeOffense = Trained(Passing, Catch_And_Route_Running) && Trained(Rush_And_Ball_Security, Blocking);
        var trainedWholeDefense = Trained(Block_Shedding, Pass_Rushing) && Trained(Tackling, Pass_Coverage);
        var intensity = league.Practice.Intensity;
        var round = league.Calendar.PlayoffRound;
        var isTopTier = league.Data.currentTier == 1;
        return
        [
            new(own.passYards > 400 && Trained(Passing), QB_Coach, Passing_Expert),
            new(own.rushYards > 200 && Trained(Rush_And_Ball_Security), RB_Coach, Backs_Expert),
            new(own.passYards > 400 && Trained(Catch_And_Route_Running), REC_Coach, Receiving_Expert),
            new(own.rushYards > 150 && opponent.sacks == 0 && Trained(Blocking), OL_Coach, OLine_Expert),
            new(stoppedRun && own.sacks > 1 && Trained(Block_Shedding) && Trained(Pass_Rushing), DL_Coach, DLine_Expert),
            new(stoppedRun && stoppedPass && Trained(Tackling) && Trained(Film_Study), LB_Coach, Linebacker_Expert),
            new(stoppedPass && Trained(Pass_Coverage), DB_Coach, DB_Expert),
            new(won && round == (isTopTier ? 3 : 2), Head_Coach, Champion, Chance: 15),
            new(won && round > 0 && intensity < PracticePlan.NormalIntensity, Head_Coach, Players_Coach, Chance: 5),
            new(own.passYards > 350 && own.rushYards > 150 && trainedWholeOffense, OFF_Coordinator, Offensive_Guru),
            new(stoppedPass && stoppedRun && trainedWholeDefense, DEF_Coordinator, Defensive_Guru),
            new(won && Points(Special_Teams) >= 2, ST_Coordinator, Special_Teams_Guru),
            new(league.Morale.GetTeamMorale_Int() >= 90, Head_Coach, Locker_Room_Hero, Chance: 1),
            new(won && !isTopTier && round == 3, Head_Coach, Inspirational_Leader, Chance: 10),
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
