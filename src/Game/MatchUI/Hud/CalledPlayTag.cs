namespace ZentrikFootball;

/// <summary>Names player one's play until the snap, since a suggested one is called unseen. With two players it stays a secret.</summary>
public sealed class CalledPlayTag : Component
{
    public const float Height = 52;

    public SceneObject plate = null!;
    public Label playName = null!, concept = null!;

    public static void Build(Layout area)
    {
        var tag = area.Add<CalledPlayTag>();
        var plate = area.Fill(0, 0, area.Width, Height, Palette.DarkBlue, Measures.Radius).Inside();
        tag.concept = plate.Text(8, 15, area.Width - 16, "", TextStyle.Caption, Align.Center, Palette.LightGray);
        tag.playName = plate.Text(8, 36, area.Width - 16, "", TextStyle.Label, Align.Center);
        tag.plate = plate.Hidden();
    }

    protected override void OnLateFrame()
    {
        var hud = MatchUIManager.instance;
        var isLinedUp = hud.showOffensivePlayArtButton.IsActive || hud.showDefensivePlayArtButton.IsActive;
        plate.SetActive(isLinedUp && Game.IsAgainstComputer);
        if (!plate.ActiveSelf)
            return;
        PlayData play = Game.IsPlayerOneOnOffense ? PlayManager.instance.savedOffPlay : PlayManager.instance.savedDefPlay;
        playName.Text = play.playName;
        concept.Text = play.GetPlayConceptString();
    }
}
