/*
 * Chooses what follows a finished track; None leaves that to the track's own loop setting.
 */
namespace Vanta;

public enum AutoPlayType { None, Order, Shuffled }
