namespace ZentrikFootball.Playtest;

/// <summary>
/// Plays one side of a match through the input devices alone. He sees what the screen shows, knows nobody's assignment or ratings, and
/// takes a fresh look five times a second.
/// </summary>
public abstract class ScriptedPlayer(World world, MatchSide side, bool isPatient)
{
    const int MenuFrames = 30;

    /// <summary>A person stops the bar a little short of its top.</summary>
    const float KickAt = .9f;

    /// <summary>For so many frames he may turn the arrow before a kickoff.</summary>
    const int LongestPush = 60;

    readonly FieldPlayer livePlay = new(side, isPatient);
    readonly Rng random = new(world.Options.Seed);
    Vector2 push, lastFoot;
    int pushFrames;
    float lastMiss;
    bool isKicking, isAimed;


    protected World World => world;
    protected MatchSide Side => side;

    /// <summary>What the game made of his presses, where it wasn't what he meant.</summary>
    public IReadOnlyList<string> Complaints => livePlay.Complaints;

    private protected abstract InputDriver Input { get; }

    /// <summary>Twice a second he thinks about what a menu wants.</summary>
    protected bool IsReadingMenus => world.Clock.Frame % MenuFrames == 0;

    /// <summary>Before every frame.</summary>
    public void Act()
    {
        var match = MatchManager.instance;
        var wasKicking = isKicking;
        isKicking = Game.IsPlayInactive && match.IsKick() && side.IsOnOffense;
        if (isKicking && !wasKicking)
            PlanKick();
        if (Game.IsPlayActive)
            livePlay.Act(Input, match.playTimer);
        else if (isKicking)
            Kick(match.kickScript);
        else
            WorkMenus();
        Input.Flush();
    }

    /// <summary>Between two plays, in every frame: answers windows, calls a play and snaps the ball.</summary>
    protected abstract void WorkMenus();

    /// <summary>A kickoff goes anywhere.</summary>
    void PlanKick()
    {
        push = new(random.Between(-1, 1), random.Between(-1, 1));
        pushFrames = Game.IsKickoff && push != default ? random.Between(0, LongestPush) : 0;
        lastMiss = 0;
        isAimed = !Game.IsFG;
    }

    /// <summary>Turns the arrow, then waits for the bar.</summary>
    void Kick(KickControlScript meter)
    {
        if (!isAimed)
            AimAtGoal(meter.kickArrow.Transform);
        else if (--pushFrames >= 0)
            Input.Steer(push);
        else if (meter.powerBar.FillAmount >= KickAt && world.Clock.Frame % 2 == 0)
            Input.Hold(Binding.Snap);
    }

    void AimAtGoal(Transform arrow)
    {
        const float CloseEnough = .01f;
        var foot = ToScreen(arrow.Position);
        var isCameraStill = Vector2.Distance(foot, lastFoot) < .3f;
        lastFoot = foot;
        if (!isCameraStill)
            return;
        var miss = MeasureMiss(arrow);
        // The arrow turns in steps, and the goal can lie between two of them.
        isAimed = MathF.Abs(miss) < CloseEnough || miss * lastMiss < 0;
        lastMiss = miss;
        if (!isAimed)
            Input.Steer(new(miss, 0));
    }

    /// <returns>The angle on the screen from the arrow to the middle of the goal, positive when the goal lies to the right.</returns>
    static float MeasureMiss(Transform arrow)
    {
        var goal = new Vector3(0, FieldObjectsManager.FG_CROSSBAR_HEIGHT, FieldObjectsManager.BACK_OF_ENDZONE_NORTH);
        var foot = ToScreen(arrow.Position);
        return FindBearing(ToScreen(goal) - foot) - FindBearing(ToScreen(arrow.ToWorld(Vector3.UnitY)) - foot);
    }

    static Vector2 ToScreen(Vector3 point) => MatchManager.instance.mainCamera.ToScreen(point).AsVector2();

    static float FindBearing(Vector2 direction) => MathF.Atan2(direction.X, direction.Y);
}
