namespace Quillo;

/// <summary>One object at one moment, in world space.</summary>
/// <param name="Skeleton">Null for an object that animates none.</param>
/// <param name="Model">Where the skeleton was drawn, which for a fallen player is not where his object stands.</param>
public readonly record struct RecordedFrame(Vector3 Position, Quaternion Rotation, SkeletonPose? Skeleton, ModelTransform Model);
