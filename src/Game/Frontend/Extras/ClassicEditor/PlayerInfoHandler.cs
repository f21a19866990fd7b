using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>
/// The detail panel of the classic player editor. Every input field and drop-down is named after the field that it edits.
/// </summary>
public sealed class PlayerInfoHandler : Component
{
    const int MaxTextLength = 50, FirstFeetOption = 4;

    public static readonly IReadOnlyDictionary<string, string[]> Options = new Dictionary<string, string[]>
    {
        ["POS"] = ["QB", "WR", "TE", "RB", "OL", "DL", "LB", "DB", "K", "P"],
        ["VISOR"] = ["NONE", "Visor 1", "Visor 2", "Visor 3"],
        ["WRAPS"] = ["NONE", "Wraps 1", "Wraps 2", "Wraps 3"],
        ["SKIN"] = ["Skin 1", "Skin 2", "Skin 3", "Skin 4", "Skin 5", "Skin 6"],
        ["SLEEVES"] = ["NONE", "Sleeve 1", "Sleeve 2", "Sleeve 3"],
        ["BANDS"] = ["NONE", "Bands 1", "Bands 2", "Bands 3"],
        ["FEET"] = ["4", "5", "6", "7", "8"],
        ["INCHES"] = ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11"],
    };

    public List<TextField> playerStatTextboxes = [];
    public List<DropDown> comboBoxes = [];

    /// <summary>By field name: the bar beside its control that shows whether it was edited.</summary>
    public Dictionary<string, Image> editMarks = [];

    public SceneObject[] statGroups = [];
    public Image playerPortrait = null!;
    public IPlayerDisplay pEdit = null!;

    public PlayerCharacteristics currentlyLoadedPlayer { get; private set; } = null!;

    public void setPlayerToInfoUI(PlayerCharacteristics pc)
    {
        currentlyLoadedPlayer = pc;
        ShowValues();
        pEdit.setInfoUIStatus("Player loaded successfully");
    }

    /// <summary>Shows only the group whose object has this name.</summary>
    public void setStatGroupActive(string name)
    {
        foreach (var group in statGroups)
            group.SetActive(group.Name == name);
    }

    /// <summary>A text with other characters than a name has keeps only its letters, hyphens and apostrophes.</summary>
    public static void validateTextField(TextField input)
    {
        var text = input.Value[..Math.Min(input.Value.Length, MaxTextLength)];
        input.Value = text.All(static c => IsNameCharacter(c) || char.IsWhiteSpace(c) || c == ',')
            ? text
            : string.Concat(text.Where(IsNameCharacter));

        static bool IsNameCharacter(char c) => char.IsLetter(c) || c is '-' or '\'';
    }

    public void saveTextStatToPlayer(TextField input) => Take(input.Name, input.Value);

    /// <summary>What is no number becomes the field's minimum.</summary>
    public void validateIntegerFieldAndSaveToPlayer(TextField input) => TakeNumber(input.Name, Parse(input.Value) ?? int.MinValue);

    /// <summary>What is no number becomes the maximum.</summary>
    public void saveSalaryToPlayer(TextField input) =>
        TakeNumber(input.Name, Parse(PlayerEditor2018.StripCurrencySymbols(input.Value)) ?? int.MaxValue);

    /// <summary>Takes the typed portrait number, moved by a step. What is no number changes nothing.</summary>
    public void setPlayerHeadshot(TextField input, int step = 0)
    {
        if (Parse(input.Value) is { } number)
            TakeNumber(input.Name, (long)number + step);
    }

    public void saveStatToPlayer(DropDown list) => Take(list.Name, list.Caption);

    public void savePositionOfStatToPlayer(DropDown list) => Take(list.Name, $"{list.Value}");

    public void saveSkinStatToPlayer(DropDown list) => Take(list.Name, $"{list.Value + 1}");

    /// <summary>Marks feet and inches as edited, changed or not.</summary>
    public void saveHeightToPlayer()
    {
        MarkEdited("FEET");
        MarkEdited("INCHES");
        Write("Height", PlayerCharacteristics.ConvertHeightToInches(CaptionOf("FEET"), CaptionOf("INCHES")));

        string CaptionOf(string name) => comboBoxes.Find(list => list.Name == name)!.Caption;
    }

    public void clearEditedFlags()
    {
        pEdit.setLineUnedited(currentlyLoadedPlayer.GetPlayerIndex());
        ShowValues();
    }

    static int? Parse(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    void TakeNumber(string field, long number)
    {
        var range = PlayerCharacteristics.GetMinMaxForCharacteristic(field);
        Take(field, $"{Math.Clamp(number, range[0], range[1])}");
    }

    void Take(string field, string value)
    {
        if (value != currentlyLoadedPlayer.GetCharacteristic(field))
            MarkEdited(field);
        Write(field, value);
    }

    void MarkEdited(string field)
    {
        pEdit.setPlayerAsEdited(currentlyLoadedPlayer.GetPlayerIndex(), field);
        pEdit.setSelectUIStatus("Team Edited, not yet saved to file");
        pEdit.setInfoUIStatus("Player Edited, not yet saved to file");
    }

    void Write(string field, string value)
    {
        currentlyLoadedPlayer.SetCharacteristic(field, value);
        pEdit.saveValuesToCurrentPlayer(currentlyLoadedPlayer);
        ShowValues();
    }

    void ShowValues()
    {
        var player = currentlyLoadedPlayer;
        foreach (var input in playerStatTextboxes)
        {
            var text = player.GetCharacteristic(input.Name) ?? "";
            input.Value = input.Name == "SALARY" ? PlayerEditor2018.FormatDollarAmount(text) : text;
        }
        foreach (var list in comboBoxes)
        {
            var text = player.GetCharacteristic(list.Name);
            list.Value = list.Name switch
            {
                "POS" => Array.IndexOf(Options["POS"], text),
                "SKIN" => text.ToInt() - 1,
                "FEET" => text.ToInt() - FirstFeetOption,
                _ => text.ToInt(),
            };
        }
        playerPortrait.Sprite = PortraitManager.self.LoadPlayerPortrait(player.GetSkin(), player.GetPortrait());
        var edited = pEdit.getEditedFields(player.GetPlayerIndex());
        foreach (var (field, mark) in editMarks)
            mark.Color = edited.Contains(field) ? PlayerEditor.EDITED_COLOR : PlayerEditor.DEFAULT_BACKGROUND_COLOR;
    }
}
