namespace ZentrikFootball.Workbench;

sealed class SharedContentCheck : IContentCheck
{
    public IEnumerable<string> Find() => FindInNames().Concat(FindInFonts()).Concat(FindInBadges()).Concat(FindInStadiums());

    static IEnumerable<string> FindInNames()
    {
        foreach (var (bank, names, least) in new[]
        {
            ("playerFirstNames", TeamResourcesManager.LoadPlayerFirstNamesBank(), 300),
                ("playerLastNames", TeamResourcesManager.LoadPlayerLastNameBank(), 500),
        })
        {
            if (names.Length < least)
                yield return $"players/{bank}: {names.Length} names; {least} are needed";
            foreach (var same in names.GroupBy(name => name).Where(group => group.Count() > 1))
                yield return $"players/{bank}: {same.Key} stands there {same.Count()} times";
            foreach (var name in names.Where(name => name == "" || name.Contains(',')))
                yield return $"players/{bank}: \"{name}\" is no name";
        }
    }

    static IEnumerable<string> FindInFonts()
    {
        foreach (var font in Enum.GetValues<FontType>())
        {
            var digits = PersistentData.LoadBundle($"front_back_number_textures/{(int)font}")?.All<Picture>() ?? [];
            if (digits.Count != 10 || digits.Exists(digit => digit.Width != digits[0].Width || digit.Height != digits[0].Width))
                yield return $"front_back_number_textures/{(int)font}: ten square digits of one size are needed";
        }
    }

    static IEnumerable<string> FindInBadges()
    {
        foreach (var name in Enum.GetValues<CoachBadgeName>())
            if (BadgeDatabase.GetCoachBadge((int)name) is not { icon: not null })
                yield return $"badges: {name} is missing, or has no icon";
    }

    static IEnumerable<string> FindInStadiums()
    {
        var count = StadiumSetDatabase.GetTotalStadiums();
        if (count == 0)
            yield return "stadiums/sets: there is none";
        for (var i = 0; i < count; i++)
        {
            StadiumSetDatabase.SetCurrentStadiumIndex(i);
            var stadium = StadiumSetDatabase.GetStadiumData();
            if (stadium.panPathPoints.Length < 2 || stadium.panPathPoints.Length != stadium.panPathAngles.Length)
                yield return $"stadiums/sets: {stadium.stadiumName} needs as many angles as points of its camera's way, and two at least";
            if (stadium.previewImage is null || stadium.GetFieldTexture() is null || stadium.GetJumbotronTexture() is null)
                yield return $"stadiums/sets: {stadium.stadiumName} lacks a picture";
        }
    }
}
