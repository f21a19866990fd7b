/*
 * Tracks PoolController's startup filling, which begins only from NotLoaded, the default value.
 */
namespace Vanta;

public enum ObjectPoolStatus { NotLoaded, Loading, Loaded }
