namespace ZentrikFootball;

/// <summary>Receiver of a player's animation events. Throws, kicks and handoffs depend on them: nothing else releases the ball.</summary>
public interface IPlayerClipEvents
{
    void ExecuteThrow();

    void ExecuteKick();

    /// <param name="toss">Thrown to him, not put into his arms.</param>
    void ExecuteHandoff(bool toss);

    /// <summary>The ball was only shown to the back; now the pass begins.</summary>
    void BeginPlayActionSequence();

    void FinishQBKneel();

    void SpikeBall();

    /// <summary>From here on a tackled player falls by himself.</summary>
    void UseRagdollFall();

    void PerformAfterPlayActions();

    /// <summary>Ends every tackle and every catch: until then he can't turn.</summary>
    void AllowRotation();

    /// <summary>He lands after a dive. What he slides from here on gains no ground.</summary>
    void SetOnGround();

    void PlaySound(int sound);
}
