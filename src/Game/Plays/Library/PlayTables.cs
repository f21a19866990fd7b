/*
 * Fills the public fields of the play library by reflection: the "field" column of a row names the
 * field that receives the object built from it. Load goes through the tables in order of
 * dependence, from graphics over routes, layouts and sets to plays and playbooks. Later rows refer
 * to earlier ones by field name, and Member finds those in what has been registered so far. A
 * set's layout is remembered beside it, because the plays of the set are constructed with it. A
 * name that is unknown or of the wrong type throws and ends the load.
 */
using System;
using System.Reflection;

namespace ZentrikFootball;

/// <summary>Reads the tables in <c>content/plays</c> into the members of the library that their rows name.</summary>
sealed class PlayTables(Plays library)
{
    /// <summary>
    /// The highest number tried in the column names, from xLocationShift1 to xLocationShift5.
    /// </summary>
    const int ShiftedSets = 5;

    /// <summary>
    /// Runs from route0 to route10. The order matters: the place in this array becomes the slot
    /// whose job the column holds.
    /// </summary>
    static readonly string[] routeColumns = [.. Enumerable.Range(0, Slot.Count).Select(static place => $"route{place}")];

    /// <summary>
    /// Properties, static fields and private fields are not found here, so a table cannot fill
    /// them. Names must match in case too.
    /// </summary>
    static readonly Dictionary<string, FieldInfo> members =
        typeof(Plays).GetFields(BindingFlags.Public | BindingFlags.Instance).ToDictionary(static member => member.Name);

    /// <summary>
    /// Holds what this loader has registered, by field name. A field that exists but whose row has
    /// not been read yet is therefore reported as missing instead of being used as null.
    /// </summary>
    readonly Dictionary<string, object> built = [];
    readonly Dictionary<FormationData, FormationPositions> layouts = [];

    /// <summary>
    /// Each step may refer to what earlier steps registered, so a table cannot move above one that
    /// it names. Routes need graphics, sets need layouts, plays need routes and sets, and playbooks
    /// need sets.
    /// </summary>
    public void Load()
    {
        FillMembers("run-holes", static row => row.Int("value"));
        FillMembers("route-graphics", ReadGraphic);
        FillMembers("offensive-routes", ReadRoute);
        FillMembers("defensive-assignments", ReadRoute);
        FillMembers("offensive-layouts", ReadOffensiveLayout);
        FillMembers("defensive-layouts", ReadDefensiveLayout);
        // Comes after both layout tables, since a defensive layout is a FormationPositions too and
        // may be paired here as well.
        ForEachRow("depth-chart-arrays", PairWithChart);
        FillMembers("play-sets", ReadSet);
        ForEachRow("offensive-plays", row => AddOffensivePlay(row, layouts[Member<FormationData>(row, "set")]));
        // The cast demands that the set was built on a row of the defensive layouts; a set with an
        // offensive layout throws here.
        ForEachRow("defensive-plays", row => AddDefensivePlay(row, (FormationPositionsDef)layouts[Member<FormationData>(row, "set")]));
        ForEachRow("special-teams-plays", AddSpecialPlay);
        // A playbook holds the set objects themselves, so playbooks that name the same set share
        // it and its plays.
        FillMembers("playbooks", row => row.Words("playSets").Select(set => Member<FormationData>(row, "playSets", set)).ToList());
    }

    static Table Open(string name) => World.Current.Assets.Get<Table>("plays/" + name)
        ?? throw new InvalidOperationException($"The play library needs content/plays/{name}.tsv.");

    static void ForEachRow(string table, Action<TableRow> read)
    {
        foreach (var row in Open(table).Rows)
            read(row);
    }

    /// <summary>Keeps what is read from each row in the member that its "field" names.</summary>
    void FillMembers<T>(string table, Func<TableRow, T> read) where T : notnull => ForEachRow(table, row => Register(row, read(row)));

    /// <summary>
    /// The value must fit the type of the field: a number cannot land in a route field, but a
    /// defensive layout fits a field for plain ones. If two rows name the same field, the later one
    /// wins.
    /// </summary>
    void Register(TableRow row, object value)
    {
        if (!members.TryGetValue(row["field"], out var member) || !member.FieldType.IsInstanceOfType(value))
            throw row.Fault("field", $"is no {value.GetType().Name} of the library");
        member.SetValue(library, value);
        built[member.Name] = value;
    }

    T Member<T>(TableRow row, string column) where T : class => Member<T>(row, column, row[column]);

    /// <summary>
    /// A name that is absent and one that holds another type both end up as null in the cast, and
    /// so raise the same fault.
    /// </summary>
    T Member<T>(TableRow row, string column, string name) where T : class =>
        built.GetValueOrDefault(name) as T ?? throw row.Fault(column, $"names a {typeof(T).Name} that is not there: {name}");

    static RouteGraphicData ReadGraphic(TableRow row) => new()
    {
        lineLength_1 = row.Int("lineLength_1"),
        lineLength_2 = row.Int("lineLength_2"),
        lineLength_3 = row.Int("lineLength_3"),
        lineAngle_1 = row.Int("lineAngle_1"),
        lineAngle_2 = row.Int("lineAngle_2"),
        lineAngle_3 = row.Int("lineAngle_3"),
        lineEndType = row.Enum<LineEndType>("lineEndType"),
        zoneType = row.Enum<ZoneType>("zoneType"),
        blitzType = row.Enum<BlitzType>("blitzType"),
    };

    RouteData ReadRoute(TableRow row) => new(Member<RouteGraphicData>(row, "routeGraphicData"), row.Shorts("route"));

    static FormationPositions ReadOffensiveLayout(TableRow row)
    {
        var layout = new FormationPositions(
            row["personnel"], row.Enum<BaseFormation>("baseFormation"), row.Enum<SubFormation>("subFormation"),
            row.Int("defensiveFormationVariation"), row.Shorts("xLocations"), row.Shorts("zLocations"), row.Shorts("stances"),
            row.Enums<Position>("positions"));
        if (row.Has("motionPositions"))
            layout.SetMotionPositions(row.Shorts("motionPositions"));
        return layout;
    }

    static FormationPositionsDef ReadDefensiveLayout(TableRow row)
    {
        // Read once and kept, so that a shift that repeats the plain places can return this array
        // instead of a copy.
        var x = row.Shorts("xLocations");
        var z = row.Shorts("zLocations");
        return new(row["personnel"], row.Enum<BaseFormation>("baseFormation"), row.Enum<SubFormation>("subFormation"),
            x, z, row.Shorts("stances"), row.Enums<Position>("positions"), ReadShifts(row, "xLocation", x),
            ReadShifts(row, "zLocation", z));
    }

    /// <summary>A shift that names the plain places is that very array.</summary>
    static short[][] ReadShifts(TableRow row, string kind, short[] plain) => Enumerable.Range(1, ShiftedSets)
        .Select(set => $"{kind}Shift{set}")
        .Where(row.Has)
        .Select(column => row[column] == kind + "s" ? plain : row.Shorts(column))
        .ToArray();

    void PairWithChart(TableRow row) => library.FillFromChart(Member<FormationPositions>(row, "formation"),
        typeof(DepthChart).GetField(row["depthChartArray"]) ?? throw row.Fault("depthChartArray", "is no formation of a depth chart"));

    /// <summary>
    /// Remembers the layout here, because the rows of ordinary plays name their set but not its
    /// layout.
    /// </summary>
    FormationData ReadSet(TableRow row)
    {
        var set = new FormationData(row.Has("formationName") ? row["formationName"] : null, row.Enum<FormationType>("formationType"));
        layouts.Add(set, Member<FormationPositions>(row, "formation"));
        return set;
    }

    PlayDataOff AddOffensivePlay(TableRow row, FormationPositions layout)
    {
        // Decides which column supplies the constructor's last number: playActionTargetIndex for a
        // play action, runnerHoleOffset for the rest.
        var specific = row.Enum<PlayTypeSpecific>("playTypeSpecific");
        return AddToSet(row, new PlayDataOff(layout, row.Enum<PlayType>("playType"), specific, row.Enum<DropbackType>("dropbackType"),
            row.Enum<HandoffType>("handoffType"), row.Int("targetPlayerIndex"), row["playName"], row.Enum<PlayConcept>("playConcept"),
            row.Int(specific == PlayTypeSpecific.PlayAction ? "playActionTargetIndex" : "runnerHoleOffset"), ReadRoutes(row)));
    }

    PlayDataDef AddDefensivePlay(TableRow row, FormationPositionsDef layout) =>
        AddToSet(row, new PlayDataDef(layout, row["playName"], row.Enum<PlayConcept>("playConcept"), ReadRoutes(row)));

    /// <summary>
    /// The layout comes from the row and not from the set, so plays of one set can line up
    /// differently. Its type also decides whether an offensive or a defensive play is made. Plays
    /// without a "field" can be reached through their set alone.
    /// </summary>
    void AddSpecialPlay(TableRow row)
    {
        var layout = Member<FormationPositions>(row, "formation");
        PlayData play = layout is FormationPositionsDef defense ? AddDefensivePlay(row, defense) : AddOffensivePlay(row, layout);
        if (row.Has("field"))
            Register(row, play);
    }

    T AddToSet<T>(TableRow row, T play) where T : PlayData
    {
        var set = Member<FormationData>(row, "set");
        // Rows of a set must count up from 0 without gaps. With two plays already in the set the
        // next row must say 2; a 3 stops the load, so the index in the table stays the play's
        // place in the set.
        if (set.GetNumberOfPlaysInFormation() != row.Int("index"))
            throw row.Fault("index", "is out of order");
        set.AddPlay(play);
        return play;
    }

    RouteData[] ReadRoutes(TableRow row) => Array.ConvertAll(routeColumns, column => ReadRoute(row, column));

    /// <summary>Numbers in brackets are a job made for this play alone.</summary>
    RouteData ReadRoute(TableRow row, string column) => row[column].StartsWith('[')
        ? new(library.empty, row[column].Trim('[', ']').Split(' ').Select(short.Parse).ToArray())
        : Member<RouteData>(row, column);
}
