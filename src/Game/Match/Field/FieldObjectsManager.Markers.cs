using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// What is put on and beside the field before every play.
public sealed partial class FieldObjectsManager
{
    public FieldMarkers markers = null!;

    public SceneObject tee => markers.Tee;
    public SceneObject lineOfScrimmage => markers.LineOfScrimmage;
    public SceneObject firstDownLine => markers.FirstDownLine;

    /// <summary>Another down than the first four leaves the marker as it is.</summary>
    public void SetDownMarkerTexture(int down) => markers.ShowDown(down);

    public void SetUpChainGangs() => markers.SetUpChain(MatchManager.instance.ballOn, MatchManager.instance.firstDown);

    public void SetChainGangs() => markers.MoveChain(MatchManager.instance.ballOn, MatchManager.instance.firstDown);

    public void SetReferees() => markers.MoveOfficials(MatchManager.instance.ballOn);

    public void SetBallOnTee()
    {
        ballOnTee = true;
        tee.Transform.Position = new(-.2f, 0, Match.ballOn - .145f);
        tee.SetActive(true);
        Ball.FreezeAfterPlay();
    }

    public void SetYardLine() => SetYardLine(Match.ballOn, Match.firstDown, Match.down);

    /// <summary>Writes spot, down and distance to the score bar.</summary>
    public void SetYardLine(float ballOn, float firstDown, int down)
    {
        var isAtGoalLine = MathF.Min(ballOn, GOAL_LINE - ballOn) < ONE_YARD_LENGTH;
        Gui.yardLine.Text = isAtGoalLine ? "IN" : $"{GetYardLineByFieldLocation(ballOn)}";
        Gui.ballOnArrow.LocalScale = new(1, ballOn < MIDFIELD ? 1 : -1, 1);
        if (Game.IsRunningPAT || Game.IsKickoff && Game.IsPlayNotOver || MatchSide.User.PlayCalling.IsKickSet)
        {
            Gui.downAndDistTxt.Text = Game.IsRunningPAT ? "PAT" : "KICKOFF";
            return;
        }
        Gui.downAndDistTxt.Text = $"{DownText.Ordinal(down)} & {(firstDown >= GOAL_LINE ? "GL" : DownText.Distance(ballOn, firstDown))}";
        SetDownMarkerTexture(down);
    }

    protected override void OnFirstFrame()
    {
        hashOffset = PersistentData.homeTeam.GetTeamHashLocation();
        Match.SetFirstDown();
        SetUpChainGangs();
        markers.HideLines();
    }
}
