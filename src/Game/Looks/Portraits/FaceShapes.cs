namespace ZentrikFootball;

/// <summary>Outlines on a field of 100 x 100, as path data. The head reaches from 33 to 67 across and from 19 to 66 down.</summary>
static class FaceShapes
{
    /// <summary>What lies behind the head and what lies on it; each may be empty.</summary>
    public static readonly (string Behind, string Front)[] Haircuts =
    [
        // Short crop
        ("", "M32.5 38 C30 9 70 9 67.5 38 L65.5 31 C58 26 42 26 34.5 31 Z"),
        // Bald
        ("", ""),
        // High top
        ("", "M33 35 L32.5 17 C33 8 40 7.5 50 7.5 C60 7.5 67 8 67.5 17 L67 35 L65 29 C58 26 42 26 35 29 Z"),
        // Curls
        ("", "M31 37 C25 33 27 25 31 24 C28 17 35 12 39 14 C41 8 49 7 51 10 C55 6 62 8 62 13 C68 12 72 18 69 24 C74 27 73 34 69 37 "
            + "L66.5 32 C60 25 40 25 33.5 32 Z"),
        // Side parting
        ("", "M32.5 37 C29 20 34 10 46 9 C62 7 71 15 67.5 37 L65.5 30 C54 30 46 26 41.5 21.5 C40 26 37 30 34.5 32 Z"),
        // Afro
        ("M26 33 C23 4 77 4 74 33 C75 42 70 47 66 47 L34 47 C30 47 25 42 26 33 Z",
            "M32.5 35 C30 14 70 14 67.5 35 C62 26.5 38 26.5 32.5 35 Z"),
        // Long, to the shoulders
        ("M29 34 C26 6 74 6 71 34 C74 52 76 66 74 78 L61 78 L39 78 L26 78 C24 66 26 52 29 34 Z",
            "M32 39 C28 9 72 9 68 39 C66 30 59 24 50 22 C41 24 34 30 32 39 Z"),
        // Buzz with a clear line
        ("", "M34 31 C34 14 66 14 66 31 L62 28 L56 26.5 L44 26.5 L38 28 Z"),
        // Braids
        ("M42 24 C31 27 28 42 27 62 L32 66 L35 50 Z M58 24 C69 27 72 42 73 62 L68 66 L65 50 Z "
            + "M36 40 L32 50 L31 70 L36 72 L38 50 Z M64 40 L68 50 L69 70 L64 72 L62 50 Z",
            "M32 37 C30 9 70 9 68 37 L64 28 L58 31 L50 26 L42 31 L36 28 Z"),
        // Swept back, in a knot
        ("M43 11.5 C43 4 57 4 57 11.5 C57 20 43 20 43 11.5 Z",
            "M32.5 37 C30.5 9.5 69.5 9.5 67.5 37 C64 26 57 22.5 50 22.5 C43 22.5 36 26 32.5 37 Z"),
        // Receding
        ("", "M33 43 C31 37 31 29 33.6 25 C36 28 36.2 34 35.4 39 Z M67 43 C69 37 69 29 66.4 25 C64 28 63.8 34 64.6 39 Z"),
        // Spikes
        ("", "M32.5 37 C31 28 31.5 22 34 18 L33 12 L39 14 L40.5 7.5 L46 12 L50.5 6 L54.5 12 L61 8 L61.5 14.5 L67.5 13 L66 18.5 "
            + "C68.5 22 69 28 67.5 37 L65.5 29.5 C58 25.5 42 25.5 34.5 29.5 Z"),
        // Fringe
        ("", "M32.3 40 C27 7 73 7 67.7 40 L65.5 32 L61 34 L58.5 30.5 L53 34 L50 30.5 L44.5 34 L42 30.5 L37 34 L35 32 Z"),
    ];

    /// <summary>A player keeps his portrait from the draft to retirement, so it has to suit a 22-year-old.</summary>
    public static readonly int[] PlayerHaircuts = [0, 11, 2, 3, 4, 5, 6, 7, 8, 9, 12];

    /// <summary>One for each round through <see cref="PlayerHaircuts"/>.</summary>
    public static readonly int[] PlayerBeards = [0, Stubble, 2, 0, 4, 8, 1, Stubble, 6];

    /// <summary>What suits a coach.</summary>
    public static readonly int[] QuietHaircuts = [0, 4, 10, 7, 1, 3];

    /// <summary>The first is none; <see cref="Stubble"/> is drawn as a shade, not as hair.</summary>
    public static readonly string[] Beards =
    [
        "",
        // Full
        "M33.5 43 C37 51 40 53 44 52 L56 52 C60 53 63 51 66.5 43 C67 60 59 68.5 50 68.5 C41 68.5 33 60 33.5 43 Z "
            + "M44.5 56.5 L55.5 56.5 L53 59 L47 59 Z",
        // Goatee
        "M43 53 L57 53 C59 58 57 68 50 68 C43 68 41 58 43 53 Z M45 56.5 L55 56.5 L53 59 L47 59 Z",
        // Moustache
        "M41.5 55 C44 51.5 48 51 50 52.5 C52 51 56 51.5 58.5 55 C55 55.5 52 55 50 54.5 C48 55 45 55.5 41.5 55 Z",
        // Chin strap
        "M33.5 42 C35 56 41 62 50 63 C59 62 65 56 66.5 42 C68 60 60 68 50 68 C40 68 32 60 33.5 42 Z",
        // Long
        "M33.5 43 C37 51 40 53 44 52 L56 52 C60 53 63 51 66.5 43 C68 62 62 78 50 78 C38 78 32 62 33.5 43 Z "
            + "M44.5 56.5 L55.5 56.5 L53 59 L47 59 Z",
        // Soul patch and moustache
        "M42 54.8 C45 51.8 48 51.4 50 52.6 C52 51.4 55 51.8 58 54.8 C55 55 52 54.8 50 54.4 C48 54.8 45 55 42 54.8 Z "
            + "M48 61 L52 61 L51.5 65 L48.5 65 Z",
        // Stubble
        "M34 45 C38 52 40 53 44 52 L56 52 C60 53 62 52 66 45 C66 59 58 66.5 50 66.5 C42 66.5 34 59 34 45 Z "
            + "M44.5 56.5 L55.5 56.5 L53 59 L47 59 Z",
        // Sideburns
        "M33 34 L33.6 48 L37 54 L36 28 L34 28 Z M67 34 L66.4 48 L63 54 L64 28 L66 28 Z",
    ];

    public const int Stubble = 7;

    public static readonly string[] Mouths =
    [
        "M45 57.5 C48 59.5 52 59.5 55 57.5 L54 59.3 C52 60.6 48 60.6 46 59.3 Z",
        "M45 57.3 L55 57.3 L54.3 59.2 L45.7 59.2 Z",
        "M44.5 56.8 C48 58.5 52 58.5 55.5 56.8 C54 61.5 46 61.5 44.5 56.8 Z",
    ];

    public static readonly string[] Brows =
    [
        "M37.5 38.8 L46 37.6 L46 39.8 L37.5 40.8 Z M62.5 38.8 L54 37.6 L54 39.8 L62.5 40.8 Z",
        "M37.5 37.4 L46.4 39 L46 41 L37.5 39.6 Z M62.5 37.4 L53.6 39 L54 41 L62.5 39.6 Z",
        "M37.5 39.8 C40 36.6 44 36.6 46 38.4 L46 40 C43 38.8 40 39 37.5 41 Z "
            + "M62.5 39.8 C60 36.6 56 36.6 54 38.4 L54 40 C57 38.8 60 39 62.5 41 Z",
    ];

    public const string Shoulders = "M-4 104 C0 84 16 76 36 71 L64 71 C84 76 100 84 104 104 Z";
    public const string ShouldersShade = "M50 71 L64 71 C84 76 100 84 104 104 L50 104 Z";
    public const string Collar = "M34 70.5 L50 88 L66 70.5 L70 72.5 L50 95 L30 72.5 Z";
    public const string PoloCollar = "M37 67 L50 80 L63 67 L70 73 L57 87 L50 80 L43 87 L30 73 Z";
    public const string Neck = "M39 54 L61 54 L64 71.5 L50 85 L36 71.5 Z";
    public const string Ears = "M34 36 L32.8 36 L32.5 38 C27.5 37 28.5 50 34 50 Z M66 36 L67.2 36 L67.5 38 C72.5 37 71.5 50 66 50 Z";
    public const string Head = "M33 34 C33 15 67 15 67 34 L66.4 48 C65 59 57.5 67 50 67 C42.5 67 35 59 33.6 48 Z";
    public const string HeadShade = "M50 19.8 C61 20 67 25 67 34 L66.4 48 C65 59 57.5 67 50 67 Z";
    public const string Nose = "M49 42 L51.2 42 L53 50.5 L47.2 50.5 Z";
    public const string Wrinkles =
        "M40 28.5 L60 28.5 L60 29.3 L40 29.3 Z M42 31.6 L58 31.6 L58 32.4 L42 32.4 Z M40.5 52 L42 56 L41.2 56.3 L39.8 52.4 Z "
            + "M59.5 52 L58 56 L58.8 56.3 L60.2 52.4 Z";
    public const string Glasses =
        "M36 40 L48 40 L48 47.5 L36 47.5 Z M37.3 41.3 L37.3 46.2 L46.7 46.2 L46.7 41.3 Z M52 40 L64 40 L64 47.5 L52 47.5 Z "
            + "M53.3 41.3 L53.3 46.2 L62.7 46.2 L62.7 41.3 Z M48 41.5 L52 41.5 L52 42.8 L48 42.8 Z";
    public const string Cap =
        "M32 31 C30 8 70 8 68 31 C60 27 40 27 32 31 Z M30 31.5 C40 26 60 26 70 31.5 C72 34.5 66 34 50 33 C34 34 28 34.5 30 31.5 Z";
}
