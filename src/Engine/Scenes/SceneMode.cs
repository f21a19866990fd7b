/*
 * Single clears the previously loaded scenes, while Additive leaves them loaded.
 */
namespace Engine;

public enum SceneMode { Single, Additive }
