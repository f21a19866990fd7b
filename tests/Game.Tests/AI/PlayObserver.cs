namespace ZentrikFootball.Tests;

/// <summary>Notes what a spectator would frown at in a live play: a body that jumps or is inside another, a ball out of view.</summary>
sealed class PlayObserver
{
    /// <summary>Field units that a head may be off the place where its velocity would have taken it. A hit may do more.</summary>
    const float MaxJerk = .15f;

    /// <summary>Field units between two players below which they share a body.</summary>
    const float LeastDistance = .12f;

    readonly Dictionary<PlayerAI, (Vector3 Before, Vector3 Last)> heads = [];

    public List<string> Findings { get; } = [];

    /// <summary>Call once a frame.</summary>
    public void CheckFrame()
    {
        var match = MatchManager.instance;
        if (World.Current.Clock.TimeScale == 0)
        {
            heads.Clear();
            return;
        }
        var seen = match.mainCamera.ToScreen(match.ballScript.trans.Position);
        if (seen.Z < 0 || Vector2.Clamp(seen.AsVector2(), Vector2.Zero, match.mainCamera.Size) != seen.AsVector2())
            Findings.Add($"frame {match.playTimer}: the ball is out of the picture");
        foreach (var player in PlayersManager.instance.Everyone)
        {
            var now = player.rig.Head.Position;
            var (before, last) = heads.GetValueOrDefault(player);
            var jerk = (now - 2 * last + before).Length();
            var state = player.anim.State();
            if (before != default && jerk > MaxJerk && state != PlayerState.Tackle && !player.isTackled)
                Findings.Add($"frame {match.playTimer}: slot {player.indexInFormation} jumps by {jerk:0.00} in {state.Name}");
            heads[player] = (last, now);
            if (IsInsideAnother(player))
                Findings.Add($"frame {match.playTimer}: slot {player.indexInFormation} is inside another player");
        }
    }

    static bool IsInsideAnother(PlayerAI player) => !player.isTackled && !player.isTackling && PlayersManager.instance.Everyone.Any(other =>
        other != player && !other.isTackled && !other.isTackling
        && Vector3.Distance(other.trans.Position, player.trans.Position) < LeastDistance);
}
