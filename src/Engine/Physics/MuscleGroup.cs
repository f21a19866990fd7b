namespace Engine;

/// <summary>Ragdoll parts whose weights are set together.</summary>
public enum MuscleGroup { Hips, Spine, Head, Arm, Hand, Leg, Foot, Tail, Prop }
