using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>
/// One stadium, from a text of the folder "stadium sets": a line for each value with its name and a bar before it. Points are
/// written "x y z" with commas between them.
/// </summary>
public sealed class StadiumSet
{
    readonly Dictionary<string, string> values;

    public StadiumSet(string text)
    {
        values = RuleTable.Parse(text).ToDictionary(static row => row[0], static row => row[1]);
        stadiumName = values["stadiumName"];
        stadiumLocation = values["stadiumLocation"];
        capacity = values["capacity"];
        fieldTexture = values["fieldTexture"];
        jumbotronTexture = values["jumbotronTexture"];
        sceneName = values["sceneName"];
        useInMobileBuilds = IsSet("useInMobileBuilds");
        useInStandaloneBuilds = IsSet("useInStandaloneBuilds");
        uses2DFans = IsSet("uses2DFans");
        uses3DFans = IsSet("uses3DFans");
        stadiumFramerate = Enum.Parse<StadiumFramerate>(values["stadiumFramerate"]);
        panPathPoints = ReadPoints("panPathPoints");
        panPathAngles = ReadPoints("panPathAngles");
        levelOneFloor = ReadDecimal("levelOneFloor");
        levelTwoFloor = ReadDecimal("levelTwoFloor");
        levelThreeFloor = ReadDecimal("levelThreeFloor");
        levelOneDisableRatio = ReadDecimal("levelOneDisableRatio");
        levelTwoDisableRatio = ReadDecimal("levelTwoDisableRatio");
        levelThreeDisableRatio = ReadDecimal("levelThreeDisableRatio");
        fanScaleSize = ReadPoints("fanScaleSize")[0];
    }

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

    // Lowest height of each tier, and which share of its seats stays empty.
    public float levelOneFloor { get; }
    public float levelTwoFloor { get; }
    public float levelThreeFloor { get; }
    public float levelOneDisableRatio { get; }
    public float levelTwoDisableRatio { get; }
    public float levelThreeDisableRatio { get; }
    public Vector3 fanScaleSize { get; }

    public Sprite? previewImage => World.Current.Assets.Get<Sprite>($"stadium previews/{values["previewImage"]}");

    public Picture? GetFieldTexture() => PersistentData.LoadBundle("fieldtextures")?.Get<Picture>(fieldTexture);

    public Picture? GetJumbotronTexture() => PersistentData.LoadBundle("jumbotron")?.Get<Picture>(jumbotronTexture);

    bool IsSet(string name) => values[name] == "yes";

    float ReadDecimal(string name) => float.Parse(values[name], CultureInfo.InvariantCulture);

    Vector3[] ReadPoints(string name) => Array.ConvertAll(RuleTable.Items(values[name]), static item =>
        new Vector3(Array.ConvertAll(RuleTable.Words(item), static word => float.Parse(word, CultureInfo.InvariantCulture))));
}
