namespace ZentrikFootball;

// The marks that are put on and beside the field before every play.
public sealed partial class FieldObjectsManager
{
    /// <summary>So high above the ground lie lines that are painted on it.</summary>
    const float LineHeight = .04f;

    public SceneObject tee = null!, lineOfScrimmage = null!, firstDownLine = null!;
    public SceneObject refereesSidelineEast = null!, refereesSidelineWest = null!;
    public SceneObject chainGangMarkerLOS_East = null!, chainGangMarkerFirstDown_East = null!, chainGangDown_East = null!;
    public SceneObject chainGangMarkerLOS_West = null!, chainGangMarkerFirstDown_West = null!, chainGangDown_West = null!;
    public Material downMarkerMaterial = null!;
    public Picture[] downMarkerTextures = null!;

    /// <summary>A new series of downs begins where the ball is.</summary>
    public void SetFirstDown()
    {
        var match = MatchManager.instance;
        match.down = 1;
        match.firstDown = match.ballOn + 10 * ONE_YARD_LENGTH;
        firstDownLine.SetActive(match.firstDown < GOAL_LINE);
        firstDownLine.Transform.Position = new(0, LineHeight, match.firstDown);
    }

    public void SetLineOfScrimmage() => lineOfScrimmage.Transform.Position = new(0, LineHeight, MatchManager.instance.ballOn);

    /// <summary>Another down than the first four leaves the marker as it is.</summary>
    public void SetDownMarkerTexture(int down)
    {
        if (down is >= 1 and <= 4)
            downMarkerMaterial.MainTexture = downMarkerTextures[down - 1];
    }

    /// <summary>Where the chain stands before it was ever moved.</summary>
    public void SetUpChainGangs()
    {
        var (ballOn, firstDown) = (MatchManager.instance.ballOn, MatchManager.instance.firstDown);
        Put(chainGangMarkerLOS_East, chainGangMarkerLOS_West, 1, ballOn, 0);
        Put(chainGangMarkerFirstDown_East, chainGangMarkerFirstDown_West, 1, firstDown, 0);
        Put(chainGangDown_East, chainGangDown_West, .75f, ballOn, 0);
    }

    /// <summary>The rear stake stands where the series began, ten yards before the one that has to be reached.</summary>
    public void SetChainGangs()
    {
        const float Series = 10 * ONE_YARD_LENGTH, Step = .25f;
        var (ballOn, firstDown) = (MatchManager.instance.ballOn, MatchManager.instance.firstDown);
        Put(chainGangMarkerLOS_East, chainGangMarkerLOS_West, 1.5f, firstDown - Series, Step);
        Put(chainGangMarkerFirstDown_East, chainGangMarkerFirstDown_West, 1.5f, firstDown, Step);
        Put(chainGangDown_East, chainGangDown_West, 1, ballOn, Step);
    }

    public void SetReferees() => Put(refereesSidelineEast, refereesSidelineWest, .5f, MatchManager.instance.ballOn, 0);

    /// <summary>Both sides of the field mirror each other round the ball.</summary>
    /// <param name="outside">Beyond the sideline.</param>
    static void Put(SceneObject east, SceneObject west, float outside, float z, float step)
    {
        east.Transform.Position = new(RIGHT_OUT_OF_BOUNDS + outside, 0, z - step);
        west.Transform.Position = new(LEFT_OUT_OF_BOUNDS - outside, 0, z + step);
    }
}
