using System;

namespace ZentrikFootball;

/// <summary>A saved file is whole, but a newer version of the game wrote it and this one can't know all that is in it.</summary>
sealed class NewerVersionException() : Exception("A newer version of the game wrote it.");
