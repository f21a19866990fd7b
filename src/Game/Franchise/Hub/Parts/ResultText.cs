namespace ZentrikFootball;

/// <summary>A text that clears itself after a while. It goes on the object of its label.</summary>
public sealed class ResultText : Component
{
    double clearAt;

    public static ResultText On(Label label) => label.Add<ResultText>();

    public void Show(string text, Color color, float seconds = float.PositiveInfinity)
    {
        Get<Label>()!.Show(text, color);
        clearAt = SceneObject.World.Clock.Time + seconds;
    }

    public void Show(Refusal refusal, float seconds) => Show($"{refusal.Title}\n{refusal.Message}", Palette.Red, seconds);

    public void Clear() => Get<Label>()!.Text = "";

    protected override void OnFrame()
    {
        if (SceneObject.World.Clock.Time >= clearAt)
            Clear();
    }

    protected override void OnDisabled() => Clear();
}
