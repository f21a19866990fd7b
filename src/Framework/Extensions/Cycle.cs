namespace Vanta;

public static class Cycle
{
    /// <summary>An index moved by some steps through a list in which the first entry follows the last.</summary>
    public static int Step(int index, int steps, int count) => count == 0 ? 0 : ((index + steps) % count + count) % count;
}
