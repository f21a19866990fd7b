using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Which player of his team one user controls, and how his input moves that player.</summary>
public sealed partial class UserControl(Player user)
{
    public const int Nobody = -1;

    public Player User => user;

    /// <summary>The formation slot of the controlled player.</summary>
    public int Index { get; private set; } = Nobody;

    public PlayerAI? Current { get; private set; }

    /// <summary>The defender he had at the last snap, whom the next play gives him again.</summary>
    public int SavedDefender { get; private set; }

    /// <summary>He throws by the receivers' buttons, and not into the circle. A change of the option counts from the next snap.</summary>
    public bool IsButtonPassing { get; private set; }

    bool IsPlayerOne => user == Player.One;

    MatchSide Side => new(IsPlayerOne);

    /// <summary>A punt or kickoff that nobody has caught yet: the kickers chase it, too.</summary>
    static bool IsKickFree => Game.BS_IsKickHitGround || Game.BS_IsKick && Game.IsPuntOrKickoff;

    /// <summary>Whether the player follows the user rather than the AI. In coach mode the carrier is only marked.</summary>
    public bool IsSteering(PlayerAI player) => ReferenceEquals(player, Current) && Side.IsHumanControlled && !IsAwaitingPush;

    /// <param name="index">A formation slot, or <see cref="Nobody"/>.</param>
    public void Take(int index)
    {
        Release();
        Index = index;
        requestedMove = default;
        framesToReact = 0;
        Current = index < 0 ? null : Side.Eleven[index];
        if (Current is not { } player)
            return;
        player.Resume();
        player.anim.SetBool(Parameter.ControlledByUser, Side.IsHumanControlled);
        ShowMarker(player);
    }

    /// <summary>Switches to the free player nearest to the ball, unless the user's team has it.</summary>
    public void TakeClosestPlayer()
    {
        var mayChase = !Side.IsOnOffense || Game.IsTurnover || IsKickFree;
        if (!Side.IsHumanControlled || Game.IsPlayInactive || !mayChase)
            return;
        var slot = FindClosestPlayer();
        if (slot == Nobody)
            return;
        // Whoever has just lost the ball had nobody. The man he gets often stands beside the new carrier, whom the AI would let pass.
        var hadPlayer = Index != Nobody;
        if (slot != Index)
            Take(slot);
        // Not while the last press still counts, or hammering the button would defend better than steering does.
        if (hadPlayer && framesToReact == 0 && Current != Players.Carrier)
            AwaitPush();
    }

    /// <summary>The same without any condition, for on-screen controls.</summary>
    public void SetClosestPlayer() => Take(FindClosestPlayer());

    /// <summary>At the snap.</summary>
    public void PreparePassing()
    {
        const int DropTicks = 60;
        IsButtonPassing = IsPlayerOne ? Match.buttonPassing : Match.buttonPassingP2;
        AwaitDrop(DropTicks);
    }

    public void RememberDefender()
    {
        if (Index != Nobody)
            SavedDefender = Index;
    }

    public void ShowMarker(PlayerAI player)
    {
        if (IsPlayerOne)
            Hud.ShowActivePlayerNameAndStatus(player);
        else
            Hud.ShowActivePlayerNameAndStatusP2(player);
    }

    public void HideMarker()
    {
        if (IsPlayerOne)
            Hud.HideActivePlayerNameAndStatus();
        else
            Hud.HideActivePlayerNameAndStatusP2();
    }

    void Release()
    {
        HideMarker();
        if (Current is not { mainGO.IsActive: true } player)
            return;
        player.anim.SetBool(Parameter.ControlledByUser, false);
        player.ResetReach();
        if (player != Players.Carrier)
            player.SetIsSprinting(false);
        if (Game.IsPlayActive || Game.IsPlayOver)
            return;
        player.ReturnToAssignment();
        player.ResetSpeedFloat();
        player.anim.SetFloat(Parameter.Right, 0);
        player.anim.SetFloat(Parameter.Forward, 0);
        player.SetRotation(DEFENSE_TOWARDS_LOS_QUATERNION);
    }

    int FindClosestPlayer()
    {
        var ball = Players.Carrier?.trans.Position ?? (Game.BS_IsInAirPass ? Players.passDestination : Ball.trans.Position);
        var closest = Nobody;
        var shortest = float.MaxValue;
        foreach (var player in Side.Eleven)
        {
            var distance = Vector3.Distance(player.trans.Position, ball);
            if (player.isEngagedInBlock || !player.IsOnHisFeet || distance >= shortest)
                continue;
            closest = player.indexInFormation;
            shortest = distance;
        }
        return closest;
    }
}
