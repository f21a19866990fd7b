namespace ZentrikFootball;

/// <summary>Clip names by parameter value.</summary>
public sealed partial class PlayerAnimatorRules
{
    static readonly AnimatorState[] falls = [PlayerState.TackledFromLeft, PlayerState.TackledFromRight, PlayerState.TackledFromBehind,
        PlayerState.TackledFromFront, PlayerState.TackledLow];

    static readonly string[] leftPivots = ["pivot-left-45", "pivot-left-90", "pivot-left-135", "pivot-left-180"];
    static readonly string[] rightPivots = ["pivot-right-45", "pivot-right-90", "pivot-right-135", "pivot-right-180"];

    static readonly AnimatorState[] turns =
    [
        PlayerState.StartLeft, PlayerState.StartRight, PlayerState.StartBack, .. PlayerState.PivotsLeft, .. PlayerState.PivotsRight,
    ];

    /// <summary>The clip for each <see cref="StanceAnimation"/> from 0.</summary>
    static readonly string[] stances =
        ["lineman", "under-center", "receiver", "linebacker", "kicker", "defensive-back", "holder", "shotgun", "running-back"];

    /// <summary>"TackleType" of the tackled player.</summary>
    static readonly Dictionary<int, (AnimatorState State, string Clip)> tackled = new()
    {
        [1] = (PlayerState.TackledLow, "tackled-low-left"), [3] = (PlayerState.TackledLow, "tackled-low-right"),
        [5] = (PlayerState.TackledFromLeft, "tackled-left"), [6] = (PlayerState.TackledFromRight, "tackled-right"),
        [7] = (PlayerState.TackledFromBehind, "tackled-behind"),
        [9] = (PlayerState.TackledFromFront, "tackled-front"), [10] = (PlayerState.TackledFromFront, "tackled-front-lift"),
        [11] = (PlayerState.TackledFromFront, "tackled-front-left"), [12] = (PlayerState.TackledFromFront, "tackled-front-right"),
    };

    /// <summary>"TackleType" of the tackler, from -1 down.</summary>
    static readonly string[] tackles = ["", "tackle-left", "tackle-right", "tackle-front", "tackle-dive", "tackle-front"];

    /// <summary>"RunnerAction" from 1.</summary>
    static readonly string[] runnerMoves =
        ["", "cut-left", "cut-right", "spin", "dive", "swim-left", "rip-left", "rip-right", "swim-right", "jump", "turn-out"];

    /// <summary>"Shift" from 1.</summary>
    static readonly string[] shifts =
        ["", "lineman-step", "lineman-step-right", "linebacker-step", "linebacker-step-right", "drop-off", "press-up"];

    /// <summary>"DropbackType" from 1.</summary>
    static readonly string[] dropBacks = ["", "drop-three", "drop-five", "gun-set"];

    /// <summary>"HandoffDirection" of tosses.</summary>
    static readonly Dictionary<int, string> tosses = new()
    {
        [1] = "toss-right", [-1] = "toss-left", [-3] = "toss-gun-right", [3] = "toss-gun-left",
    };

    /// <summary>"HandoffDirection" when he gives the ball from hand to hand, or pretends to.</summary>
    static readonly Dictionary<int, (string Give, string Fake)> handoffs = new()
    {
        [2] = ("handoff-right", "fake-right"), [-2] = ("handoff-left", "fake-left"),
        [4] = ("handoff-one-right", "fake-one-right"), [-4] = ("handoff-one-left", "fake-one-left"),
    };
}
