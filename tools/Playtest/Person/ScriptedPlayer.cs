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

    readonly FieldPlayer field = new(side, isPatient);

    protected World World => world;
    protected MatchSide Side => side;

    private protected abstract InputDriver Input { get; }

    /// <summary>Twice a second he thinks about what a menu wants.</summary>
    protected bool IsReadingMenus => world.Clock.Frame % MenuFrames == 0;

    /// <summary>Before every frame.</summary>
    public void Act()
    {
        var match = MatchManager.instance;
        if (Game.IsPlayActive)
            field.Act(Input, match.playTimer);
        else if (match.IsKick() && side.IsOnOffense)
            Kick(match.kickScript);
        else
            WorkMenus();
        Input.Flush();
    }

    /// <summary>Between two plays, in every frame: answers windows, calls a play and snaps the ball.</summary>
    protected abstract void WorkMenus();

    /// <summary>Turns the arrow towards the middle of the goal, then waits for the bar.</summary>
    void Kick(KickControlScript meter)
    {
        const float SpreadOfAim = 10, CloseEnough = .5f;
        var miss = Game.IsFG ? meter.kickArrow.Transform.Position.X + meter.GetKickDirection() * SpreadOfAim : 0;
        if (MathF.Abs(miss) > CloseEnough)
            Input.Steer(new(-miss, 0));
        else if (meter.powerBar.FillAmount >= KickAt && world.Clock.Frame % 2 == 0)
            Input.Hold(Binding.Snap);
    }
}
