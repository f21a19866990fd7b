namespace ZentrikFootball.Workbench;

/// <summary>How a part of the body hangs on the bones; <see cref="BoneWeights"/> knows the details.</summary>
enum Hang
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
