/*
 * Hands out slot indexes from 0 upwards, atomically, because worlds may run on several threads.
 */
namespace Engine;

static class WorldSlots
{
    static int taken;

    public static int Take() => Interlocked.Increment(ref taken) - 1;
}
