namespace ZentrikFootball;

/// <summary>Activates a player's ragdoll only while another player is near.</summary>
public sealed class PlayerAreaDetection : Component
{
    PlayerRig rig = null!;
    int numOfCollisions;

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
            if (--numOfCollisions == 0 && !rig.Ragdoll.IsSimulated)
            {
                rig.Ragdoll.Mode = RagdollMode.Disabled;
                rig.Ragdoll.MappingWeight = 0;
            }
        };
    }

    protected override void OnEnabled() => numOfCollisions = 0;
}
