namespace ZentrikFootball.Workbench;

/// <summary>Something that <c>bench</c> measures. Every class that implements this is found by itself.</summary>
interface IBenchmark
{
    string Name { get; }

    /// <summary>What it should cost at most, for the reader; nothing fails by it, since machines differ.</summary>
    string Budget { get; }

    /// <summary>Sets up in its own world and answers the work of one frame.</summary>
    Action Prepare();
}
