using System;

namespace ZentrikFootball;

/// <summary>
/// The latest plays of a match that beat the defense, with the man who had the ball and the route that he ran. Whoever has been beaten by
/// a play expects it. Without that, one good play on every down would win.
/// </summary>
public sealed class PlayMemory
{
    const int Length = 24;

    /// <summary>So many gains through one route, from different plays, may be chance. A favorite among varied calls still works.</summary>
    const int Coincidence = 4;

    readonly Queue<(PlayDataOff Play, PlayerAI Carrier, short[] Route)> gains = [];

    public void Remember(PlayDataOff play, PlayerAI carrier)
    {
        if (gains.Count == Length)
            gains.Dequeue();
        gains.Enqueue((play, carrier, carrier.Route.Drawn));
    }

    /// <summary>
    /// How often a play has gained ground through his place in the formation, whoever played there. The route of a pass is also known from
    /// other plays, or one good route would win from a dozen of them.
    /// </summary>
    public int CountGains(PlayDataOff play, PlayerAI carrier)
    {
        var (samePlay, sameRoute) = (0, 0);
        // Defenders ask all the time, and a query would allocate.
        foreach (var gain in gains)
        {
            if (gain.Play == play && gain.Carrier == carrier)
                samePlay++;
            if (gain.Play.playType == PlayType.Pass && gain.Carrier.onUserTeam == carrier.onUserTeam
                && gain.Route.AsSpan().SequenceEqual(carrier.Route.Drawn))
                sameRoute++;
        }
        return play.playType == PlayType.Pass ? Math.Max(samePlay, sameRoute - Coincidence) : samePlay;
    }
}
