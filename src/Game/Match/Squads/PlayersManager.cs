using System.Collections;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// Owns the 22 players, as two lists by formation slot. The user's team is always player one's, on offense or defense; the comp team
/// is played by the computer or by player two.
/// </summary>
public sealed partial class PlayersManager : SingletonBehaviour<PlayersManager>
{
    /// <summary>Radii within which opponents count as close to and near a receiver.</summary>
    public const float PLAYERS_CLOSE = 1, PLAYERS_NEARBY = 2.5f;

    public const int playersOnRoster = TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER;

    /// <summary>Degrees by which the blocking wedge turns infield when the carrier is at the sideline.</summary>
    const float WedgeTurn = 20, WedgeTurnX = 12.6f;

    public List<PlayerAI> curUserScriptRef = [], curCompScriptRef = [];
    public TeamAttributes userTeamAtt = null!, compTeamAtt = null!;

    /// <summary>Unset in a match without scenery.</summary>
    public SidelineManager? homeSideline, awaySideline;

    public PlayMemory Memory { get; } = new();

    /// <summary>The defender credited with the tackle of this play.</summary>
    public PlayerAI? tackler;

    public Transform blockZoneParent = null!, blockZone = null!, blockFormation = null!;
    public BlockZoneScript blockScript = null!;

    /// <summary>Both elevens, the two players of each slot side by side.</summary>
    public PlayerAI[] Everyone { get; private set; } = [];

    public void DeactivatePlayers()
    {
        foreach (var player in Everyone)
            player.mainGO.SetActive(false);
    }

    public void FinishPlayForAllPlayers()
    {
        foreach (var player in Everyone)
            player.FinishPlay();
    }

    /// <returns>The formation slot, on either team; -1 for any other object.</returns>
    public int GetPlayerIndex(SceneObject? go)
    {
        for (var slot = 0; slot < Slot.Count; slot++)
            if (curUserScriptRef[slot].mainGO == go || curCompScriptRef[slot].mainGO == go)
                return slot;
        return -1;
    }

    public PlayerAI? GetPlayerAI(Transform tran) => tran.Root.Get<PlayerAI>();

    public void EnableAllBlockers(List<PlayerAI> players) => SetBlockers(players, true);

    public void DisableAllBlockers(List<PlayerAI> players) => SetBlockers(players, false);

    public void ResetCatchTypes()
    {
        foreach (var player in Everyone)
        {
            player.anim.SetInteger(Parameter.CatchType, 0);
            player.SetDisableRotation(false);
        }
    }

    public void DisableAllReceiverPivoting()
    {
        for (var slot = Slot.FirstEligible; slot < Slot.Count; slot++)
            Game.Offense.Eleven[slot].DisablePivot();
    }

    public void ResetAllPlayersLookAtTarget()
    {
        foreach (var player in Everyone)
            player.SetLookAtTarget(null, 0);
    }

    /// <summary>Also what starts the quarterback's throwing clip.</summary>
    public void NotifyAllOfBallThrown()
    {
        foreach (var player in Everyone)
            player.anim.SetBool(Parameter.IsBallThrown, true);
    }

    public void SetVolume(float vol)
    {
        foreach (var player in Everyone)
            player.SetVolume(vol);
    }

    public void ResetAudible(Animator a) => StartRoutine(EndAudible(a));

    public void CheckForBlitzers()
    {
        if (Commentary.defenseBlitzed)
            Announcer.PlayBlitz();
    }

    /// <summary>Keeps the blockers' slots ahead of the carrier, turned towards the middle of the field.</summary>
    public void SetBlockZone()
    {
        if (Carrier is not { trans: var carrier })
        {
            blockZoneParent.Position = new(-1000, 0, 0);
            return;
        }
        var turn = carrier.Position.X / WedgeTurnX * WedgeTurn;
        blockZoneParent.Position = carrier.Position;
        blockZone.Rotation = carrier.Rotation;
        blockFormation.EulerAngles = new(0, Game.IsTurnover ? 180 + turn : -turn, 0);
    }

    protected override void OnCreated() =>
        Everyone = [.. curUserScriptRef.Zip(curCompScriptRef).SelectMany(static pair => (PlayerAI[])[pair.First, pair.Second])];

    protected override void OnFrame()
    {
        if (Game.IsRun && Carrier is { } carrier && carrier.trans.Position.Z > Match.ballOn && !Commentary.setRunType)
            Commentary.SetRunType();
    }

    static void SetBlockers(List<PlayerAI> players, bool blocks)
    {
        foreach (var player in players)
            player.SetBlocker(blocks);
    }

    static IEnumerator EndAudible(Animator animator)
    {
        yield return Wait.Seconds(.1f);
        animator.SetInteger(Parameter.Audible, 0);
    }
}
