using ZentrikFootball;

namespace ControllerSupport;

/// <summary>A person at a controller or at the keyboard.</summary>
public sealed class User : Component
{
    /// <summary>The player whom this user answers for.</summary>
    public Player realUserIndex;

    /// <summary>Null once the user has been removed.</summary>
    public UserActions? Actions { get; set; }

    public void AssignController(Player index) => realUserIndex = index;
}
