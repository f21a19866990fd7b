namespace ZentrikFootball.Workbench;

/// <summary>Which bones a body part is skinned to; <see cref="BoneWeights"/> knows the details.</summary>
enum SkinningRule
{
    Helmet,

    /// <summary>Head and neck.</summary>
    Head,

    /// <summary>Trunk, shoulders and sleeves.</summary>
    Shirt,
    Arm,

    /// <summary>Hips and both thighs.</summary>
    Pants,
    Leg,
}
