namespace ZentrikFootball;

/// <summary>The on-screen keyboard for the name of a uniform.</summary>
public sealed class UniformEditorKeyboard
{
    public const int maxCharacters = 25;

    readonly UniformEditor uniformEditor;
    readonly KeyboardManager keys;

    public UniformEditorKeyboard(Layout screen, UniformEditor editor)
    {
        uniformEditor = editor;
        keys = KeyboardLayout.BuildKeyboard(screen, maxCharacters, Approve, Cancel);
    }

    public bool IsShown => keys.IsShown;

    public void ShowWindow()
    {
        uniformEditor.savedUniformSelect.Close();
        keys.Show("Uniform name", "");
    }

    public void Approve()
    {
        Cancel();
        uniformEditor.uniformNameInput.Value = keys.Input;
    }

    /// <summary>Returns to the save window with an empty name.</summary>
    public void Cancel()
    {
        keys.Hide();
        uniformEditor.ShowUniformSaveWindow();
    }
}
