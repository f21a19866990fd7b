/*
 * Fixes the key type of Registry to int and adds nothing else.
 */
namespace Vanta;

public sealed class IntegerRegistry<TStored> : Registry<int, TStored>;
