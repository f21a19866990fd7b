namespace ZentrikFootball.Tests;

/// <summary>The texts of a club, so that tests of teams need none of the game's own.</summary>
sealed class TestClubs : IAssetSource
{
    public static readonly string Roster =
        "INDEX,FIRST,LAST,SKIN,NUMBER,Height,Weight,POS,SPEED,TLKBRK,FUMBLE,CATCH,BLKING,THRACC,KCKPWR,KCKACC,BLKBRK," +
        "TACKLE,THRPWR,FITNESS,AWARE,AGIL,COVER,HITPWR,ENDUR,VISOR,SLEEVES,BANDS,WRAPS,AGE,POTENTIAL,"
        + "YRS_CONTRACT,SALARY,PORTRAIT,DISCIPLINE\r\n"
        + string.Concat(Enumerable.Range(0, 53).Select(
            i => $"{i},Al,Man{i},2,{i},72,210,\"WR\",{string.Join(',', Enumerable.Repeat(60, 17))},0,1,1,1,25,80,2,500000,7,80\r\n"));

    public static readonly string Staff =
        "INDEX,FIRST,LAST,SKIN,PORTRAIT,AGE,EXPERIENCE,OFFENSE,DEFENSE,EVALUATION,MOTIVATION,DEVELOPMENT,DISCIPLINE,"
        + "BADGE 1,BADGE 2,BADGE 3,POTENTIAL\n"
        + string.Concat(Enumerable.Range(0, 15).Select(i => $"{i},Bo,Coach{i},2,3,45,10,70,70,70,70,70,70,-1,-1,-1,60\n"));

    public const string Team =
        "TeamCity=Oldtown\nTeamName = \"Owls\"\r\nTeamAbbrev=OLD\nTeamLogoAlt=255, 128, 0\nTeamLogoBG=red\n"
        + "# no\nbad line\nOffPlaybook=PISTOL\nOffPlaybook=AIR RAID\n";

    public bool HasFolder(string folder) => folder.StartsWith("teams/");

    public object? Load(string path, Type kind) => kind != typeof(string) ? null : path.Split('/')[^1] switch
    {
        "team" => Team,
        "roster.csv" => Roster,
        "coachingstaff.csv" => Staff,
        _ => null,
    };

    public IEnumerable<string> Names(string folder, Type kind) => [];
}
