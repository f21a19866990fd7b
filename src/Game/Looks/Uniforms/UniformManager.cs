using System;

namespace ZentrikFootball;

/// <summary>Puts a uniform on a player model. The model's pieces have materials of their own, so no other model changes with it.</summary>
public sealed class UniformManager : Component
{
    const int VisorMaterialIndex = 0, HelmetMaterialIndex = 1;
    const float VisorAlpha = .6f;

    static readonly Color[] skinTones =
    [
        Color.White, Color.Of(214, 194, 177), Color.Of(169, 146, 115), Color.Of(155, 125, 90), Color.Of(71, 61, 42), Color.Of(55, 40, 24),
        Color.Of(38, 20, 6),
    ];

    public MeshRenderer helmetRenderer = null!, upperBodyRenderer = null!, lowerBodyRenderer = null!;
    public MeshRenderer armSleevesRenderer = null!, armBandsRenderer = null!, skinRenderer = null!;

    UniformSet? uniformSet;
    UniformConfig? uniformConfig;

    public void SetUniform(UniformSet u, UniformConfig config, int helmetIndex, int pantIndex)
    {
        uniformSet = u;
        uniformConfig = config;
        SetHelmetTexture(u.GetHelmetTexture(helmetIndex));
        SetHelmetType(config.HelmetIsChrome(), config.HelmetIsMatte());
        SetPantTexture(u.GetPantTexture(pantIndex));
    }

    /// <summary>Puts on the helmet and pants that are locked in.</summary>
    public void SetUniform(UniformSet set) => SetUniform(
        set, set.GetUniformConfig(set.GetLockedInUniform()),
        set.GetLockedInUniformPiece(UniformPiece.Helmets), set.GetLockedInUniformPiece(UniformPiece.Pants));

    /// <summary>
    /// Of the uniform that was put on last. The numbers are those of the uniform that the jersey belongs to, or they could have the color
    /// of its cloth.
    /// </summary>
    public void SetJersey(int jerseyIndex, string playerName, int jerseyNumber, UniformAssetType type)
    {
        if (uniformSet is null || uniformConfig is null)
        {
            Log.Error($"{this} gets a jersey before any uniform.");
            return;
        }
        var factory = SceneObject.World.System<UniformFactory>();
        var key = FormattableString.Invariant($"{playerName}{jerseyNumber}");
        var jersey = factory.GetSavedJersey(key, type);
        if (jersey is null)
        {
            var config = uniformSet.GetConfigOfJersey(jerseyIndex, uniformConfig);
            jersey = UniformWriter.Shared.CreateJersey(uniformSet, config, jerseyIndex, playerName, jerseyNumber);
            if (jersey is not null)
                factory.SaveToJerseyCache(key, jersey, type);
        }
        SetJerseyTexture(jersey);
    }

    public void SetHelmetType(bool isChrome, bool isMatte)
    {
        var shell = helmetRenderer.Materials[HelmetMaterialIndex];
        shell.Set("_Metallic", isChrome ? 1 : isMatte ? 0 : .5f);
        shell.Set("_GlossMapScale", isChrome ? .95f : isMatte ? .08f : .5f);
    }

    public void SetSkinTone(int i) => skinRenderer.Material.Color = skinTones[Math.Clamp(i, 0, skinTones.Length - 1)];

    public void ShowArmSleeves(Color armSleeveColor) => Show(armSleevesRenderer, armSleeveColor);

    public void HideArmSleeves() => armSleevesRenderer.Enabled = false;

    public void ShowArmBands(Color armBandColor) => Show(armBandsRenderer, armBandColor);

    public void HideArmBands() => armBandsRenderer.Enabled = false;

    public void ShowHelmetVisor(Color visorColor) => GetVisorMaterial().Color = visorColor.WithAlpha(VisorAlpha);

    public void HideHelmetVisor() => GetVisorMaterial().Color = Color.Clear;

    public void SetHelmetTexture(Picture? tex) => helmetRenderer.Materials[HelmetMaterialIndex].MainTexture = tex;

    public void SetJerseyTexture(Picture? tex) => upperBodyRenderer.Material.MainTexture = tex;

    public void SetPantTexture(Picture? tex) => lowerBodyRenderer.Material.MainTexture = tex;

    public Material GetVisorMaterial() => helmetRenderer.Materials[VisorMaterialIndex];

    public Material GetArmBandMaterial() => armBandsRenderer.Material;

    public Material GetArmSleeveMaterial() => armSleevesRenderer.Material;

    public MeshRenderer GetArmBandsRenderer() => armBandsRenderer;

    public MeshRenderer GetArmSleevesRenderer() => armSleevesRenderer;

    static void Show(MeshRenderer renderer, Color color)
    {
        renderer.Material.Color = color;
        renderer.Enabled = true;
    }
}
