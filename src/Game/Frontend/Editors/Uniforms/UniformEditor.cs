using System;

namespace ZentrikFootball;

/// <summary>The controller of the uniform editor's scene: browses teams, uniforms, pieces and fonts on one player model.</summary>
public sealed partial class UniformEditor : Component
{
    const int TotalLetterFonts = 2;

    static readonly int totalNumberFonts = Enum.GetValues<FontType>().Length;

    public UniformManager uniformManager = null!;
    public Camera cam = null!;
    public UniformEditorControllerManager controllerManager = null!;
    public DropDown teamSelect_Drp = null!;
    public PagedName team = null!, uniform = null!, helmet = null!, jersey = null!, pants = null!, numberFontName = null!,
        letterFontName = null!;
    public Confirmation confirmExit = null!, confirmDrop = null!;
    public SceneObject messageBox = null!;
    public Label messageTitle = null!, messageText = null!;

    int currentTeamIndex, totalNumberOfTeams;
    int currentHelmetIndex, currentJerseyIndex, currentPantIndex;
    FontType numberFont, letterFont;

    /// <summary>The design as the shown uniform brought it along. Null until one is shown.</summary>
    UniformConfig? unchangedDesign;

    public UniformSet currentUniformSet { get; private set; } = null!;
    public int currentUniformIndex { get; private set; }

    public bool playerHidden { get => !uniformManager.SceneObject.ActiveSelf; set => uniformManager.SceneObject.SetActive(!value); }

    public bool IsDialogOpen => IsColorSelectorActive() || saveUniformWindow.IsActive || deleteUniform.IsShown || confirmDrop.IsShown
        || confirmExit.IsShown || messageBox.IsActive;

    bool HasUnsavedChanges => unchangedDesign is not null && CreateUniformConfigFromCurrentSettings() != unchangedDesign;

    static Focus Focus => WidgetHost.Current.Focus;

    public void SetTeamFromDropdown()
    {
        var chosen = teamSelect_Drp.Value;
        teamSelect_Drp.Value = currentTeamIndex; // until the player has agreed
        DropDesign(() => SetTeam(chosen));
    }

    // Every step is 1 or -1 and wraps at both ends.
    public void StepTeam(int step) => DropDesign(() => SetTeam(Cycle.Step(currentTeamIndex, step, totalNumberOfTeams)));

    public void StepUniform(int step) =>
        DropDesign(() => SetUniform(Cycle.Step(currentUniformIndex, step, currentUniformSet.GetNumberOfUniforms())));

    public void StepHelmet(int step) => SetHelmet(StepPiece(UniformPiece.Helmets, currentHelmetIndex, step));

    public void StepPants(int step) => SetPants(StepPiece(UniformPiece.Pants, currentPantIndex, step));

    public void StepJersey(int step)
    {
        SetJersey(StepPiece(UniformPiece.Jerseys, currentJerseyIndex, step));
        ApplyJersey();
    }

    public void StepNumberFont(int step)
    {
        SetNumberFont((int)numberFont + step);
        ApplyJersey();
    }

    public void StepLetterFont(int step)
    {
        SetLetterFont((int)letterFont + step);
        ApplyJersey();
    }

    public void Reload() => DropDesign(() => RefreshTextures(currentUniformIndex));

    /// <summary>Loads the team's uniforms afresh and shows one of them.</summary>
    public void RefreshTextures(int uniformIndex)
    {
        currentUniformSet.ClearAllTextures();
        SetTeam(currentTeamIndex);
        SetUniform(uniformIndex);
    }

    /// <summary>The question before the editor is left. Null when everything is saved.</summary>
    public Confirmation? FindQuestion() => HasUnsavedChanges ? confirmExit : null;

    /// <summary>Asks first when changes would be lost.</summary>
    public void Leave()
    {
        if (FindQuestion() is { } question)
            question.Show();
        else
            Exit();
    }

    public void HideConfirmExitWindow()
    {
        confirmExit.Hide();
        controllerManager.SelectExitButton();
    }

    public void Exit()
    {
        confirmExit.Hide();
        LoadingScreenManager.self.LoadScene(SceneNames.Title, true, "LOADING TITLE SCREEN");
    }

    public void ShowMessageBox(string title, string message)
    {
        messageTitle.Text = title;
        messageText.Text = message;
        messageBox.SetActive(true);
    }

    public void HideMessageBox() => messageBox.SetActive(false);

    protected override void OnFirstFrame()
    {
        totalNumberOfTeams = AssetManager.useBaseAssets ? TeamAssetManager.NUMBER_OF_BASE_TEAMS : 0;
        teamSelect_Drp.SetOptions(
            Enumerable.Range(0, totalNumberOfTeams).Select(static team => AssetManager.instance.GetTeamCity(team).ToUpperInvariant()));
        ResetColors();
        LoadingScreenManager.self.HideScreenAfterLoad();
        SetTeam(0);
    }

    /// <summary>Shows something else in place of the design, and asks first when that has changes which are not saved.</summary>
    void DropDesign(Action showNext)
    {
        if (!HasUnsavedChanges)
        {
            showNext();
            return;
        }
        confirmDrop.Show(() =>
        {
            confirmDrop.Hide();
            showNext();
        });
    }

    void SetTeam(int index)
    {
        currentTeamIndex = index;
        teamSelect_Drp.Value = index;
        var club = AssetManager.instance.GetTeam(index);
        team.Show($"{club.GetCity()}\n{club.GetName()}", index, totalNumberOfTeams);
        PersistentData.instance.userUniform = currentUniformSet = UniformAssetManager.GetUniformSet(index);
        SetUniform(0);
    }

    void SetUniform(int index)
    {
        var set = currentUniformSet;
        currentUniformIndex = index;
        savedNotice.Text = "";
        uniform.Show(set.GetUniformNameByIndex(index), index, set.GetNumberOfUniforms());
        SetHelmet(set.GetPieceForUniformSet(index, UniformPiece.Helmets));
        SetJersey(set.GetPieceForUniformSet(index, UniformPiece.Jerseys));
        SetPants(set.GetPieceForUniformSet(index, UniformPiece.Pants));
        ShowSettings(set.GetUniformConfig(index));
        unchangedDesign = CreateUniformConfigFromCurrentSettings();
        ApplyJersey();
    }

    void SetHelmet(int index)
    {
        currentHelmetIndex = index;
        uniformManager.SetHelmetTexture(currentUniformSet.GetHelmetTexture(index));
        ShowPiece(helmet, UniformPiece.Helmets, index);
    }

    void SetJersey(int index)
    {
        currentJerseyIndex = index;
        ShowPiece(jersey, UniformPiece.Jerseys, index);
    }

    void SetPants(int index)
    {
        currentPantIndex = index;
        uniformManager.SetPantTexture(currentUniformSet.GetPantTexture(index));
        ShowPiece(pants, UniformPiece.Pants, index);
    }

    void SetNumberFont(int index) => numberFont = ShowFont(numberFontName, index, totalNumberFonts);

    void SetLetterFont(int index) => letterFont = ShowFont(letterFontName, index, TotalLetterFonts);

    static FontType ShowFont(PagedName display, int index, int count)
    {
        var font = (FontType)Cycle.Step(index, 0, count);
        display.Show(font.ToString().Replace('_', ' '), (int)font, count);
        return font;
    }

    void ShowPiece(PagedName display, UniformPiece piece, int index) => display.Show(
        currentUniformSet.GetUniformPieceNameByIndex(piece, index).Replace('_', ' '), index,
            currentUniformSet.GetNumberOfUniformPieces(piece));

    int StepPiece(UniformPiece piece, int index, int step) => Cycle.Step(index, step, currentUniformSet.GetNumberOfUniformPieces(piece));
}
