namespace Engine.Tests;

public sealed class LayoutCheckTests
{
    sealed class Card
    {
        public Label name = null!;
    }

    sealed class Window : Component
    {
        public Label title = null!;
        public Image? optional = null;
        [Length(2)] public SceneObject[] lines = [];
        public Card[] cards = [];
        public string text = "";
    }

    [Fact]
    public void It_names_what_a_layout_forgot()
    {
        using var world = new World();
        var screen = Layout.Screen("screen");
        screen.Button(0, 0, 100, "idle", null);
        screen.Button(0, 0, 100, "off", null).IsInteractable = false;
        var window = screen.Add<Window>();
        window.cards = [new()];
        Assert.Equal([
            "Window on \"screen\": title is not set.",
            "Window on \"screen\": lines has 0 entries instead of 2.",
            "Window on \"screen\": cards[0]: name is not set.",
            "Button on \"screen/idle\" does nothing."], LayoutCheck.Run(world));

        window.title = screen.Text(0, 0, 100, "title");
        window.lines = [screen.SceneObject, screen.SceneObject];
        window.cards[0].name = window.title;
        Assert.Single(LayoutCheck.Run(world));
        window.title.SceneObject.DestroyNow();
        Assert.Equal(3, LayoutCheck.Run(world).Count);
    }
}
