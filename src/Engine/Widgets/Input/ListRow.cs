namespace Engine;

/// <summary>A list reuses its rows, so only the texts of a row say what it stands for. Other controls show a value of their own.</summary>
static class ListRow
{
    /// <returns>Null when this is no row.</returns>
    public static string? TextOf(Widget widget) =>
        widget is Button { Look: ButtonLook.Line } && widget.SceneObject.InParents<ScrollView>()
            ? string.Join('\n', widget.SceneObject.AllInChildren<Label>().Select(static label => label.Text))
            : null;
}
