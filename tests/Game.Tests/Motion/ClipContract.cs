namespace ZentrikFootball.Tests;

/// <summary>What the game relies on in its clips: event times, root motion, and hands and feet that meet the ball.</summary>
static class ClipContract
{
    /// <summary>Players stand 0.55 field units for each metre of the model.</summary>
    const float Unit = .55f;

    static readonly (string Clip, string Event, float From, float To)[] events =
    [
        ("throw", "ExecuteThrow", .25f, .30f),
        ("handoff-right", "ExecuteHandoff", .14f, .16f), ("handoff-one-right", "ExecuteHandoff", .24f, .26f),
        ("toss-right", "ExecuteHandoff", .23f, .33f), ("toss-gun-right", "ExecuteHandoff", .30f, .40f),
        ("fake-right", "BeginPlayActionSequence", .15f, .25f), ("fake-one-right", "BeginPlayActionSequence", .15f, .25f),
        ("kneel", "FinishQBKneel", .6f, .8f), ("spike", "SpikeBall", .4f, .5f),
        ("kickoff", "ExecuteKick", 1.2f, 1.4f), ("field-goal", "ExecuteKick", .9f, 1.1f), ("punt", "ExecuteKick", .9f, 1.1f),
        ("tackle-left", "AllowRotation", .6f, .6f), ("tackle-front", "AllowRotation", .6f, .6f),
        ("tackle-dive", "AllowRotation", 1.5f, 1.5f),
        ("catch", "AllowRotation", .7f, .7f), ("catch-high", "AllowRotation", 1, 1), ("catch-running", "AllowRotation", .6f, .6f),
        ("catch-pitch-left", "AllowRotation", .6f, .6f),
        ("tackled-left", "UseRagdollFall", .15f, .35f), ("tackled-low-left", "UseRagdollFall", .15f, .35f),
        ("tackled-behind", "UseRagdollFall", .15f, .35f), ("tackled-front", "UseRagdollFall", .15f, .35f),
        ("tackled-front-lift", "UseRagdollFall", .15f, .35f), ("tackled-front-left", "UseRagdollFall", .15f, .35f),
        ("slow-down", "PerformAfterPlayActions", 1, 1),
    ];

    /// <summary>Forward root motion up to a time, in field units.</summary>
    static readonly (string Clip, float Time, float From, float To)[] rootMotions =
    [
        ("drop-three", .9f, -.55f, -.45f), ("drop-five", 1.3f, -2.3f, -2.1f), ("gun-set", .5f, -.55f, -.45f),
        ("dive", 1.6f, 2.0f, 2.5f), ("kickoff", 1.3f, 5.2f, 5.8f), ("punt", 1.0f, 1.0f, 1.5f),
        ("tackle-left", .25f, .75f, 1.0f), ("tackle-front", .25f, .75f, 1.0f), ("tackle-dive", .25f, .75f, 1.0f),
        ("drop-off", 1.65f, -2.5f, -2.3f), ("press-up", .4f, .9f, 1.1f), ("pass-set", .5f, 0, 0), ("block", .7f, 0, 0),
    ];

    /// <summary>A part of the body that must be near a spot: metres to the right, up and ahead of the player object.</summary>
    static readonly (string Clip, float Time, Bone Bone, Vector3 Spot, float Reach)[] touches =
    [
        ("kickoff", 1.3f, Bone.RightToes, new(.86f, .12f, .31f), .18f),
        ("field-goal", 1.0f, Bone.RightToes, new(0, .12f, 5.09f - 4.66f), .18f),
        ("catch", .30f, Bone.RightFingers, new(.08f, 1.5f, .6f), .15f),
        ("catch-high", .55f, Bone.RightFingers, new(.08f, 2.5f, .3f), .2f),
        ("handoff-right", .15f, Bone.RightFingers, new(.65f, 1.0f, 0), .25f),
        ("block", 0, Bone.LeftFingers, new(-.12f, 1.15f, .62f), .15f),
    ];

    public static void Check(MotionLibrary library, List<Finding> findings)
    {
        foreach (var (name, eventName, from, to) in events)
            if (!library[name].Events.ToArray().Any(item => item.Name == eventName && item.Time >= from - .001f && item.Time <= to + .001f))
                findings.Add(new(name, from, $"no {eventName} between {from:0.00} and {to:0.00}"));
        foreach (var (name, time, from, to) in rootMotions)
        {
            var distance = library[name].Root(time).Ahead * Unit;
            if (distance < from - .001f || distance > to + .001f)
                findings.Add(new(name, time, $"the root went {distance:0.00} units ahead, not {from:0.00} to {to:0.00}"));
        }
        // Rules read the height of a jumping player from the clip.
        if (library["jump"].Curve(0, .42f).Value < 1.85f || library["jump"].Curve(0, .9f).Value != 1.2f)
            findings.Add(new("jump", .42f, "the collider does not follow the jump"));
        foreach (var (name, time, bone, spot, reach) in touches)
        {
            var distance = Vector3.Distance(new ModelPose(library[name].At(time)).At(bone), spot with { X = -spot.X });
            if (distance > reach)
                findings.Add(new(name, time, $"{bone} is {distance * 100:0} cm off its mark"));
        }
    }
}
