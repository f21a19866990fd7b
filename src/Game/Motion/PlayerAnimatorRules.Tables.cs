namespace ZentrikFootball;

/// <summary>Clip names by parameter value.</summary>
public sealed partial class PlayerAnimatorRules
{
    static readonly AnimatorState[] falls = [PlayerState.TackledFromLeft, PlayerState.TackledFromRight, PlayerState.TackledFromBehind,
        PlayerState.TackledFromFront, PlayerState.TackledLow];

    static readonly AnimatorState[] deliveries = [PlayerState.Throw, PlayerState.Toss, PlayerState.Handoff, PlayerState.Fake,
        PlayerState.Kneel, PlayerState.Spike, PlayerState.Kick, PlayerState.Hold];

    static readonly string[] leftPivots = ["pivot-left-45", "pivot-left-90", "pivot-left-135", "pivot-left-180"];
    static readonly string[] rightPivots = ["pivot-right-45", "pivot-right-90", "pivot-right-135", "pivot-right-180"];

    static readonly AnimatorState[] turns =
    [
        PlayerState.StartLeft, PlayerState.StartRight, PlayerState.StartBack, .. PlayerState.PivotsLeft, .. PlayerState.PivotsRight,
    ];

    /// <summary>The clip for each <see cref="StanceAnimation"/> from 0.</summary>
    static readonly string[] stances =
        ["lineman", "under-center", "receiver", "linebacker", "kicker", "defensive-back", "holder", "shotgun", "running-back"];

    static readonly Dictionary<TackleType, (AnimatorState State, string Clip)> tackled = new()
    {
        [TackleType.TackledLowLeft] = (PlayerState.TackledLow, "tackled-low-left"),
        [TackleType.TackledLowRight] = (PlayerState.TackledLow, "tackled-low-right"),
        [TackleType.TackledFromLeft] = (PlayerState.TackledFromLeft, "tackled-left"),
        [TackleType.TackledFromRight] = (PlayerState.TackledFromRight, "tackled-right"),
        [TackleType.TackledFromBehind] = (PlayerState.TackledFromBehind, "tackled-behind"),
        [TackleType.TackledFromFront1] = (PlayerState.TackledFromFront, "tackled-front"),
        [TackleType.TackledFromFront2] = (PlayerState.TackledFromFront, "tackled-front-lift"),
        [TackleType.TackledFromFrontLeft] = (PlayerState.TackledFromFront, "tackled-front-left"),
        [TackleType.TackledFromFrontRight] = (PlayerState.TackledFromFront, "tackled-front-right"),
    };

    /// <summary>"TackleType" of the tackler, from -1 down.</summary>
    static readonly string[] tackles = ["", "tackle-left", "tackle-right", "tackle-front", "tackle-dive", "tackle-front"];

    /// <summary>"RunnerAction" from 1.</summary>
    static readonly string[] runnerMoves =
        ["", "cut-left", "cut-right", "spin", "dive", "swim-left", "rip-left", "rip-right", "swim-right", "jump", "turn-out"];

    /// <summary>Those of <see cref="runnerMoves"/> that take a defender out of a block.</summary>
    static readonly string[] blockSheds = ["swim-left", "rip-left", "rip-right", "swim-right", "turn-out"];

    /// <summary>What is seen of them when the blocker holds on.</summary>
    static readonly Dictionary<RunnerAction, string> heldSheds = new()
    {
        [RunnerAction.SwimLeft] = "swim-held",
        [RunnerAction.RipLeft] = "rip-held",
        [RunnerAction.RipRight] = "rip-held-right",
        [RunnerAction.SwimRight] = "swim-held-right",
    };

    /// <summary>"Shift" from 1.</summary>
    static readonly string[] shifts =
        ["", "lineman-step", "lineman-step-right", "linebacker-step", "linebacker-step-right", "drop-off", "press-up"];

    static readonly Dictionary<HandoffType, string> tosses = new()
    {
        [HandoffType.UnderCenterTossRight] = "toss-right",
        [HandoffType.UnderCenterTossLeft] = "toss-left",
        [HandoffType.GunTossRight] = "toss-gun-right",
        [HandoffType.GunTossLeft] = "toss-gun-left",
    };

    static readonly Dictionary<HandoffType, (string Give, string Fake)> handoffs = new()
    {
        [HandoffType.FullHandoffRight] = ("handoff-right", "fake-right"),
        [HandoffType.FullHandoffLeft] = ("handoff-left", "fake-left"),
        [HandoffType.OneHandedRightHand] = ("handoff-one-right", "fake-one-right"),
        [HandoffType.OneHandedLeftHand] = ("handoff-one-left", "fake-one-left"),
    };
}
