using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>
/// What a match needs to know of a stadium, from a row of the table "stadiums/sets". Places and heights are units of the field;
/// points are written "x y z" with commas between them.
/// </summary>
public sealed class StadiumSet
{
    readonly string preview;

    StadiumSet(TableRow row)
    {
        stadiumName = row["stadiumName"];
        stadiumLocation = row["stadiumLocation"];
        capacity = row["capacity"];
        fieldTexture = row["fieldTexture"];
        jumbotronTexture = row["jumbotronTexture"];
        preview = row["previewImage"];
        sceneName = row["sceneName"];
        useInMobileBuilds = row["useInMobileBuilds"] == "yes";
        useInStandaloneBuilds = row["useInStandaloneBuilds"] == "yes";
        uses2DFans = row["uses2DFans"] == "yes";
        uses3DFans = row["uses3DFans"] == "yes";
        stadiumFramerate = row.Enum<StadiumFramerate>("stadiumFramerate");
        panPathPoints = ReadPoints(row, "panPathPoints");
        panPathAngles = ReadPoints(row, "panPathAngles");
        levelOneFloor = row.Float("levelOneFloor");
        levelTwoFloor = row.Float("levelTwoFloor");
        levelThreeFloor = row.Float("levelThreeFloor");
        levelOneDisableRatio = row.Float("levelOneDisableRatio");
        levelTwoDisableRatio = row.Float("levelTwoDisableRatio");
        levelThreeDisableRatio = row.Float("levelThreeDisableRatio");
        fanScaleSize = ReadPoints(row, "fanScaleSize")[0];
    }

    /// <summary>In the order of the table.</summary>
    public static List<StadiumSet> All =>
        [.. (World.Current.Assets.Get<Table>("stadiums/sets")?.Rows ?? []).Select(static row => new StadiumSet(row))];

    public string stadiumName { get; }
    public string stadiumLocation { get; }
    public string capacity { get; }
    public string fieldTexture { get; }
    public string jumbotronTexture { get; }

    /// <summary>Loaded together with the match.</summary>
    public string sceneName { get; }

    /// <summary>Only these are offered.</summary>
    public bool useInMobileBuilds { get; }
    public bool useInStandaloneBuilds { get; }
    public bool uses2DFans { get; }
    public bool uses3DFans { get; }
    public StadiumFramerate stadiumFramerate { get; }

    /// <summary>Where the camera flies before the match; as many angles as points.</summary>
    public Vector3[] panPathPoints { get; }
    public Vector3[] panPathAngles { get; }

    // Lowest height of each tier, and which fraction of its seats stays empty.
    public float levelOneFloor { get; }
    public float levelTwoFloor { get; }
    public float levelThreeFloor { get; }
    public float levelOneDisableRatio { get; }
    public float levelTwoDisableRatio { get; }
    public float levelThreeDisableRatio { get; }
    public Vector3 fanScaleSize { get; }

    public Sprite? previewImage => World.Current.Assets.Get<Sprite>($"stadium previews/{preview}");

    public Picture? GetFieldTexture() => PersistentData.LoadBundle("fieldtextures")?.Get<Picture>(fieldTexture);

    public Picture? GetJumbotronTexture() => PersistentData.LoadBundle("jumbotron")?.Get<Picture>(jumbotronTexture);

    static float ReadDecimal(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    static Vector3[] ReadPoints(TableRow row, string column) =>
        Array.ConvertAll(row.Items(column), static item => new Vector3(Array.ConvertAll(item.Split(' '), ReadDecimal)));
}
