namespace ZentrikFootball.Workbench;

/// <summary>Makes up the 15 coaches and scouts of a club, one for each role in its order.</summary>
static class StaffMaker
{
    const string Header = "INDEX,FIRST,LAST,SKIN,PORTRAIT,AGE,EXPERIENCE,OFFENSE,DEFENSE,EVALUATION,MOTIVATION,DEVELOPMENT,DISCIPLINE,"
        + "BADGE 1,BADGE 2,BADGE 3,POTENTIAL";

    public static string Make(TableRow club, HashSet<string> people)
    {
        var lines = new List<string> { Header };
        for (var role = CoachPositions.Head_Coach; role <= CoachPositions.North_East_Scout; role++)
        {
            var coach = Hire(role, club.Int("level"), people);
            lines.Add(string.Join(',', (int)role, coach.FirstName, coach.LastName, coach.Skin, coach.Portrait, coach.Age, coach.Experience,
                coach.Offense, coach.Defense, coach.Evaluation, coach.Motivation, coach.Development, coach.Discipline,
                coach.Badge1, coach.Badge2, coach.Badge3, World.Current.Random.Between(60, 99)));
        }
        return string.Join('\n', lines) + '\n';
    }

    /// <summary>Strong clubs can be choosy.</summary>
    static CoachData Hire(CoachPositions role, int level, HashSet<string> people)
    {
        var applicants = Enumerable.Range(0, Math.Max(1, level - 78)).Select(_ => CoachCreator.CreateCoach(role)).ToList();
        return applicants.Where(coach => people.Add(coach.FullName)).MaxBy(coach => CoachData.GetOverall(coach, role))
            ?? Hire(role, level, people);
    }
}
