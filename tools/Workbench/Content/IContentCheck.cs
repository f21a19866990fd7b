namespace ZentrikFootball.Workbench;

/// <summary>Something that can be wrong with the content. Every class that implements this is found by itself.</summary>
interface IContentCheck
{
    /// <summary>A line for each fault, beginning with where it is.</summary>
    IEnumerable<string> Find();
}
