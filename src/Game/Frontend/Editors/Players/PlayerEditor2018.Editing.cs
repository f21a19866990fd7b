using System;
using System.Globalization;

namespace ZentrikFootball;

// The edit window and its two tools.
public sealed partial class PlayerEditor2018
{
    public SceneObject editPlayerWindow = null!;
    public Label editName = null!;
    public Image editPortrait = null!, editBackground = null!;
    public DropDown editPosition = null!;
    public KeyboardManager numpad = null!;

    /// <summary>By attribute index.</summary>
    [Length(34)] public Label[] editAttributes = [];

    /// <summary>The cached team's own record, not a copy.</summary>
    PlayerCharacteristics editingPlayerPC = null!;

    PlayerAttribute editingPlayerAttribute = PlayerAttribute.All[0];
    int editingPlayerLine, editingTeamIndex;

    public void SelectPlayerForEdit(int linePosition, PlayerCharacteristics pc)
    {
        editingPlayerLine = linePosition;
        editingPlayerPC = pc;
        editingTeamIndex = currentlySelectedTeamIndex;
        ShowEditedPlayer();
        editPlayerWindow.SetActive(true);
        controllerManager.SelectFirst_EditPlayer();
    }

    /// <summary>Also brings the list up to date, with the highlight where it was.</summary>
    public void HideEditPlayerWindow()
    {
        ReloadPlayersInUI(); // first, since without the window it would scroll to the first line
        editPlayerWindow.SetActive(false);
        // A new position may have taken him off a filtered list.
        Array.FindLast(players[..(editingPlayerLine + 1)], static line => line.SceneObject.IsActive)?.Highlight();
    }

    public void ShowEditingTool(int attribute)
    {
        editingPlayerAttribute = PlayerAttribute.All[attribute];
        var tool = editingPlayerAttribute.IsText ? keyboard : numpad;
        tool.Show(DescribeInput(editingPlayerAttribute), editingPlayerPC.GetCharacteristicByAttributeIndex(attribute) ?? "");
    }

    /// <summary>A number is limited to the attribute's range; any other text changes nothing.</summary>
    public void SaveFromNumpad(string text)
    {
        if (!editingPlayerAttribute.IsText && int.TryParse(text, CultureInfo.InvariantCulture, out var value))
        {
            editingPlayerPC.Set(editingPlayerAttribute.Id, value);
            TakeEdit();
        }
        CloseEditingTools();
    }

    /// <summary>An empty text changes nothing.</summary>
    public void SaveFromKeyboard(string text)
    {
        if (!string.IsNullOrWhiteSpace(text))
        {
            if (editingPlayerAttribute.Id == PlayerCharacteristic.FIRST)
                editingPlayerPC.FIRSTNAME = text;
            else if (editingPlayerAttribute.Id == PlayerCharacteristic.LAST)
                editingPlayerPC.LASTNAME = text;
            else if (editingPlayerAttribute.Id == PlayerCharacteristic.POS)
                editingPlayerPC.SetPosition(text);
            TakeEdit();
        }
        CloseEditingTools();
    }

    public void UpdatePosition()
    {
        editingPlayerPC.SetPosition(PlayerCharacteristics.Positions[editPosition.Value]);
        TakeEdit();
    }

    /// <summary>The focus returns to the cell that was edited.</summary>
    public void CloseEditingTools()
    {
        keyboard.Hide();
        numpad.Hide();
        var cell = editAttributes[(int)editingPlayerAttribute.Id].SceneObject.InParents<Control>();
        WidgetHost.Current.Focus.StartAt(cell ? cell : editPosition);
    }

    static string DescribeInput(PlayerAttribute attribute)
    {
        if (attribute.IsText || attribute.Id == PlayerCharacteristic.SALARY)
            return attribute.Name;
        var (min, max) = PlayerCharacteristics.RangeOf(attribute.Id);
        return $"{attribute.Name}: {min} to {max}{(attribute.Id == PlayerCharacteristic.HEIGHT ? " inches" : "")}";
    }

    void TakeEdit()
    {
        SavePlayerToTeam(editingPlayerPC.GetPlayerIndex(), editingPlayerPC);
        ShowEditedPlayer();
        MarkTeamUnsaved(editingTeamIndex);
    }

    /// <summary>To the club that he was opened from, whichever is on show.</summary>
    void SavePlayerToTeam(int index, PlayerCharacteristics pc) => Teams.GetTeam(editingTeamIndex).UpdatePlayer(index, pc);

    void ShowEditedPlayer()
    {
        SetActivePlayerBanner(editingPlayerPC);
        editName.Text = playerName.Text;
        editPortrait.Sprite = playerImage.Sprite;
        editPosition.Value = Math.Max(0, Array.IndexOf(PlayerCharacteristics.Positions, editingPlayerPC.GetPosition()));
        foreach (var (label, attribute) in editAttributes.Zip(PlayerAttribute.All))
            label.Text = attribute.Format(editingPlayerPC);
    }
}
