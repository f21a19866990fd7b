using System;

namespace ZentrikFootball;

/// <summary>
/// Builds a stadium from its plan. A pen moves outward and up from the wall round the field; each step sweeps what the pen draws round
/// the outline, on those sides that were named last. See content/stadiums for the steps.
/// </summary>
sealed class StadiumBuilder
{
    /// <summary>How much of the floodlight reaches the stands.</summary>
    const float StandsShare = .28f;

    const int RowsPerSlope = 8;

    readonly BowlOutline outline;
    readonly SolidMesh stands = SolidMesh.OfStadium(), signs = SolidMesh.OfStadium(), ribbon = SolidMesh.OfStadium();
    readonly SolidMesh suites = SolidMesh.OfStadium(), board = SolidMesh.OfStadium();
    readonly SolidMesh seats = SolidMesh.OfStadium();
    readonly CrowdBuilder crowd = new();
    readonly List<Vector3> lamps = [];
    Func<BowlPoint, bool> isBuilt = static _ => true;
    Vector2 pen;
    int rows;
    Pixel seatColor;

    StadiumBuilder(StadiumPlan plan)
    {
        outline = plan.Outline;
        seatColor = plan.Find("seats").Color(1);
        foreach (var step in plan.Steps)
            Build(step);
    }

    public static void Build(Transform? parent, StadiumPlan plan)
    {
        var (builder, materials) = (new StadiumBuilder(plan), World.Current.System<StadiumMaterials>());
        builder.stands.Show("stands", parent, new("stands") { IsTwoSided = true });
        builder.suites.Show("suites", parent, new("suites") { IsTwoSided = true });
        builder.signs.Show("signs", parent, materials.Signs);
        builder.ribbon.Show("ribbon", parent, materials.Ribbon);
        builder.board.Show("board", parent, materials.Jumbotron);
        builder.seats.Show("seats", parent, new("seats") { IsTwoSided = true });
        builder.crowd.Show(parent, materials.Crowd);
        Floodlights.Build(parent, builder.lamps);
    }

    void Build(PlanStep step)
    {
        switch (step.Name)
        {
            case "sides": isBuilt = SidesNamed(step.Word(1)); break;
            case "move": pen += new Vector2(step.Number(1), step.Number(2)); break;
            case "at": pen = new(step.Number(1), step.Number(2)); break;
            case "wall": Sweep(stands, new(0, step.Number(2)), step.Color(1)); break;
            case "floor": Sweep(stands, new(step.Number(2), step.NumberOr(3, 0)), step.Color(1)); break;
            case "signs": Sweep(signs, new(0, step.Number(1)), Pixel.White, lampShare: 1, StretchOf(SignPainter.WallLength)); break;
            case "ribbon": Sweep(ribbon, new(0, step.Number(1)), Pixel.White, pictureStretch: StretchOf(SignPainter.RibbonLength)); break;
            case "suites": Sweep(suites, new(0, step.Number(1)), Pixel.White); break;
            case "rows": AddRows(step); break;
            case "roof": AddRoof(step); break;
            case "board": AddBoard(step); break;
            case "towers": AddTowers(step); break;
        }
    }

    /// <summary>"long" are the sides along the field, "ends" those behind the goals, "north" lies ahead of the offense.</summary>
    Func<BowlPoint, bool> SidesNamed(string name) => name switch
    {
        "all" => static _ => true,
        "long" => point => MathF.Abs(point.Position.Y) < outline.HalfLength * .78f,
        "ends" => static point => MathF.Abs(point.Outward.Y) > .9f,
        "north" => static point => point.Outward.Y > .9f,
        "south" => static point => point.Outward.Y < -.9f,
        "not-north" => point => !(point.Position.Y > outline.HalfLength * .78f && MathF.Abs(point.Position.X) < outline.HalfWidth + 7),
        "not-ends" => static point => MathF.Abs(point.Outward.Y) < .8f,
        _ => throw new FormatException($"\"{name}\" are no sides of a stadium."),
    };

    /// <summary>Stretches of the outline that the stand is built on now.</summary>
    IEnumerable<(BowlPoint From, BowlPoint To)> Stretches()
    {
        for (var i = 0; i < outline.Points.Count - 1; i++)
        {
            var (from, to) = (outline.Points[i], outline.Points[i + 1]);
            if (isBuilt(new((from.Position + to.Position) / 2, Vector2.Normalize(from.Outward + to.Outward), from.Along)))
                yield return (from, to);
        }
    }

    /// <summary>Lets a picture of signs fit a whole number of times round the field, or the last sign would be cut off.</summary>
    float StretchOf(float pictureLength)
    {
        var pictures = outline.Points[^1].Along / pictureLength;
        return MathF.Round(pictures) / pictures;
    }

    void Sweep(SolidMesh mesh, Vector2 offset, Pixel color, float lampShare = StandsShare, float pictureStretch = 1)
    {
        var end = pen + offset;
        foreach (var (from, to) in Stretches())
        {
            var (left, right) = (-to.Along * pictureStretch, -from.Along * pictureStretch); // reads from inside
            mesh.AddWall(to.At(pen), from.At(pen), from.At(end), to.At(end), color, left, right, lampShare);
        }
        pen = end;
    }

    /// <summary>rows COUNT DEPTH RISE [STEEPENING [SHADED FROM]]: the last says from which row on a roof keeps the sun off.</summary>
    void AddRows(PlanStep step)
    {
        var (count, depth, rise, steepening, shadedFrom) =
            ((int)step.Number(1), step.Number(2), step.Number(3), step.NumberOr(4, .006f), step.NumberOr(5, 99));
        var (front, below, firstBelow, stand) = (pen, pen, rows, rows);
        for (var row = 0; row < count; row++)
        {
            crowd.AddRow(Stretches(), pen, stand, rows++, isShaded: row >= shadedFrom);
            pen += new Vector2(depth, rise + steepening * row);
            if (row % RowsPerSlope != RowsPerSlope - 1 && row < count - 1)
                continue;
            // The steps behind the spectators bend with the rows, or a steep stand would hide those in its middle.
            AddSeats(below, firstBelow, isShaded: row >= shadedFrom);
            below = pen;
            firstBelow = rows;
        }
        CloseEnds(front, pen);
    }

    /// <summary>The slope from the front of some rows up to the pen. On the surface: metres along the wall, row.</summary>
    void AddSeats(Vector2 front, int first, bool isShaded)
    {
        var back = pen;
        foreach (var (from, to) in Stretches())
            seats.AddQuad(Corner(to, front, first), Corner(from, front, first), Corner(from, back, rows), Corner(to, back, rows));

        Vertex Corner(BowlPoint point, Vector2 profile, int row) => new(
            point.At(profile), new(-point.Outward.X, 0, -point.Outward.Y), new(0, point.Along, 0, row),
            seatColor with { A = (byte)(isShaded ? 0 : 255) });
    }

    /// <summary>Where a stand stops beside the field, its side is walled up.</summary>
    void CloseEnds(Vector2 front, Vector2 back)
    {
        var stretches = Stretches().ToList();
        for (var i = 0; i < stretches.Count; i++)
        {
            var (before, after) = (stretches[(i + stretches.Count - 1) % stretches.Count], stretches[(i + 1) % stretches.Count]);
            if (before.To.Position != stretches[i].From.Position)
                Close(stretches[i].From);
            if (after.From.Position != stretches[i].To.Position)
                Close(stretches[i].To);
        }

        void Close(BowlPoint point) => stands.AddWall(
            point.At(front with { Y = front.Y - 1 }), point.At(back with { Y = front.Y - 1 }), point.At(back), point.At(front),
            new(150, 148, 144), lampShare: StandsShare);
    }

    /// <summary>roof COLOUR REACH DROP: hangs over the rows, lower at the edge towards the field, where the lamps are.</summary>
    void AddRoof(PlanStep step)
    {
        const float EdgeHeight = .9f, BankDistance = 13.5f;
        var (back, color) = (pen, step.Color(1));
        Sweep(stands, new(-step.Number(2), -step.Number(3)), color);
        var edge = pen;
        Sweep(stands, new(0, EdgeHeight), new(176, 178, 182));
        Sweep(stands, back + new Vector2(0, 1) - pen, color);
        pen = back;
        var next = 0f;
        foreach (var (from, _) in Stretches())
            if (MathF.Abs(from.Outward.X) > .9f && from.Along >= next)
            {
                lamps.Add(from.At(edge + new Vector2(-.3f, EdgeHeight + 1)));
                next = from.Along + BankDistance;
            }
    }

    /// <summary>board SIDE WIDTH HEIGHT: a video board at the pen's height behind one end.</summary>
    void AddBoard(PlanStep step)
    {
        var end = step.Word(1) == "north" ? 1 : -1;
        var (half, height) = (step.Number(2) / 2, step.Number(3));
        var foot = new Vector3(0, pen.Y, end * (outline.HalfLength + pen.X));
        Vector3 left = new(-end * half, 0, 0), up = new(0, height, 0), frame = new(-end, 0, 0), front = new(0, 0, -end * .2f);
        stands.AddWall(foot + left + frame - Vector3.UnitY, foot - left - frame - Vector3.UnitY, foot - left - frame + up + Vector3.UnitY,
            foot + left + frame + up + Vector3.UnitY, new(70, 74, 80), lampShare: StandsShare);
        board.AddWall(foot + left + front, foot - left + front, foot - left + up + front, foot + left + up + front, Pixel.White);
        foreach (var side in (float[])[-.6f, .6f])
            stands.AddPipe(foot with { X = half * side, Y = 0 }, foot with { X = half * side }, .5f, new(96, 98, 104));
    }

    /// <summary>towers HEIGHT OUT: four masts with lamps behind the corners of the long sides.</summary>
    void AddTowers(PlanStep step)
    {
        var (height, outward) = (step.Number(1), step.Number(2));
        foreach (var x in (float[])[-1, 1])
            foreach (var z in (float[])[-.55f, .55f])
            {
                var foot = new Vector3(x * (outline.HalfWidth + outward), 0, z * outline.HalfLength);
                stands.AddPipe(foot, foot with { Y = height }, .45f, new(150, 152, 156));
                stands.AddBox(foot with { Y = height + 1.5f }, new(.5f, 4.5f, 8.5f), new(120, 122, 126));
                lamps.Add(foot with { X = foot.X - x, Y = height });
                lamps.Add(foot with { X = foot.X - x, Y = height + 2.4f });
            }
    }
}
