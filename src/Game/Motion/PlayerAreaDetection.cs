namespace ZentrikFootball;

/// <summary>Lets a man's body answer to others only as long as somebody is near.</summary>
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
                (rig.Ragdoll.Mode, rig.Ragdoll.MappingWeight) = (RagdollMode.Disabled, 0);
        };
    }

    protected override void OnEnabled() => numOfCollisions = 0;
}
