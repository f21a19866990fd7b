namespace Engine;

public enum ButtonLook
{
    Plain,

    /// <summary>The one main action of a window.</summary>
    Main,

    /// <summary>A destructive action.</summary>
    Danger,

    /// <summary>A row of a list or table: only hover, press and focus are drawn.</summary>
    Line,

    /// <summary>Not drawn.</summary>
    Invisible,
}
