using ControllerSupport;

namespace ZentrikFootball.Playtest;

/// <summary>
/// Notices during a play what no player would put up with: his man stands although he pushes the stick, he has no man at all while he
/// defends, or nobody chases the carrier.
/// </summary>
sealed class PlayerWatch
{
    /// <summary>Seconds of game time; at the usual speed a real second has .65 of them.</summary>
    const float LongestStand = .65f, LongestAlone = .4f, LongestFreeRun = .65f;

    /// <summary>So long may a blocker hold him on a kick return, and the line of scrimmage twice as long.</summary>
    const float LongestBlock = 1.9f;

    /// <summary>Field units a second at which a man counts as moving.</summary>
    const float Pace = .3f;

    /// <summary>Clips in which nobody can run yet.</summary>
    static readonly AnimatorState[] busyStates =
        [PlayerState.Tackle, PlayerState.LowCatch, PlayerState.MidCatch, PlayerState.HighCatch, PlayerState.DivingCatch];

    sealed class Hands(MatchSide side)
    {
        Vector3 position;
        float standing, alone;
        bool wasInBlock;

        public string? Watch(float seconds)
        {
            var man = side.Control.Current;
            var hasMoved = man is null || Vector3.Distance(man.trans.Position, position) > Pace * seconds;
            position = man?.trans.Position ?? default;
            var isInBlock = man is { isEngagedInBlock: true };
            standing = hasMoved || isInBlock != wasInBlock || !CanMove(man!) || !IsPushed || IsOutOfBounds ? 0 : standing + seconds;
            wasInBlock = isInBlock;
            alone = man is null && IsChasing ? alone + seconds : 0;
            if (alone > LongestAlone)
                return $"Player {side.Control.User} steers nobody while his team defends";
            var isAtLine = Game.IsRunOrPass && Game.IsNotTurnover;
            return standing > (isInBlock ? isAtLine ? 2 * LongestBlock : LongestBlock : LongestStand)
                ? $"Slot {man!.indexInFormation}, in {man.anim.State().Name}, doesn't move for player {side.Control.User}"
                : null;
        }

        /// <summary>He can't follow a kick much farther.</summary>
        bool IsOutOfBounds =>
            MathF.Abs(position.X) > Field.HalfWidth || MathF.Abs(position.Z - Field.Midfield) > Field.MidfieldToEndLine;

        bool IsChasing => PlayersManager.instance.Carrier is { } carrier && carrier.onUserTeam != side.IsUser;

        bool IsPushed => side.IsUser
            ? MobileControllerManager.instance.GetAnologInput() != default
            : UserManager.instance.LeftStick(Player.Two) != default;
    }

    readonly List<Hands> people = [];
    float free;
    bool hasComplained;

    public void Begin()
    {
        people.Clear();
        people.AddRange(((MatchSide[])[MatchSide.User, MatchSide.Comp]).Where(static side => side.IsHumanControlled)
            .Select(static side => new Hands(side)));
        free = 0;
        hasComplained = false;
    }

    /// <summary>After every frame of a live play.</summary>
    /// <returns>The first complaint of a play; otherwise null.</returns>
    public string? Update()
    {
        // The match stands still while the camera turns round, and before a kick nobody may move.
        var seconds = World.Current.Clock.Delta;
        if (hasComplained || seconds == 0 || Game.IsSpecialTeamsPlay && !Game.BallIsThrown)
            return null;
        free = IsChased() ? 0 : free + seconds;
        var complaint = free > LongestFreeRun ? "Nobody chases the carrier" : null;
        foreach (var hands in people)
            complaint ??= hands.Watch(seconds);
        hasComplained = complaint is not null;
        return complaint;
    }

    static bool CanMove(PlayerAI man) =>
        !busyStates.Contains(man.anim.State()) && !man.isTackled && !man.isTackling && !man.isGettingUp;

    static bool IsChased()
    {
        if (PlayersManager.instance.Carrier is not { isTackled: false } carrier || Game.QBHasBallInPocket)
            return true;
        var opponents = carrier.onUserTeam ? MatchSide.Comp : MatchSide.User;
        foreach (var man in opponents.Eleven)
            if (man.isEngagedInBlock || !CanMove(man)
                || Vector3.Dot(man.rigidbd.Velocity, Vector3.Normalize(carrier.trans.Position - man.trans.Position)) > Pace)
                return true;
        return false;
    }
}
