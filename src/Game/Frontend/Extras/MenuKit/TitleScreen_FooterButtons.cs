using System;

namespace ZentrikFootball;

/// <summary>The hints of a menu's footer, which a page switches on by their objects' lower-case names.</summary>
public sealed class TitleScreen_FooterButtons : Component
{
    public SceneObject[] buttons = [];

    /// <param name="buttonList">Names in any case, separated by commas.</param>
    public void ActivateButtons(string buttonList)
    {
        var names = buttonList.ToLowerInvariant().Split(',', StringSplitOptions.TrimEntries);
        foreach (var button in buttons)
            button.SetActive(names.Contains(button.Name));
    }

    public void DeactivateAllButtons() => ActivateButtons("");
}
