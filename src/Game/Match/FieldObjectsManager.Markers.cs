namespace ZentrikFootball;

// What is put on and beside the field before every play.
public sealed partial class FieldObjectsManager
{
    public FieldMarkers markers = null!;

    public SceneObject tee => markers.Tee;
    public SceneObject lineOfScrimmage => markers.LineOfScrimmage;
    public SceneObject firstDownLine => markers.FirstDownLine;

    /// <summary>A new series of downs begins where the ball is.</summary>
    public void SetFirstDown()
    {
        var match = MatchManager.instance;
        match.down = 1;
        match.firstDown = match.ballOn + FieldMarkers.Series;
        markers.ShowFirstDown(match.firstDown);
    }

    /// <summary>Another down than the first four leaves the marker as it is.</summary>
    public void SetDownMarkerTexture(int down) => markers.ShowDown(down);

    public void SetUpChainGangs() => markers.SetUpChain(MatchManager.instance.ballOn, MatchManager.instance.firstDown);

    public void SetChainGangs() => markers.MoveChain(MatchManager.instance.ballOn, MatchManager.instance.firstDown);

    public void SetReferees() => markers.MoveOfficials(MatchManager.instance.ballOn);

    public void SetFieldGoalsActive(bool active)
    {
        StadiumManager.instance.fgUprights.SetActive(active);
        StadiumManager.instance.fgNets.SetActive(false);
    }
}
