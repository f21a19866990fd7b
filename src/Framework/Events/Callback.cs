/*
 * Gives NotificationCenter its handler types for zero to three arguments.
 */
namespace Vanta;

public delegate void Callback();
public delegate void Callback<T>(T first);
public delegate void Callback<T, U>(T first, U second);
public delegate void Callback<T, U, V>(T first, U second, V third);
