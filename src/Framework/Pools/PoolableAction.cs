/*
 * A three-way choice for a pooled object, with Recycle as default.
 */
namespace Vanta;

public enum PoolableAction { Recycle, Activate, Deactivate }
