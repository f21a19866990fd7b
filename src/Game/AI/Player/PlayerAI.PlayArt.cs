namespace ZentrikFootball;

// His line in the play art before the snap.
public sealed partial class PlayerAI
{
    /// <summary>Kept apart from his target, which is given up when a user takes him over.</summary>
    Vector3 blitzGap;

    PlayArtLines playArtLines => field ??= new(this);

    public void DrawOffPlayArtLine()
    {
        if (indexInFormation != Slot.Quarterback)
            playArtLines.DrawOffRoute(PlayManager.instance.playType, (int)blockType, path);
    }

    public void DrawDefPlayArtLine()
    {
        if (defType == DefenseType.ManCoverage && coverageOn)
            playArtLines.DrawMan(coverageOn.trans.Position);
        else if (defType == DefenseType.ZoneCoverage)
            playArtLines.DrawZone(homePos);
        else
            playArtLines.DrawBlitz(defType == DefenseType.Blitz ? blitzGap : target);
    }
}
