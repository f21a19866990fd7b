namespace ZentrikFootball.Workbench;

sealed class UniformCheck : IContentCheck
{
    /// <summary>
    /// So far apart the cloth of two jerseys must be for players to tell the teams from above; black and white are 1.7 apart.
    /// </summary>
    const float MinDifference = .45f;

    public IEnumerable<string> Find()
    {
        var (home, away) = (new List<Vector3>(), new List<Vector3>());
        for (var team = 0; team < TeamResourcesManager.GetCountOfTeams(); team++)
        {
            var place = $"teamuniforms/team_{team}";
            var set = UniformResourcesManager.LoadUniformSet(team);
            if (set.GetNamesOfUniforms() is not ["HOME", "AWAY", _, ..])
            {
                yield return $"{place}: HOME, AWAY and at least one more uniform are needed in this order, "
                    + $"not {string.Join(", ", set.GetNamesOfUniforms())}";
                continue;
            }
            for (var uniform = 0; uniform < set.GetNumberOfUniforms(); uniform++)
                foreach (var fault in FindInUniform(set, uniform))
                    yield return $"{place}: {set.GetUniformNameByIndex(uniform)} {fault}";
            home.Add(ClothOf(set, 0));
            away.Add(ClothOf(set, 1));
        }
        for (var host = 0; host < home.Count; host++)
            for (var guest = 0; guest < away.Count; guest++)
                if (host != guest && (home[host] - away[guest]).Length() < MinDifference)
                    yield return $"teamuniforms: team {host} at home looks like team {guest} away";
    }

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

    /// <summary>The color that most of the jersey has, roughly.</summary>
    static Vector3 ClothOf(UniformSet set, int uniform)
    {
        const int Rough = 32;
        var jersey = set.GetJerseyTexture(set.GetPieceForUniformSet(uniform, UniformPiece.Jerseys));
        var most = (jersey?.Pixels ?? []).CountBy(point => (point.R / Rough, point.G / Rough, point.B / Rough)).MaxBy(color => color.Value)
            .Key;
        return new Vector3(most.Item1, most.Item2, most.Item3) * Rough / 255;
    }
}
