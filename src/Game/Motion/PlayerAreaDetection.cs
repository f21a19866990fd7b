using System;

namespace ZentrikFootball;

/// <summary>Activates a player's ragdoll only while another player is near.</summary>
public sealed class PlayerAreaDetection : Component
{
    PlayerRig rig = null!;
    int numOfCollisions;

    /// <summary>Asked before the ragdoll is switched off.</summary>
    public Func<bool>? CanDeactivate { get; set; }

    protected override void OnCreated()
    {
        rig = Get<PlayerRig>()!;
        rig.Body.NeighbourEntered += _ =>
        {
            numOfCollisions++;
            rig.Ragdoll.Mode = RagdollMode.Active;
        };
        rig.Body.NeighbourExited += _ =>
        {
            if (--numOfCollisions == 0 && !rig.Fall.IsFallen && CanDeactivate?.Invoke() != false)
            {
                rig.Ragdoll.Mode = RagdollMode.Disabled;
                rig.Ragdoll.MappingWeight = 0;
            }
        };
    }

    protected override void OnEnabled() => numOfCollisions = 0;
}
