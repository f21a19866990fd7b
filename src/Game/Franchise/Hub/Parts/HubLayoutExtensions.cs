using System;

namespace ZentrikFootball;

/// <summary>Small parts that the hub's layouts share.</summary>
static class HubLayoutExtensions
{
    /// <summary>The background of a line or tile that lies on a panel.</summary>
    public static readonly Color Raised = Color.Lerp(Palette.Panel, Palette.MediumBlue, .6f);

    /// <summary>An area with a plain background.</summary>
    public static Layout Tile(this Layout parent, float x, float y, float width, float height, Color? color = null) =>
        new(parent.Fill(x, y, width, height, color ?? Raised, Measures.Radius).Box);

    /// <summary>An area that is a button as a whole.</summary>
    public static Layout ButtonTile(this Layout parent, float x, float y, float width, float height, string name, Action press)
    {
        var button = parent.HitArea(x, y, width, height, press, name);
        button.Fill = Palette.Panel;
        return new(button.Box);
    }

    /// <summary>A panel that opens a window. Its content begins below 56.</summary>
    public static Layout Card(this Layout parent, float x, float y, float width, float height, string name, Action open, out Label heading)
    {
        var card = parent.ButtonTile(x, y, width, height, name, open);
        card.AsButton().TakesPressesAtOnce = true;
        heading = card.Heading(name);
        card.Symbol(width - 44, 16, 24, Icon.Right, Palette.LightGray);
        return card;
    }

    /// <summary>The heading of a panel, for one whose text changes.</summary>
    public static Label Heading(this Layout panel, string text = "")
    {
        panel.Slant(20, 18, 7, 20, Palette.BrightBlue);
        return panel.Text(38, 28, panel.Width - 90, text, TextStyle.Subheading);
    }

    /// <summary>A large icon on a slanted plate that is 88 wide.</summary>
    public static void IconPlate(this Layout parent, float x, float centerY, Icon icon, Color color)
    {
        parent.Slant(x, centerY - 36, 88, 72, Palette.MediumBlue);
        parent.Symbol(x + 26, centerY - 18, 36, icon, color);
    }

    /// <summary>Small print that explains its surroundings.</summary>
    public static Label Advice(this Layout parent, float x, float y, float width, float height, string text = "") =>
        parent.Paragraph(x, y, width, height, text, TextStyle.Cell, Palette.LightGray);

    public static Button AsButton(this Layout tile) => tile.SceneObject.Get<Button>()!;

    public static Sketch Symbol(this Layout parent, float x, float y, float size, Icon icon, Color color) =>
        parent.Sketch(x, y, size, size, (painter, area) => icon.Draw(painter, area.MidX, area.MidY, color, size));

    /// <summary>A value below its caption.</summary>
    public static Label Fact(this Layout parent, float x, float y, float width, string caption, Align align = Align.Left)
    {
        parent.Caption(x, y + 12, width, caption, align);
        return parent.Text(x, y + 42, width, "", TextStyle.Heading, align);
    }

    /// <summary>A caption at the left and its value, such as a sum of money, at the right.</summary>
    public static Label ValueLine(this Layout parent, float x, float centerY, float width, string caption)
    {
        parent.Text(x, centerY, width * .6f, caption, TextStyle.Label, color: Palette.LightGray);
        return parent.Text(x + width * .5f, centerY, width * .5f, "", TextStyle.Button, Align.Right);
    }

    /// <summary>A row with a value between two arrows. Keys and controllers step it with left and right.</summary>
    public static Label StepperRow(this Layout parent, float x, float y, float width, string caption, Action<int> step, out Button row)
    {
        const float Height = 64, PagerWidth = 300;
        var area = parent.Area(x, y, width, Height, caption);
        var stepper = area.Add<StepperButton>();
        stepper.Look = ButtonLook.Line;
        stepper.Fill = Palette.Panel;
        stepper.Step = step;
        stepper.Action = () => WidgetHost.Current.Focus.Select(stepper);
        row = stepper;
        area.Text(16, Height / 2, width - PagerWidth - 32, caption, TextStyle.Label);
        var arrows = area.Section("arrows");
        var value = arrows.Pager(width - PagerWidth - 8, 8, PagerWidth, caption, step);
        arrows.DisableFocus();
        return value;
    }

    public static void Show(this Label label, string text, Color color)
    {
        label.Text = text;
        label.Color = color;
    }

    /// <summary>An image without a picture would be drawn as a white surface.</summary>
    public static void Show(this Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.Enabled = sprite is not null;
    }

    public static void SetCaption(this Button button, string text) => button.Get<Label>()!.Text = text;
}
