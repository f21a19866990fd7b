/*
 * Pairs a key with a value for the GenericParams constructor, which throws on a repeated key.
 */
namespace Vanta;

public readonly record struct GenericParamArg(string key, object? value);
