namespace ZentrikFootball;

/// <summary>What a list shows while it is empty: that it is, and what would fill it.</summary>
public sealed record EmptyNote(Icon Icon, string Text, string Advice = "")
{
    /// <summary>Builds the note in the middle of an area.</summary>
    public SceneObject Build(Layout area)
    {
        var note = area.Section("empty");
        var centerX = area.Width / 2;
        var centerY = area.Height / 2;
        note.IconPlate(centerX - 44, centerY - 44, Icon, Palette.LightGray);
        note.Text(16, centerY + 24, area.Width - 32, Text, TextStyle.Heading, Align.Center);
        note.Text(16, centerY + 58, area.Width - 32, Advice, TextStyle.Cell, Align.Center, Palette.LightGray);
        return note.SceneObject;
    }
}
