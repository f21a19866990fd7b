using System;

namespace Vanta;

/// <summary>A button with its object, its caption and its image.</summary>
public readonly record struct UIButton(Button button, SceneObject buttonObject, Label title, Image? image = null)
{
    public void AddListener(Action? action) => button.Clicked += action;

    public void RemoveListener(Action? action) => button.Clicked -= action;

    /// <summary>The action that the layout bound stays.</summary>
    public void RemoveAllListeners() => button.ClearListeners();

    public void SetActive(bool active) => buttonObject.SetActive(active);

    public void SetTitle(string text) => title.Text = text;
}
