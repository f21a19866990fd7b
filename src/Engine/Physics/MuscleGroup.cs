namespace Engine;

/// <summary>Parts of a body that are loosened and tightened together.</summary>
public enum MuscleGroup { Hips, Spine, Head, Arm, Hand, Leg, Foot, Tail, Prop }
