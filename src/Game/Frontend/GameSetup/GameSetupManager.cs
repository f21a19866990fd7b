namespace ZentrikFootball;

/// <summary>
/// The last screen before a match: stadium, weather, difficulty and rules, beside a look at both teams. Every change goes at once into
/// the match set-up and into the record that offers it again next time.
/// </summary>
public sealed partial class GameSetupManager : Component
{
    readonly StickLock stickLock = new();

    public SceneObject mainWindow = null!;

    /// <summary>The windows and the highlights of their tabs, by <see cref="GameSetupTab"/>.</summary>
    [Length(6)] public SceneObject[] windows = [], tabHighlights = [];

    public Image stadiumPreview = null!;
    public Label stadiumName = null!, stadiumLocation = null!, stadiumCapacity = null!, stadiumFramerate = null!;
    public OptionRow weatherType = null!, timeOfDay = null!, windType = null!;
    public OptionRow offDifficulty = null!, defDifficulty = null!;
    public OptionRow quarterLength = null!, playerFatigue = null!, injury = null!;

    /// <summary>The stadium again, in the summary that stays beside all windows.</summary>
    public Image summaryPreview = null!;
    public Label summaryStadium = null!;

    /// <summary>The match starts from the comparison; the other windows have a button that leads there.</summary>
    public SceneObject startButton = null!, doneButton = null!;

    int userIndex, compIndex;
    readonly PressSeries presses = new();

    public GameSetupTab CurrentTab { get; private set; }

    static SGD_ExhibitionSettings Exhibition => SavedGameManager.self.exhibitionSettings;
    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    /// <summary>Stadium, weather, time and wind come from the exhibition record, in a franchise too.</summary>
    public void Init()
    {
        stickLock.Release();
        StadiumSetDatabase.SetCurrentStadiumIndex(Exhibition.StadiumSetIndex);
        SelectStadium();
        weatherType.Select(Exhibition.WeatherTypeIndex);
        timeOfDay.Select(Exhibition.TimeOfDayIndex);
        windType.Select(Exhibition.WindIndex);
    }

    public void Activate(int uIndex, int cIndex)
    {
        mainWindow.SetActive(true);
        userIndex = uIndex;
        compIndex = cIndex;
        SetQBComparisonInfo();
        ShowWindow(GameSetupTab.TeamComparison);
        offDifficulty.Select(Game.IsSeasonMode ? Settings.OffDifficulty : Exhibition.OffDifficulty);
        defDifficulty.Select(Game.IsSeasonMode ? Settings.DefDifficulty : Exhibition.DefDifficulty);
        quarterLength.Select(Game.IsSeasonMode ? Settings.QuarterLength : Exhibition.QuarterLengthIndex);
        playerFatigue.Select((Game.IsSeasonMode ? Settings.UseFatigue : Exhibition.UseFatigue) ? 1 : 0);
        injury.Select((Game.IsSeasonMode ? Settings.UseInjuries : Exhibition.UseInjuries) ? 1 : 0);
        FillExpertPicks();
    }

    public void HideMainWindow() => mainWindow.SetActive(false);

    public void ShowWindow(GameSetupTab tab)
    {
        CurrentTab = tab;
        windows.ShowOnly((int)tab);
        tabHighlights.ShowOnly((int)tab);
        startButton.SetActive(tab == GameSetupTab.TeamComparison);
        doneButton.SetActive(tab != GameSetupTab.TeamComparison);
        FirstRow?.Highlight();
    }

    public void ReturnToComparison()
    {
        ShowWindow(GameSetupTab.TeamComparison);
        presses.Start();
    }

    /// <summary>Not by the rest of a double press of "Done", whose place the start button has just taken.</summary>
    public void StartMatch()
    {
        if (presses.TryStart())
            TitleScreenScript.StartMatch();
    }

    public void StepTab(int step) => ShowWindow((GameSetupTab)Cycle.Step((int)CurrentTab, step, windows.Length));

    public void StepStadium(int step)
    {
        if (step > 0)
            StadiumSetDatabase.SetNextStadium();
        else
            StadiumSetDatabase.SetPrevStadium();
        SelectStadium();
    }

    public void SelectStadium()
    {
        var stadium = PersistentData.stadiumSet = StadiumSetDatabase.GetStadiumData();
        stadiumPreview.Sprite = summaryPreview.Sprite = stadium.previewImage;
        stadiumName.Text = summaryStadium.Text = stadium.stadiumName.ToUpperInvariant();
        stadiumLocation.Text = stadium.stadiumLocation;
        stadiumCapacity.Text = $"CAPACITY {stadium.capacity}";
        stadiumFramerate.Text = stadium.stadiumFramerate.ToString();
        stadiumFramerate.Color = stadium.stadiumFramerate switch
        {
            StadiumFramerate.HIGH => ZentrikFootballColors.green,
            StadiumFramerate.MEDIUM => ZentrikFootballColors.yellow,
            _ => ZentrikFootballColors.red,
        };
    }

    protected override void OnCreated()
    {
        weatherType.Applied += static index => PersistentData.weather = Exhibition.WeatherTypeIndex = index;
        timeOfDay.Applied += static index => PersistentData.timeOfDay = Exhibition.TimeOfDayIndex = index;
        windType.Applied += static index => PersistentData.windType = Exhibition.WindIndex = index;
        offDifficulty.Applied += ApplyOffDifficulty;
        defDifficulty.Applied += ApplyDefDifficulty;
        quarterLength.Applied += ApplyQuarterLength;
        playerFatigue.Applied += static index => ApplyPlayerFatigue(index != 0);
        injury.Applied += static index => ApplyInjuries(index != 0);
    }

    protected override void OnFrame()
    {
        var input = MenuInput.One;
        if (!mainWindow.IsActive || TitleScreenScript.IsCovered)
            return;
        if (input.Trigger + input.Bumper is not 0 and var step)
            StepTab(Math.Sign(step));
        var isConfirmed = input.Confirms(mainWindow);
        if (isConfirmed && CurrentTab == GameSetupTab.TeamComparison)
            StartMatch();
        else if (isConfirmed)
            ReturnToComparison();
        else if (stickLock.AllowsStep(input) && Navigate(input.X, input.Y))
            stickLock.Lock();
    }

    /// <summary>Leaving the title frees the logos and uniform textures that the match doesn't need.</summary>
    protected override void OnDisabled()
    {
        if (AssetManager.Exists())
        {
            AssetManager.ClearUnusedLargeTeamLogos(userIndex, compIndex);
            AssetManager.ClearUnusedMediumTeamLogos(userIndex, compIndex);
            AssetManager.ClearUnusedSmallTeamLogos(userIndex, compIndex);
            AssetManager.ClearUnusedTinyTeamLogos(userIndex, compIndex);
        }
        if (!PersistentData.Exists())
            return;
        PersistentData.instance.userUniform?.ClearNonLockedTextures();
        PersistentData.instance.compUniform?.ClearNonLockedTextures();
    }

    public static void ApplyOffDifficulty(int index)
    {
        PersistentData.offDifficulty = MatchOption.DifficultyAt(index);
        if (Game.IsSeasonMode)
            Settings.OffDifficulty = index;
        else
            Exhibition.OffDifficulty = index;
    }

    public static void ApplyDefDifficulty(int index)
    {
        PersistentData.defDifficulty = MatchOption.DifficultyAt(index);
        if (Game.IsSeasonMode)
            Settings.DefDifficulty = index;
        else
            Exhibition.DefDifficulty = index;
    }

    static void ApplyQuarterLength(int index)
    {
        PersistentData.quarterLength = index;
        if (Game.IsSeasonMode)
            Settings.QuarterLength = index;
        else
            Exhibition.QuarterLengthIndex = index;
    }

    static void ApplyPlayerFatigue(bool isOn)
    {
        PersistentData.playerFatigueOn = isOn;
        if (Game.IsSeasonMode)
            Settings.UseFatigue = isOn;
        else
            Exhibition.UseFatigue = isOn;
    }

    static void ApplyInjuries(bool isOn)
    {
        PersistentData.injuriesOn = isOn;
        if (Game.IsSeasonMode)
            Settings.UseInjuries = isOn;
        else
            Exhibition.UseInjuries = isOn;
    }

    OptionRow? FirstRow => CurrentTab switch
    {
        GameSetupTab.Weather => weatherType,
        GameSetupTab.Difficulty => offDifficulty,
        GameSetupTab.Rules => quarterLength,
        _ => null,
    };

    /// <returns>Whether the direction means anything in the open window.</returns>
    bool Navigate(int x, int y)
    {
        if (CurrentTab == GameSetupTab.Stadium && x != 0)
            StepStadium(x);
        else if (FirstRow is { } row && (x != 0 || y != 0))
            row.Group.Navigate(x, y);
        else
            return false;
        return true;
    }
}
