using System;

namespace ZentrikFootball;

// Saving, overriding and deleting. A built-in team keeps its custom uniforms in a saved list, a mod team as files in its folder.
public sealed partial class UniformEditor
{
    public SceneObject saveUniformWindow = null!;
    public TextField uniformNameInput = null!;
    public DropDown savedUniformSelect = null!;
    public Label statusText = null!, warningText = null!, savedNotice = null!;
    public Confirmation confirmOverride = null!, deleteUniform = null!;
    public Control saveUniformButton = null!, deleteUniformButton = null!, keyboardButton = null!;
    public UniformEditorKeyboard keyboard = null!;

    /// <summary>The name that waits for the player's confirmation.</summary>
    string overrideFilename = "";

    bool IsModTeam => currentTeamIndex >= TeamAssetManager.NUMBER_OF_BASE_TEAMS || !AssetManager.useBaseAssets;

    SGD_Uniforms SavedUniforms => SavedGameManager.self.uniforms[currentTeamIndex];

    public void ShowUniformSaveWindow()
    {
        var names = currentUniformSet.GetNamesOfUniforms();
        savedUniformSelect.SetOptions(["", .. names.Where((_, i) => IsModTeam || IsCustom(i))]);
        ClearSavedSelection();
        uniformNameInput.Value = "";
        statusText.Text = "";
        saveUniformWindow.SetActive(true);
        SelectFirstInSaveWindow();
    }

    public void HideUniformSaveWindow()
    {
        saveUniformWindow.SetActive(false);
        Focus.StartAt(saveUniformButton);
    }

    /// <summary>The list only fills in the name. It forgets the choice, so that the same one can be made again.</summary>
    public void SelectSavedUniform()
    {
        uniformNameInput.Value = savedUniformSelect.Caption.Trim();
        ClearSavedSelection();
    }

    public void SaveUniformSet()
    {
        var name = uniformNameInput.Value.Trim().ToUpperInvariant();
        if (FindRefusal(name) is { } refusal)
        {
            statusText.Text = refusal;
        }
        else if (IsTaken(name))
        {
            overrideFilename = name;
            confirmOverride.text.Text = $"OVERRIDE   {name}   UNIFORM?";
            confirmOverride.Show();
        }
        else
        {
            Save(name);
        }
    }

    public void ConfirmOverride()
    {
        confirmOverride.Hide();
        Save(overrideFilename);
        overrideFilename = "";
    }

    public void HideOverrideConfirmation()
    {
        confirmOverride.Hide();
        SelectFirstInSaveWindow();
    }

    public void ShowUniformDeleteWindow()
    {
        warningText.Text = "";
        deleteUniform.text.Text = uniform.name.Text + (HasUnsavedChanges ? "\nChanges that you have not saved are lost too." : "");
        deleteUniform.Show();
    }

    public void HideUniformDeleteWindow()
    {
        deleteUniform.Hide();
        Focus.StartAt(deleteUniformButton);
    }

    public void DeleteUniform()
    {
        var name = currentUniformSet.GetUniformNameByIndex(currentUniformIndex);
        if (IsModTeam)
        {
            UniformAssetManager.DeleteUniform(currentTeamIndex, name);
        }
        else if (IsCustom(currentUniformIndex))
        {
            SavedUniforms.DeleteUniform(name);
            SavedGameManager.self.SaveUniformsForTeam(currentTeamIndex);
        }
        else
        {
            warningText.Text = "YOU CANNOT DELETE BASE UNIFORMS";
            return;
        }
        HideUniformDeleteWindow();
        RefreshTextures(0);
    }

    void ClearSavedSelection()
    {
        savedUniformSelect.Value = 0;
        savedUniformSelect.Caption = "SELECT UNIFORM";
    }

    bool IsCustom(int uniformIndex) => currentUniformSet.GetUniformConfig(uniformIndex).IsCustomBaseUniform;

    string? FindRefusal(string name)
    {
        if (name.Length == 0)
            return "ENTER A UNIFORM NAME";
        if (IsModTeam)
            return FileNames.IsSafe(name) && !name.Contains('.') ? null : "THAT NAME CANNOT BE USED FOR A FILE";
        var builtIn = currentUniformSet.GetNamesOfUniforms().Where((_, i) => !IsCustom(i));
        return builtIn.Contains(name, StringComparer.OrdinalIgnoreCase) ? "A BASE UNIFORM WITH THAT NAME ALREADY EXISTS" : null;
    }

    bool IsTaken(string name) => IsModTeam
        ? !UniformAssetManager.SaveUniformSet_IsFilenameAvailable(currentTeamIndex, name)
        : SavedUniforms.FindUniformConfigByName(name) >= 0;

    void Save(string name)
    {
        if (IsModTeam)
            WriteFile(name);
        else
            WriteToSavedList(name);
        RefreshTextures(currentUniformIndex);
        HideUniformSaveWindow();

        // The editor is back at the uniform that it started from, which looks as if the work were lost.
        var index = currentUniformSet.GetNamesOfUniforms().ToList().IndexOf(name);
        if (index >= 0)
            savedNotice.Text = $"Saved as uniform {index + 1}: {name}";
    }

    void WriteFile(string name)
    {
        currentUniformSet.LockInUniformPieces(currentUniformIndex, currentHelmetIndex, currentJerseyIndex, currentPantIndex);
        WriteSettings(currentUniformSet.GetUniformConfig(currentUniformIndex));
        ShowMessageBox(name, UniformAssetManager.SaveUniformSet_WriteToFile(currentTeamIndex, name, currentUniformSet));
    }

    void WriteToSavedList(string name)
    {
        var config = CreateUniformConfigFromCurrentSettings();
        config.UniformSetName = name;
        config.IsCustomBaseUniform = true;
        if (SavedUniforms.FindUniformConfigByName(name) is >= 0 and var index)
            SavedUniforms.OverrideUniformAt(index, config);
        else
            SavedUniforms.AddUniform(config);
        SavedGameManager.self.SaveUniformsForTeam(currentTeamIndex);
    }

    void SelectFirstInSaveWindow() => Focus.Select(WidgetHost.Current.IsControllerInUse ? keyboardButton : uniformNameInput);
}
