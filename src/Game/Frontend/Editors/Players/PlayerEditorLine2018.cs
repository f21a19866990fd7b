namespace ZentrikFootball;

/// <summary>One player in the list of the player editor.</summary>
public sealed class PlayerEditorLine2018 : Component
{
    public PlayerEditor2018 playerEditorScript = null!;
    public Button button = null!;

    /// <summary>By attribute index.</summary>
    [Length(34)] public Label[] attributes = [];

    int linePosition;

    /// <summary>Null until the line is first filled.</summary>
    public PlayerCharacteristics? playerCharacteristics { get; private set; }

    public void PopulateLineWithPlayer(int line, PlayerCharacteristics pc)
    {
        linePosition = line;
        playerCharacteristics = pc;
        foreach (var (label, attribute) in attributes.Zip(PlayerAttribute.All))
            label.Text = attribute.Format(pc);
    }

    /// <summary>Shows its player in the banner and takes the focus. A hidden line does neither.</summary>
    public void Highlight()
    {
        if (!SceneObject.IsActive)
            return;
        ShowInBanner();
        WidgetHost.Current.Focus.Select(button);
    }

    public void ShowInBanner()
    {
        if (playerCharacteristics is { } pc)
            playerEditorScript.SetActivePlayerBanner(pc);
    }

    public void SelectPlayerForEdit()
    {
        if (playerCharacteristics is { } pc)
            playerEditorScript.SelectPlayerForEdit(linePosition, pc);
    }
}
