/*
 * Holds an achievement as a mutable value, so assigning it makes an independent copy.
 */
namespace Vanta;

public record struct Achievement(string name, string description, string achievementID, bool achieved = false);
