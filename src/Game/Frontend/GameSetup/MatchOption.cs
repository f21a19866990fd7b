namespace ZentrikFootball;

/// <summary>How one option of the match set-up is presented. Its choices are in the order of the stored positions.</summary>
sealed record MatchOption(string Name, int DefaultIndex, params MatchOption.Choice[] Choices)
{
    public sealed record Choice(string Caption, string Description, Icon Icon);

    static readonly Icon sun = new(
        "M12 8 A4 4 0 1 1 11.99 8 M12 1 L12 4 M12 20 L12 23 M1 12 L4 12 M20 12 L23 12 M4 4 L6.2 6.2 M17.8 17.8 L20 20 M20 4 L17.8 6.2 "
        + "M6.2 17.8 L4 20");
    static readonly Icon moon = new("M10 3 A9 9 0 1 0 21 14.5 A8 8 0 0 1 10 3 Z");
    static readonly Icon cloud = new("M6.5 18 A4 4 0 0 1 6.5 10 A5.8 5.8 0 0 1 17.5 9 A4.5 4.5 0 0 1 17.5 18 Z");
    static readonly Icon rain =
        new("M6.5 14 A4 4 0 0 1 6.5 6 A5.8 5.8 0 0 1 17.5 5 A4.5 4.5 0 0 1 17.5 14 Z M8 17 L6 22 M13 17 L11 22 M18 17 L16 22");
    static readonly Icon snow = new("M12 2 L12 22 M3.3 7 L20.7 17 M20.7 7 L3.3 17 M9 3.5 L12 6.5 L15 3.5 M9 20.5 L12 17.5 L15 20.5");
    static readonly Icon calm = new("M6 22 L6 3 M6 4 L11 7 L11 14 L6 12");
    static readonly Icon breeze = new("M3 10 L15 10 A3 3 0 1 0 12 7 M3 15 L13 15");
    static readonly Icon gale = new("M2 8 L11 8 A2.5 2.5 0 1 0 8.5 5.5 M2 12 L18 12 A3 3 0 1 0 15 9 M2 16 L14 16 A3 3 0 1 1 11 19");
    static readonly Icon clock = new("M12 3 A9 9 0 1 1 11.99 3 M12 7 L12 12 L16 14");
    static readonly Icon pulse = new("M2 12 L7 12 L10 5 L14 19 L17 12 L22 12");

    public static readonly MatchOption Weather = new("Weather", 0,
        new("Clear", "A dry field under an open sky", sun), new("Rain", "Steady rain on wet turf", rain),
        new("Snow", "Snow on the ground and in the air", snow), new("Overcast", "Gray, but dry", cloud));

    public static readonly MatchOption TimeOfDay = new("Time of day", 0,
        new("Day", "An afternoon kickoff", sun), new("Night", "Under the floodlights", moon));

    public static readonly MatchOption Wind = new("Wind", 0,
        new("Calm", "Your kicks fly as you aim them", calm), new("Moderate", "You have to allow for it when you kick", breeze),
        new("Strong", "Your long kicks become a gamble", gale))
    {
        MatchDescriptions =
        {
            [QuickMatchType.CoachMode] = ComputerKicks,
            [QuickMatchType.AIVsAI] = ComputerKicks,
        },
    };

    public static readonly MatchOption OffensiveDifficulty =
        Difficulty("Offense", "when you have the ball", "Sets only the size of the pass circle, for both players",
            "Changes nothing in a match that you watch", Icon.Play);
    public static readonly MatchOption DefensiveDifficulty =
        Difficulty("Defense", "when you defend", "Changes nothing between two players",
            "Sets only how exactly the kickers of both teams aim", Icon.Shield);

    public static readonly MatchOption QuarterLength = new("Quarter length", 1,
        [.. ((int[])[3, 5, 10, 15]).Select(static minutes =>
            new Choice($"{minutes} minutes", $"{4 * minutes} minutes in all", clock))]);

    public static readonly MatchOption PlayerFatigue = new("Fatigue", 1,
        new("Off", "Players stay fresh to the end", pulse), new("On", "Players tire as they play", pulse));

    public static readonly MatchOption Injuries = new("Injuries", 1,
        new("Off", "Nobody gets hurt", Icon.FirstAid), new("On", "Hurt players have to sit out", Icon.FirstAid));

    const string ComputerKicks = "Moves no kick, since the computer takes them all";

    static readonly int[] difficultyValues = [10, 7, 4, 1];

    /// <summary>The match's value for a difficulty position; 10 is the easiest.</summary>
    public static int DifficultyAt(int index) => difficultyValues[index];

    /// <summary>Stand for every choice's description before matches in which the option does something else, or nothing.</summary>
    Dictionary<QuickMatchType, string> MatchDescriptions { get; } = [];

    static MatchOption Difficulty(string name, string when, string forTwo, string forSpectators, Icon icon) => new(name, 1,
        new("Easy", $"A gentle opponent {when}", icon), new("Normal", $"A fair opponent {when}", icon),
        new("Hard", $"A tough opponent {when}", icon), new("Expert", $"No mercy {when}", icon))
    {
        MatchDescriptions = { [QuickMatchType.PlayerVsPlayer] = forTwo, [QuickMatchType.AIVsAI] = forSpectators },
    };

    /// <summary>Builds the option as a row with icon, name, description and pager.</summary>
    public OptionRow BuildRow(Layout place, OptionGroup group)
    {
        const float PagerWidth = 320, IconSize = 64;
        place.SceneObject.Name = Name;
        var middle = place.Height / 2;
        var row = group.Add(place);
        row.Captions = [.. Choices.Select(static choice => choice.Caption)];
        row.DefaultIndex = DefaultIndex;
        var icon = place.Sketch(40, middle - IconSize / 2, IconSize, IconSize, static (_, _) => { }, "icon");
        place.Text(136, middle - 16, 400, Name, TextStyle.Heading);
        var description = place.Text(136, middle + 18, place.Width - PagerWidth - 176, "", color: Palette.LightGray);
        row.AddPager(place, place.Width - PagerWidth - 32, middle - Measures.ControlHeight / 2, PagerWidth);
        row.Applied += index =>
        {
            description.Text = MatchDescriptions.GetValueOrDefault(PersistentData.quickMatchType, Choices[index].Description);
            icon.Drawing = (painter, area) => Choices[index].Icon.Draw(painter, area.MidX, area.MidY, Color.White, IconSize - 8);
        };
        return row;
    }
}
