/*
 * Names the phases that Transition traces; NotActive, being zero, comes first.
 */
namespace Vanta;

public enum TransitionState { NotActive, Prepare, Update, Wait, Linger }
