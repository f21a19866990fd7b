/*
 * Fixes the key type of Registry to string, nothing more.
 */
namespace Vanta;

public sealed class StringRegistry<TStored> : Registry<string, TStored>;
