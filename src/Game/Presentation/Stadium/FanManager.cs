namespace ZentrikFootball;

/// <summary>A figure of the 3D crowd. It leaves its seat empty by the chance of its tier, or else freezes in a pose.</summary>
public sealed class FanManager : Component
{
    /// <summary>The share of figures that freeze; the others keep moving.</summary>
    public float staticToDynamicRatio = 1;

    public StadiumSet stadium = null!;
    public MeshRenderer rend = null!;
    public LoopedPose bakedAnimator = null!;

    Rng Random => SceneObject.World.EffectsRandom;

    public void BecomeStatic()
    {
        PlayRandomAnimation();
        bakedAnimator.Speed = 0;
    }

    public void PlayRandomAnimation() => bakedAnimator.SetClip(Random.Pick(SpectatorManager.Clips), Random.Float(0, 1));

    protected override void OnFirstFrame()
    {
        Transform.LocalScale *= stadium.fanScaleSize;
        if (PersistentData.Exists() && PersistentData.fanTextures is { Length: > 0 } textures)
            rend.Material.MainTexture = Random.Pick(textures);

        // A figure high in the stands faces the test of every tier below it too.
        if (IsRemoved(stadium.levelThreeFloor, stadium.levelThreeDisableRatio)
            || IsRemoved(stadium.levelTwoFloor, stadium.levelTwoDisableRatio)
            || IsRemoved(stadium.levelOneFloor, stadium.levelOneDisableRatio))
            SceneObject.SetActive(false);
        else if (Random.Float(0, 1) < staticToDynamicRatio)
            BecomeStatic();
        else
            PlayRandomAnimation();
    }

    bool IsRemoved(float floor, float ratio) => Transform.Position.Y >= floor && Random.Float(0, 1) < ratio;
}
