using System;
using System.Globalization;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

// The files of players and coaches: a header, then one person a line, with commas between the cells and no way to quote them.
public sealed partial class TeamAssetManager
{
    const int RosterColumns = 35, StaffColumns = 17;

    // What authors of mods read when their columns are wrong.
    const string RosterHeader =
        "     INDEX, FIRST, LAST, SKIN, NUMBER, Height, Weight, POS, SPEED, TLKBRK, FUMBLE, CATCH, BLKING, THRACC, KCKPWR, " +
        "KCKACC, BLKBRK, TACKLE, THRPWR, FITNESS, AWARE, AGIL, COVER, HITPWR, ENDUR, VISOR, SLEEVES, BANDS, WRAPS, AGE, POTENTIAL, " +
        "YRS_CONTRACT, SALARY, PORTRAIT, DISCIPLINE";
    static readonly string staffHeader =
        ("INDEX|FIRST|LAST|SKIN   |PORTRAIT|AGE|EXPERIENCE|OFFENSE|DEFENSE|EVALUATION|MOTIVATION|DEVELOPMENT|DISCIPLINE|" +
        "BADGE 1|BADGE 2|BADGE 3|POTENTIAL").Replace("|", "\t\t");

    /// <summary>
    /// A line that lacks cells is left out, and its player index with it. Non-numeric cells count as 0, clamped to the attribute's range.
    /// </summary>
    /// <param name="isMod">Checks the header too, and tells the author of the mod what is wrong.</param>
    public static RosterFile ParseTeamRosterIntoRosterFile(string contents, bool isMod = false)
    {
        var roster = new RosterFile();
        if (isMod && !HasHeader(contents, RosterColumns, RosterHeader))
            return roster;
        var index = 0;
        foreach (var (line, text, cells) in ReadRows(contents))
        {
            if (cells.Length >= RosterColumns)
                roster.AddPlayer(ReadPlayer(cells, index));
            else
                Report(isMod, $"Cound not process one of the players. Error on line {line} : '{text.Trim()}'");
            index++;
        }
        if (!isMod && roster.Length() == 0)
            Log.Error($"A ROSTER.CSV yields no players. Each of its lines needs {RosterColumns} cells with commas between them.");
        if (isMod && index < NUMBER_OF_PLAYERS_ON_ROSTER)
            Report(isMod, $"Not enough players in ROSTER.CSV.  Only found {index} players!");
        if (isMod && index > NUMBER_OF_PLAYERS_ON_ROSTER)
            TeamModManager.Report(
                Logger.LogType.WARNING, $"Found too many players in ROSTER.CSV.  Found {index} players, discarding the extras.");
        return roster;
    }

    /// <summary>
    /// The coaches fill the staff in the order of <see cref="CoachPositions"/>. One bad cell leaves a coach out, and those after
    /// him move up a role.
    /// </summary>
    /// <param name="isMod">Checks the header too, and tells the author of the mod what is wrong.</param>
    public static CoachData?[] ParseCoachingStaffCSVFile(string contents, bool isMod = false)
    {
        var staff = new CoachData?[NUMBER_OF_COACHES_ON_TEAM];
        if (isMod && !HasHeader(contents, StaffColumns, staffHeader))
            return staff;
        var count = 0;
        foreach (var (line, text, cells) in ReadRows(contents))
        {
            if (count < staff.Length && ReadCoach(cells, (CoachPositions)count) is { } coach)
                staff[count++] = coach;
            else
                Report(isMod, $"Cound not process one of the coaches. Error on line {line} : '{text.Trim()}'");
        }
        if (isMod && count < staff.Length)
            Report(isMod, $"Not enough coaches in COACHINGSTAFF.CSV.  Only found {count} players! There should be {staff.Length}.");
        return staff;
    }

    static IEnumerable<(int Line, string Text, string[] Cells)> ReadRows(string contents) => AssetManager.SplitTextFile(contents)
        .Select(static (text, line) => (line, text, Array.ConvertAll(text.Split(','), AssetManager.TrimString)))
        .Where(static row => row.line > 0 && row.Item3.Length > 1);

    static bool HasHeader(string contents, int columns, string header)
    {
        var found = AssetManager.SplitTextFile(contents)[0].Split(',').Length;
        if (found == columns)
            return true;
        Report(isMod: true, $"Found {found} headers, should be {columns}.  Columns should be in this order:");
        Report(isMod: true, header);
        return false;
    }

    static void Report(bool isMod, string text)
    {
        if (isMod)
            TeamModManager.Report(Logger.LogType.ERROR, text);
        else
            Log.Info(text);
    }

    static PlayerCharacteristics ReadPlayer(string[] cells, int index)
    {
        var player = new PlayerCharacteristics { FIRSTNAME = cells[1], LASTNAME = cells[2] };
        player.SetPlayerIndex(index);
        player.SetPosition(cells[(int)POS + 1]);
        foreach (var characteristic in TeamAttributes.Numeric)
            player.Set(characteristic, cells[(int)characteristic + 1]);
        return player;
    }

    static CoachData? ReadCoach(string[] cells, CoachPositions role)
    {
        // Index and names come before the numbers.
        const int Numbers = 3;
        var numbers = new int[14];
        for (var i = 0; i < numbers.Length; i++)
            if (i + Numbers >= cells.Length
                || !int.TryParse(cells[i + Numbers], NumberStyles.Integer, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        return new()
        {
            FirstName = cells[1],
            LastName = cells[2],
            Skin = numbers[0],
            Portrait = numbers[1],
            Age = numbers[2],
            Experience = numbers[3],
            Offense = numbers[4],
            Defense = numbers[5],
            Evaluation = numbers[6],
            Motivation = numbers[7],
            Development = numbers[8],
            Discipline = numbers[9],
            Badge1 = numbers[10],
            Badge2 = numbers[11],
            Badge3 = numbers[12],
            Badge4 = CoachData.NoBadge,
            Potential = numbers[13],
            CoachPosition = role,
        };
    }
}
