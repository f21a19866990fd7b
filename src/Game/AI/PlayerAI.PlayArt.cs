namespace ZentrikFootball;

public sealed partial class PlayerAI
{
    PlayArtLines playArtLines => field ??= new(this);

    public void DrawOffPlayArtLine()
    {
        const int QuarterbackPlace = 5;
        if (indexInFormation != QuarterbackPlace)
            playArtLines.DrawOffRoute(PlayManager.instance.playType, (int)blockType, path);
    }

    public void DrawDefPlayArtLine()
    {
        if (defType == DefenseType.ManCoverage && coverageOn)
            playArtLines.DrawMan(coverageOn.trans.Position);
        else if (defType == DefenseType.ZoneCoverage)
            playArtLines.DrawZone(homePos);
        else
            playArtLines.DrawBlitz(target);
    }
}
