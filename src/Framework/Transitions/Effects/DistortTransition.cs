namespace Vanta;

/// <summary>Warps the image with a distortion map. It draws nothing while it waits or lingers.</summary>
public sealed class DistortTransition : Transition
{
    public ITexture? distortTexture;

    /// <summary>How far the map scrolls at full strength.</summary>
    public float distortTime = .35f;

    /// <summary>The strength over the play.</summary>
    public AnimationCurve distortMagnitude = AnimationCurve.Linear(0, 1);
    public bool distortMagnitudeNormalized;

    /// <summary>The largest offset, as a fraction of the screen.</summary>
    public Vector2 force = new(.2f);

    public Vector4 parameter;

    public override string shader => "screen-distort";

    protected override void OnPrepare()
    {
        SetMaterialTexture(MaterialType.Source, source, sourceTexture);
        material.Set("_DistortTex", distortTexture);
        parameter = new(force, distortTime, parameter.W);
        material.Set(Params, parameter);
        FinishedPreparing();
    }

    protected override void OnUpdate()
    {
        Prepare();
        material.Set(Progress, currentCurveValue);
        material.Set("_distortT", Evaluate(distortMagnitude, distortMagnitudeNormalized));
    }
}
