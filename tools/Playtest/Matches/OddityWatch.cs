namespace ZentrikFootball.Playtest;

/// <summary>Measures during a play what only looks odd when it lasts: a ball that stays in the air, and men who stand and watch.</summary>
sealed class OddityWatch
{
    /// <summary>Field units from the ball within which a man should do something, and that he moves at least in a frame when he does.</summary>
    const float Reach = 1.5f, Step = .003f;

    readonly PlayersManager players = PlayersManager.instance;
    readonly Vector3[] positions = new Vector3[2 * Slot.Count];
    readonly int[] standing = new int[2 * Slot.Count];

    public int FlightFrames { get; private set; }
    public int LongestStand { get; private set; }

    public void Begin()
    {
        FlightFrames = LongestStand = 0;
        Array.Clear(standing);
    }

    /// <summary>After every frame of a live play.</summary>
    public void Update()
    {
        if (Game.IsPassInAir)
            FlightFrames++;
        for (var i = 0; i < Slot.Count; i++)
        {
            Update(i, players.curUserScriptRef[i]);
            Update(i + Slot.Count, players.curCompScriptRef[i]);
        }
    }

    void Update(int index, PlayerAI player)
    {
        var position = player.trans.Position;
        var hasMoved = Vector3.Distance(position, positions[index]) > Step;
        positions[index] = position;
        standing[index] = hasMoved || !ShouldAct(player) ? 0 : standing[index] + 1;
        LongestStand = Math.Max(LongestStand, standing[index]);
    }

    bool ShouldAct(PlayerAI player)
    {
        var ball = BallScript.self.trans.Position with { Y = 0 };
        if (player.isEngagedInBlock || player.anim.State() == PlayerState.Tackle || player.isTackled || player.isGettingUp
            || Vector3.Distance(player.trans.Position, ball) > Reach)
            return false;
        return players.Carrier is { } carrier ? players.convergeOnBall && carrier.onUserTeam != player.onUserTeam : Game.BS_IsKickHitGround;
    }
}
