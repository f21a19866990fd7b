using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Operates the play-calling screens together: player one's, and player two's in a two-player match.</summary>
public static class PlayCallingScreens
{
    static readonly MatchSide[] onePlayer = [MatchSide.User], twoPlayers = [MatchSide.User, MatchSide.Comp];

    public static MatchSide[] Sides => Game.IsPlayerVsPlayer ? twoPlayers : onePlayer;

    public static void Show()
    {
        foreach (var side in Sides)
            side.PlayCalling.ShowPlaybook();
    }

    public static void Hide()
    {
        foreach (var side in Sides)
            side.PlayCalling.HidePlaybook();
    }

    public static void ShowClubs()
    {
        foreach (var side in Sides)
        {
            side.PlayCalling.teamLogo.Sprite = side.SmallLogo;
            side.PlayCalling.teamBackground.Color = side.Color;
        }
    }

    /// <summary>Turns the screens to their new formations when the ball has changed hands.</summary>
    public static void FollowPossession()
    {
        foreach (var side in Sides)
        {
            if (side.IsOnOffense)
                side.PlayCalling.SetToOffense();
            else
                side.PlayCalling.SetToDefense();
        }
    }

    public static void ForceKickoff()
    {
        Gridiron.markers.HideLines();
        foreach (var side in Sides)
        {
            if (side.IsOnOffense)
                side.PlayCalling.ForceKickoffPlays();
            else
                side.PlayCalling.ForceKickReturnPlays();
        }
    }
}
