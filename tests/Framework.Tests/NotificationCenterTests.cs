/*
 * Tests the notification centre, which links broadcasters and listeners by a text id and a
 * callback signature. Listeners write to heard, so the tests can check who was called, in which
 * order and with what. One test changes the listeners during a broadcast, the other provokes each
 * kind of refusal and then shows that the registered listener still works.
 */
using static Vanta.NotificationInternal;

namespace Vanta.Tests;

public sealed class NotificationCenterTests : IDisposable
{
    readonly World world = new();
    readonly List<string> heard = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_broadcast_reaches_who_listened_when_it_began()
    {
        Callback<int> late = number => heard.Add($"late {number}");
        Callback<int> first = null!;
        first = number =>
        {
            heard.Add($"first {number}");
            // Takes off one registration of late per call, while the broadcast is still under way.
            NotificationCenter<int>.RemoveListener("KeyDown", late);
        };
        NotificationCenter<int>.AddListener("KeyDown", first);
        NotificationCenter<int>.AddListener("KeyDown", late);
        NotificationCenter<int>.AddListener("KeyDown", late);

        NotificationCenter<int>.Broadcast("KeyDown", 1);
        NotificationCenter<int>.Broadcast("keyDown", 2);
        NotificationCenter<int>.Broadcast("KeyDown", 3);

        // The first broadcast still reaches both registrations of late, although one is removed
        // midway. "keyDown" differs in case and reaches nobody. The third begins with one late
        // left and delivers to it, even though first removes that one too.
        Assert.Equal(["first 1", "late 1", "late 1", "first 3", "late 3"], heard);
    }

    [Fact]
    public void Misuse_is_refused_and_changes_nothing()
    {
        Callback<int> listener = number => heard.Add($"{number}");
        NotificationCenter<int>.AddListener("id", listener);

        var wrong = Assert.Throws<ListenerException>(() => NotificationCenter<string>.AddListener("id", _ => { }));
        // Both callback types print the same name because their type arguments, int and string,
        // are left out of the message.
        Assert.Equal("Attempting to add listener with inconsistent signature for event type id. " +
            "Current listeners have type Callback`1 and listener being added has type Callback`1", wrong.Message);
        Assert.Throws<ListenerException>(() => NotificationCenter.RemoveListener("id", () => { }));
        Assert.Throws<BroadcastException>(() => NotificationCenter.Broadcast("id"));
        Assert.Contains(
            world.Log.Lines, line => line.Text == "Broadcasting message id but listeners have a different signature than the broadcaster.");

        NotificationCenter<int>.Broadcast("id", 7);
        Assert.Equal(["7"], heard);

        NotificationCenter<int>.RemoveListener("id", listener);
        // The listener is already gone, so removing it again throws instead of being ignored.
        Assert.Throws<ListenerException>(() => NotificationCenter<int>.RemoveListener("id", listener));
        Assert.Throws<BroadcastException>(() => NotificationCenter.Broadcast("id", NotificationMode.REQUIRE_LISTENER));
        // Without REQUIRE_LISTENER, a broadcast that nobody listens to passes quietly.
        NotificationCenter.Broadcast("id");
    }
}
