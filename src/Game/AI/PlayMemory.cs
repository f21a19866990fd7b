namespace ZentrikFootball;

/// <summary>
/// The latest plays of a match that beat the defense, with the man who had the ball. Whoever has been beaten by a play expects it.
/// Without that, one good play on every down would win.
/// </summary>
public sealed class PlayMemory
{
    const int Length = 24;

    readonly Queue<(PlayDataOff Play, PlayerAI Carrier)> gains = [];

    public void Remember(PlayDataOff play, PlayerAI carrier)
    {
        if (gains.Count == Length)
            gains.Dequeue();
        gains.Enqueue((play, carrier));
    }

    /// <summary>How often a play has gained ground through his place in the formation, whoever played there.</summary>
    public int CountGains(PlayDataOff play, PlayerAI carrier) => gains.Count(gain => gain == (play, carrier));
}
