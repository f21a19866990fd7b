using static ZentrikFootball.CoachBadgeName;

namespace ZentrikFootball;

/// <summary>Generates coaches and scouts, with a career behind them.</summary>
public static class CoachCreator
{
    const int BadgeChance = 15;

    static readonly CoachBadgeName[] offensiveBadges =
    [
        Passing_Expert, Backs_Expert, Receiving_Expert, OLine_Expert, Players_Coach, Cultivator, Offensive_Guru, Drill_Master,
        Practice_Pro, Film_Studies, Play_Action_Pro,
    ];

    static readonly CoachBadgeName[] defensiveBadges =
    [
        DLine_Expert, Linebacker_Expert, DB_Expert, Players_Coach, Cultivator, Defensive_Guru, Locker_Room_Hero, Drill_Master,
        Practice_Pro, Film_Studies, Blitz_Pro,
    ];

    static readonly Dictionary<string, TableRow> rangeTable = RuleTable.ReadByName("coach-ranges", "roles", static row => row);

    public static CoachData CreateCoach(CoachPositions coachPosition)
    {
        var random = World.Current.Random;
        var coach = new CoachData
        {
            CoachPosition = coachPosition,
            FirstName = NameBanks.DrawFirst(),
            LastName = NameBanks.DrawLast(),
            Skin = random.Between(1, 6),
            Portrait = random.Between(0, PortraitManager.NUMBER_OF_COACH_PORTRAITS_PER_SKIN_TYPE - 1),
            Age = random.Between(30, 52),
        };
        coach.Experience = GetExperience(coach.Age);
        var ranges = rangeTable.GetValueOrDefault(coachPosition.ToString(), rangeTable["other"]);
        coach.Offense = IntRange.Parse(ranges["offense"]).Draw();
        coach.Defense = IntRange.Parse(ranges["defense"]).Draw();
        coach.Evaluation = IntRange.Parse(ranges["evaluation"]).Draw();
        coach.Motivation = IntRange.Parse(ranges["motivation"]).Draw();
        coach.Development = IntRange.Parse(ranges["development"]).Draw();
        coach.Discipline = IntRange.Parse(ranges["discipline"]).Draw();
        GenerateBadges(coach);
        SimulateCareer(coach);
        return coach;
    }

    public static int GetExperience(int age) => Math.Max(1, age - World.Current.Random.Between(28, 34));

    /// <summary>Most start without one.</summary>
    public static void GenerateBadges(CoachData coach)
    {
        coach.Badge1 = coach.Badge2 = coach.Badge3 = coach.Badge4 = CoachData.NoBadge;
        if (World.Current.Random.Chance(BadgeChance))
            coach.Badge1 = DrawBadge(coach.CoachPosition);
    }

    /// <summary>Every season of his career goes the way of his ratings.</summary>
    public static void SimulateCareer(CoachData coach) =>
        coach.PlayCareer(CoachData.GetOverall(coach, coach.CoachPosition) - World.Current.Random.Between(20, 29));

    static int DrawBadge(CoachPositions role) => role switch
    {
        CoachPositions.Head_Coach or CoachPositions.ST_Coordinator => World.Current.Random.Between(0, (int)Blitz_Pro),
        CoachPositions.OFF_Coordinator => (int)World.Current.Random.Pick(offensiveBadges),
        CoachPositions.DEF_Coordinator => (int)World.Current.Random.Pick(defensiveBadges),
        CoachPositions.QB_Coach => (int)Passing_Expert,
        CoachPositions.RB_Coach => (int)Backs_Expert,
        CoachPositions.REC_Coach => (int)Receiving_Expert,
        CoachPositions.OL_Coach => (int)OLine_Expert,
        CoachPositions.DL_Coach => (int)DLine_Expert,
        CoachPositions.LB_Coach => (int)Linebacker_Expert,
        CoachPositions.DB_Coach => (int)DB_Expert,
        CoachPositions.West_Scout => (int)Western_Roots,
        CoachPositions.Central_Scout => (int)Central_Roots,
        CoachPositions.South_East_Scout => (int)Eastern_Roots,
        CoachPositions.North_East_Scout => (int)Minor_League_Roots,
        _ => CoachData.NoBadge,
    };
}
