namespace ZentrikFootball.Workbench;

sealed class UniformCheck : IContentCheck
{
    /// <summary>So far apart jerseys must look for players to tell the teams; black and white are 90 apart.</summary>
    const float MinDifference = 22;

    /// <summary>Of numbers with the cloth that they stand on.</summary>
    const float MinContrast = 3;

    const int SkinTones = 6;

    /// <summary>From any tone of skin, or men look bare to the waist.</summary>
    const float MinDifferenceFromSkin = 10;

    public IEnumerable<string> Find()
    {
        using var meter = new JerseyColorMeter();
        var skin = Enumerable.Range(1, SkinTones).Select(meter.MeasureSkin).ToList();
        var (home, away) = (new List<Vector3>(), new List<Vector3>());
        var sets = new List<UniformSet>();
        for (var team = 0; team < TeamResourcesManager.GetCountOfTeams(); team++)
        {
            var place = $"teamuniforms/team_{team}";
            var set = UniformResourcesManager.LoadUniformSet(team);
            if (set.GetNamesOfUniforms() is not [OpposingUniform.Home, OpposingUniform.Away, _, ..])
            {
                yield return $"{place}: HOME, AWAY and at least one more uniform are needed in this order, "
                    + $"not {string.Join(", ", set.GetNamesOfUniforms())}";
                continue;
            }
            var jerseys = Enumerable.Range(0, set.GetNumberOfUniforms()).Select(uniform => meter.Measure(set, uniform)).ToList();
            foreach (var (uniform, color) in jerseys.Index())
            {
                foreach (var fault in FindInUniform(set, uniform))
                    yield return $"{place}: {set.GetUniformNameByIndex(uniform)} {fault}";
                if (skin.Exists(tone => Vector3.Distance(tone, color) < MinDifferenceFromSkin))
                    yield return $"{place}: {set.GetUniformNameByIndex(uniform)} has a jersey that looks like bare skin";
            }
            foreach (var fault in FindFaintNumbers(set))
                yield return $"{place}: {fault}";
            sets.Add(set);
            home.Add(jerseys[0]);
            away.Add(jerseys[1]);
        }

        // Every match begins with these two, also one of a club against itself.
        for (var host = 0; host < home.Count; host++)
            for (var guest = 0; guest < away.Count; guest++)
                if (Vector3.Distance(home[host], away[guest]) is var difference and < MinDifference)
                    yield return $"teamuniforms: team {host} at home looks like team {guest} away: {difference:f0} instead of {MinDifference}";
        foreach (var fault in FindLookalikes(sets))
            yield return fault;
    }

    /// <summary>Any jersey can be worn with the rest of any uniform.</summary>
    static IEnumerable<string> FindFaintNumbers(UniformSet set)
    {
        for (var uniform = 0; uniform < set.GetNumberOfUniforms(); uniform++)
            for (var jersey = 0; jersey < set.GetNumberOfUniformPieces(UniformPiece.Jerseys); jersey++)
            {
                var number = set.GetConfigOfJersey(jersey, set.GetUniformConfig(uniform)).GetNumberFillColor();
                if (Palette.Contrast(number, ClothOf(set, jersey)) is var contrast and < MinContrast)
                    yield return $"{set.GetUniformNameByIndex(uniform)} has faint numbers on jersey {jersey}: {contrast:f1} "
                        + $"instead of {MinContrast}";
            }
    }

    /// <summary>
    /// Beside a jersey that a player has chosen, the other team wears its HOME or its AWAY. Only the cloth has to differ: third jerseys are
    /// often as bright as the sleeves of others.
    /// </summary>
    static IEnumerable<string> FindLookalikes(List<UniformSet> sets)
    {
        foreach (var set in sets)
            for (var jersey = 0; jersey < set.GetNumberOfUniformPieces(UniformPiece.Jerseys); jersey++)
            {
                var chosen = JerseyColorMeter.ToLab(ClothOf(set, jersey));
                var opposing = OpposingUniform.Beside(set.GetJerseyTexture(jersey)!);
                foreach (var opponent in sets)
                {
                    var worn = opponent.GetPieceForUniformSet(opponent.GetUniformIndexByName(opposing), UniformPiece.Jerseys);
                    if (Vector3.Distance(chosen, JerseyColorMeter.ToLab(ClothOf(opponent, worn))) is var difference and < MinDifference)
                        yield return $"teamuniforms: jersey {jersey} of team {set.GetTeamIndex()} looks like team {opponent.GetTeamIndex()} "
                            + $"in {opposing}: {difference:f0} instead of {MinDifference}";
                }
            }
    }

    static Color ClothOf(UniformSet set, int jersey) => JerseyLayout.ClothOf(set.GetJerseyTexture(jersey)!);

    static IEnumerable<string> FindInUniform(UniformSet set, int uniform)
    {
        var config = set.GetUniformConfig(uniform);
        foreach (var (type, name) in set.GetDefaultPiecesForUniform(set.GetUniformNameByIndex(uniform)))
            if (!set.GetNamesOfUniformPieces(type)!.Contains(name.Replace(' ', '_'), StringComparer.OrdinalIgnoreCase))
                yield return $"wears {type} \"{name}\", which the team doesn't have";
        if (config.GetNumberFontType() is < 0 or > (int)FontType.Crane)
            yield return $"has numbers in font {config.NumberFontIndex}";
        if (config.JerseyHasNumberOutline2() && !config.JerseyHasNumberOutline1())
            yield return "has an inner outline without an outer one";
        string[] colors =
        [
            config.NumberFillColor, config.LetterFillColor, config.ArmBandColor, config.ArmSleeveColor, config.VisorColor,
            .. new[] { config.NumberOutline1Color, config.NumberOutline2Color, config.LetterOutlineColor }.Where(outline => outline != "N"),
        ];
        foreach (var color in colors.Where(color => color.Split(", ") is not { Length: 3 } parts
            || !parts.All(part => byte.TryParse(part, out _))))
            yield return $"has \"{color}\" for a colour";
    }
}
