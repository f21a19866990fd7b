/*
 * Turns the objects of a built play library back into tab-separated tables by reading its public
 * fields through reflection. Write first maps each object to the name of the field that holds it,
 * and the tables then refer to routes, layouts, sets and books by those names. The map must
 * therefore be filled before any table is built. RouteTables, LayoutTables and PlayTables each
 * yield a few tables, and Table gives them their common shape of a header line and one line per
 * item.
 */
using System.Reflection;

namespace ZentrikFootball.Workbench;

/// <summary>The play library as tables, read from its objects alone.</summary>
sealed class PlayTableWriter(Plays library)
{
    /// <summary>
    /// Sets the number of shift columns per axis in both the header and the rows of the defensive
    /// layouts.
    /// </summary>
    const int ShiftCount = 5;
    const string Nothing = "-";
    const string LocationColumns = "xLocations zLocations stances positions";
    const string PlayColumns =
        "playType playTypeSpecific dropbackType handoffType targetPlayerIndex playConcept runnerHoleOffset playActionTargetIndex";

    readonly FieldInfo[] members = typeof(Plays).GetFields(BindingFlags.Public | BindingFlags.Instance);
    /// <summary>
    /// Compares by identity, so two objects with the same contents keep their own names. An object
    /// held by two fields goes by the later one.
    /// </summary>
    readonly Dictionary<object, string> names = new(ReferenceEqualityComparer.Instance);

    public IEnumerable<(string Name, List<string> Lines)> Write()
    {
        // Value types are left out because reflection boxes them anew at each read, so identity
        // would never find them again. A null field throws here, as null cannot be a key.
        foreach (var member in members.Where(static member => !member.FieldType.IsValueType))
            names[member.GetValue(library)!] = member.Name;
        // The spread builds all tables now, so a caller gets either the complete set or an
        // exception.
        return [.. RouteTables(), .. LayoutTables(), .. PlayTables()];
    }

    IEnumerable<(string, List<string>)> RouteTables()
    {
        var routes = Members<RouteData>().ToList();
        // Offensive and defensive routes share one type and are told apart by position alone:
        // everything from manCoverage on counts as defensive. This relies on reflection returning
        // the fields in the order of their declaration, and a new route must be declared on its
        // proper side.
        var firstDefensive = routes.IndexOf(library.manCoverage);
        yield return Table("run-holes", "field value", members.Where(static member => member.FieldType == typeof(int)),
            member => [member.Name, member.GetValue(library)!]);
        yield return Table("route-graphics",
            "field lineLength_1 lineLength_2 lineLength_3 lineAngle_1 lineAngle_2 lineAngle_3 lineEndType zoneType blitzType",
            Members<RouteGraphicData>(),
            graphic => [names[graphic], graphic.lineLength_1, graphic.lineLength_2, graphic.lineLength_3, graphic.lineAngle_1,
                graphic.lineAngle_2, graphic.lineAngle_3, graphic.lineEndType, graphic.zoneType, graphic.blitzType]);
        yield return Table("offensive-routes", "field route routeGraphicData", routes.Take(firstDefensive), DescribeRoute);
        yield return Table("defensive-assignments", "field route routeGraphicData", routes.Skip(firstDefensive), DescribeRoute);
    }

    IEnumerable<(string, List<string>)> LayoutTables()
    {
        var layouts = Members<FormationPositions>().ToList();
        // Gives xLocationShift1 to xLocationShift5, then the same for z. The two DescribeShifts
        // calls below must keep that order.
        var shifts = from axis in "xz" from set in Enumerable.Range(1, ShiftCount) select $"{axis}LocationShift{set}";
        yield return Table("offensive-layouts",
            $"field personnel baseFormation subFormation defensiveFormationVariation {LocationColumns} motionPositions",
            layouts.Where(static layout => layout is not FormationPositionsDef),
            layout => [names[layout], layout.GetPersonnel(), layout.GetBaseFormation(), layout.GetSubFormation(),
                layout.GetDefensiveFormationVariation(),
                .. DescribeLocations(layout), layout.GetMotionPositions() is { } motion ? List(motion) : Nothing]);
        yield return Table("defensive-layouts",
            $"field personnel baseFormation subFormation {LocationColumns} {string.Join(' ', shifts)}",
            layouts.OfType<FormationPositionsDef>(),
            layout => [names[layout], layout.GetPersonnel(), layout.GetBaseFormation(), layout.GetSubFormation(),
                .. DescribeLocations(layout),
                .. DescribeShifts(layout, layout.GetXLocations, "xLocations"),
                .. DescribeShifts(layout, layout.GetZLocations, "zLocations")]);
        yield return Table(
            "depth-chart-arrays", "formation depthChartArray", layouts, layout => [names[layout], NameChartArray(layout.GetUserPlayers())]);
    }

    IEnumerable<(string, List<string>)> PlayTables()
    {
        var sets = Members<FormationData>().ToList();
        // The name is written only where it differs from what the formation already says; a plain
        // set shows "-".
        yield return Table("play-sets", "field formationName formationType formation plays", sets,
            set => [names[set], IsPlain(set) ? Nothing : set.GetName(), set.GetFormationType(),
                names[set.GetFormationPositions()], set.GetNumberOfPlaysInFormation()]);
        yield return Table("offensive-plays", $"set index playName {PlayColumns} {RouteColumns}", Plays(sets.Where(IsPlain)),
            entry => [names[entry.Set], entry.Index, entry.Play.playName, .. DescribeOffense(entry.Play), .. DescribeRoutes(entry.Play)]);
        yield return Table("defensive-plays", $"set index playName playConcept {RouteColumns}", Plays(sets.Where(IsFront)),
            entry => [names[entry.Set], entry.Index, entry.Play.playName, entry.Play.playConcept, .. DescribeRoutes(entry.Play)]);
        // Takes what the two tables above leave, so each set lands in exactly one of the three. An
        // offensive set whose name differs from its base formation ends up here too.
        yield return Table("special-teams-plays", $"set index field playName formation {PlayColumns} {RouteColumns}",
            Plays(sets.Where(set => !IsPlain(set) && !IsFront(set))),
            entry => [names[entry.Set], entry.Index, names.GetValueOrDefault(entry.Play, Nothing), entry.Play.playName,
                names[entry.Play.formation],
                .. DescribeOffense(entry.Play), .. DescribeRoutes(entry.Play)]);
        yield return Table("playbooks", "field name playSets", NamePlaybooks(),
            book => [names[book.Sets], book.Name, string.Join(' ', book.Sets.Select(set => names[set]))]);
    }

    /// <summary>
    /// Eleven columns, route0 to route10. DescribeRoutes writes a cell for each route of the play
    /// and nothing checks the count, so a play needs eleven routes to line up.
    /// </summary>
    static string RouteColumns => string.Join(' ', Enumerable.Range(0, 11).Select(static slot => $"route{slot}"));

    /// <summary>
    /// Column names are separated by spaces in the source and so cannot contain any. The describe
    /// function must return its cells in the order of the columns, as they are matched by position
    /// only.
    /// </summary>
    static (string, List<string>) Table<T>(string name, string columns, IEnumerable<T> items, Func<T, object[]> describe) =>
        (name, [columns.Replace(' ', '\t'), .. items.Select(item => string.Join('\t', describe(item)))]);

    /// <summary>
    /// Keeps the order of the fields, includes derived types and drops nulls.
    /// </summary>
    IEnumerable<T> Members<T>() where T : class => members.Select(member => member.GetValue(library)).OfType<T>();

    /// <summary>
    /// The index counts from 0 within each set.
    /// </summary>
    static IEnumerable<(FormationData Set, int Index, PlayData Play)> Plays(IEnumerable<FormationData> sets) =>
        from set in sets from entry in set.GetPlays().Index() select (set, entry.Index, entry.Item);

    /// <summary>An offensive formation's own plays, under no other name than the formation's.</summary>
    static bool IsPlain(FormationData set) =>
        set.GetFormationType() == FormationType.Offense && set.GetName() == set.GetFormationPositions().GetBaseFormationString();

    static bool IsFront(FormationData set) => set.GetFormationType() == FormationType.Defense;

    static string List<T>(IEnumerable<T> values) => string.Join(' ', values);

    /// <summary>
    /// The graphic must itself be a field of the library, or the lookup throws.
    /// </summary>
    object[] DescribeRoute(RouteData route) => [names[route], List(route.route), names[route.routeGraphicData]];

    static object[] DescribeLocations(FormationPositions layout) =>
        [List(layout.GetXLocations()), List(layout.GetZLocations()), List(layout.GetStances()), List(layout.GetPositions())];

    /// <summary>
    /// With three shifted sets, columns 4 and 5 hold "-". A set that returns the very same array as
    /// set 0 is written as the name of the plain column; the comparison is by reference, so an
    /// equal copy is written out in numbers.
    /// </summary>
    static IEnumerable<object> DescribeShifts(FormationPositionsDef layout, Func<int, short[]> locations, string plainName) =>
        Enumerable.Range(1, ShiftCount).Select(set =>
            set > layout.ShiftedSets ? Nothing
            : locations(set) == locations(0) ? plainName
            : List(locations(set)));

    /// <summary>
    /// Finds the field of the user's depth chart that holds this very array, by reference; First
    /// throws if the layout uses an array from anywhere else.
    /// </summary>
    static string NameChartArray(short[] players) => typeof(DepthChart).GetFields()
        .First(formation => formation.GetValue(DepthChartManager.self.userDepthChart) == players).Name;

    /// <summary>
    /// Both branches return eight cells to match PlayColumns. A play that is not offensive has only
    /// its concept, which stays in sixth place.
    /// </summary>
    static object[] DescribeOffense(PlayData play) => play is PlayDataOff off
        ? [off.playType, off.playTypeSpecific, off.GetDropbackType(), off.handoffType, off.targetPlayerIndex, off.playConcept,
            off.runnerHoleOffset, off.playActionTargetIndex]
        : [Nothing, Nothing, Nothing, Nothing, Nothing, play.playConcept, Nothing, Nothing];

    /// <summary>
    /// A route made for one play has no field and is written by its values: 4 and 7 become "[4 7]".
    /// </summary>
    IEnumerable<object> DescribeRoutes(PlayData play) =>
        play.routes.Select(route => names.GetValueOrDefault(route, $"[{List(route.route)}]"));

    /// <summary>Books are known by the names that select them.</summary>
    IEnumerable<(string Name, List<FormationData> Sets)> NamePlaybooks()
    {
        foreach (var name in ZentrikFootball.Plays.offensivePlaybookNames.Append("ALL"))
        {
            // Selecting a book changes the library, which is left with "ALL" selected at the end.
            // The list it selects must be one that a field held when the names were collected,
            // since the playbooks table looks it up by reference.
            library.SetOffensivePlaybookP1(name);
            yield return (name, library.offPlaybookP1);
        }
        // The defensive books are walked from last to first, and the table keeps that order.
        foreach (var name in ZentrikFootball.Plays.defensivePlaybookNames.Reverse().Append("ALL"))
        {
            library.SetDefensivePlaybookP1(name);
            yield return (name, library.defPlaybookP1);
        }
    }
}
