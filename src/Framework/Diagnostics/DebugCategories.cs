/*
 * Lists the log categories known in advance and decides their initial state from their names.
 * DebugManager builds its map from Known when it is created, passing each name to IsOnByDefault. A
 * category missing from the list gets the manager's default state on first use instead, so its
 * name's ending has no effect there.
 */
using System;

namespace Vanta;

/// <summary>
/// Each line of the list becomes one key, so names must be unique: a repeated one would make
/// DebugManager's ToDictionary throw.
/// </summary>
static class DebugCategories
{
    /// <summary>The framework's log categories. Errors and warnings are on by default; the tracing ones are off.</summary>
    public static readonly string[] Known = """
        SceneManager Actions
        SceneManager Methods
        SceneManager Messages
        SceneManager.Vault Methods
        SceneManager Warnings
        SceneManager Errors
        SceneController Methods
        SceneController Callbacks
        SceneController Errors
        LoadingSceneController Methods
        LoadingSceneController Callbacks
        LoadingSceneController Errors
        Singleton Errors
        Singleton Warnings
        Singleton Messages
        SceneSingleton Errors
        SceneSingleton Warnings
        SceneSingleton Methods
        ObjectPool Errors
        ObjectPool Warnings
        ObjectPool Methods
        PoolController Warnings
        PoolController Methods
        PoolController Co-Routines
        PoolManager Methods
        ProjectPoolManager Methods
        IPoolManager Overrides
        ScenePoolManager Methods
        SceneTransition Methods
        TransitionObjectKeys Methods
        TransitionObjectKeys Warnings
        SceneTransitionObject Methods
        SceneTransitionObject Warnings
        Transition Callbacks
        Transition Methods
        Transition Messages
        Transition Co-Routines
        Transition Render Methods
        Canvas Holder Methods
        Camera Holder Methods
        Touch Manager Methods
        Touch Manager Message
        Code Profiler Message
        Profiler Recording Message
        """.Split('\n');

    /// <summary>
    /// The ending must match exactly, with its space and capital: "Singleton Errors" is on, "Touch
    /// Manager Message" off. DebugManager also asks this directly for its own look-up, which must
    /// not go through its map.
    /// </summary>
    public static bool IsOnByDefault(string category) =>
        category.EndsWith(" Errors", StringComparison.Ordinal) || category.EndsWith(" Warnings", StringComparison.Ordinal);
}
