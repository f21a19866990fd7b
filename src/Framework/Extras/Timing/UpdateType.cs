/*
 * Names the frame phases; UpdatePumpManager indexes an array by these values, so they must run
 * from zero without gaps.
 */
namespace Vanta;

public enum UpdateType { PhysicsStep, Frame, LateFrame }
