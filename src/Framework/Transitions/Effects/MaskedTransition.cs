namespace Vanta;

/// <summary>The base of the effects that dissolve through a mask. They show their emission image while they wait and linger.</summary>
public abstract class MaskedTransition : Transition
{
    const string DissolveTex = "_DissolveTex", EmissionTex = "_EmissionTex";

    public ITexture? dissolveTexture;

    /// <summary>The strength of the glowing edge over the play.</summary>
    public AnimationCurve dissolvePower = AnimationCurve.Constant(1);
    public bool dissolvePowerNormalized;

    public ITexture? emissionTexture;

    /// <summary>The width of the glowing edge, in values of the mask.</summary>
    public float emissionThickness = .03f;

    public Vector4 parameter;

    public override string shader => "screen-dissolve";

    /// <summary>Fills both materials and ends the preparation.</summary>
    protected void SetUpMaterials(ITexture? mask, ITexture? emission)
    {
        SetMaterialTexture(MaterialType.Source, source, sourceTexture);
        material.Set(DissolveTex, mask);
        material.Set(EmissionTex, emission);
        parameter.Y = emissionThickness;
        SetMaterialTexture(MaterialType.Waiting, SourceType.Texture, emissionTexture);
        waitingMaterial.Set(DissolveTex, dissolveTexture);
        waitingMaterial.Set(EmissionTex, emissionTexture);
        FinishedPreparing();
    }

    protected override void OnUpdate()
    {
        Prepare();
        SetTranistionState(TransitionState.Update);
        material.Set(Progress, currentCurveValue);
        parameter.X = Evaluate(dissolvePower, dissolvePowerNormalized);
        material.Set(Params, parameter);
    }

    protected override void OnWaitRender(List<ScreenPass> passes)
    {
        base.OnWaitRender(passes);
        passes.Add(new(waitingMaterial, emissionTexture));
    }

    protected override void OnLingerRender(List<ScreenPass> passes)
    {
        base.OnLingerRender(passes);
        passes.Add(new(material, emissionTexture));
    }
}
