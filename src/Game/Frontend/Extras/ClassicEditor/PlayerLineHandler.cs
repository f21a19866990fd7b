namespace ZentrikFootball;

/// <summary>One line of the classic player editor's list.</summary>
public sealed class PlayerLineHandler : Component
{
    public Button myButton = null!;
    public IPlayerDisplay pEdit = null!;

    /// <summary>Each object is named after the field that it shows.</summary>
    public Label[] myStats = [];

    public int loadedPlayersIndex { get; private set; }

    public void OnClick() => pEdit.SetColorForAllLines(loadedPlayersIndex);

    public void selectRowAndSetToInfoUI()
    {
        SetColors(PlayerEditor.SELECTED_BLUE, PlayerEditor.DEFAULT_WHITE);
        pEdit.setPlayerToInfoUI(loadedPlayersIndex);
    }

    public void ShowAsDefault() => SetColors(PlayerEditor.DEFAULT_BACKGROUND_COLOR, PlayerEditor.DEFAULT_WHITE);

    public void ShowAsEdited() => SetColors(PlayerEditor.EDITED_COLOR.WithAlpha(.75f), PlayerEditor.DEFAULT_BACKGROUND_COLOR);

    public void ShowPlayer(PlayerCharacteristics pc)
    {
        loadedPlayersIndex = pc.GetPlayerIndex();
        foreach (var stat in myStats)
        {
            stat.Text = stat.Name switch
            {
                "NUMBER" => $"#{pc.GetJerseyNumber()}",
                "OVERALL" => $"{pc.GetOverallRating()}",
                "Height" => pc.GetFormattedHeight(),
                "SALARY" => PlayerAttribute.Of(PlayerCharacteristic.SALARY).Format(pc),
                _ => pc.GetCharacteristic(stat.Name) ?? "",
            };
        }
    }

    void SetColors(Color fill, Color text)
    {
        myButton.Fill = fill;
        foreach (var stat in myStats)
            stat.Color = text;
    }
}
