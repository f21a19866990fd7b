using System;

namespace ZentrikFootball;

/// <summary>A club's logo on its color.</summary>
public sealed class TeamPlate
{
    /// <summary>Up to this height the smallest logo is sharp enough.</summary>
    const float SmallPlate = 48;

    readonly Image background;
    readonly Image logo;

    public TeamPlate(Layout parent, float x, float y, float width, float height)
    {
        var size = MathF.Min(width, height) * .86f;
        background = parent.Fill(x, y, width, height, Palette.DarkBlue, Measures.Radius);
        logo = background.Inside().Picture((width - size) / 2, (height - size) / 2, size, size);
        logo.Enabled = false;
    }

    /// <summary>For texts on the plate.</summary>
    public Layout Inside => background.Inside();

    public static Color ColorOf(int team) => AssetManager.instance._GetTeamBackgroundColor(team);

    /// <summary>Empty for <see cref="Fixture.Undecided"/>.</summary>
    public void Show(int team)
    {
        if (team == Fixture.Undecided)
            Show(null, Palette.DarkBlue);
        else if (background.Box.Height <= SmallPlate)
            Show(AssetManager.GetTinyTeamLogo(team), ColorOf(team));
        else
            Show(AssetManager.GetMediumTeamLogo(team), ColorOf(team));
    }

    public void Show(Sprite? picture, Color color)
    {
        background.Color = color;
        logo.Show(picture);
    }
}
