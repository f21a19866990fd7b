/*
 * All and None override the state of each category in DebugManager; Custom, the default value,
 * leaves it in force.
 */
namespace Vanta;

public enum DebugPrefences { Custom, All, ErrorsAndWarnings, Errors, None }
