namespace ZentrikFootball.Workbench;

/// <summary>Something that <c>picture</c> can draw. Every class that implements this is found by itself.</summary>
interface IPictureKind
{
    /// <summary>What stands before the first colon of a picture's name.</summary>
    string Name { get; }

    /// <summary>The parts after the name, and what the picture shows.</summary>
    string Usage { get; }

    /// <param name="parts">What stood between the colons after the name.</param>
    /// <param name="size">As asked for on the command line, else none: the picture knows best.</param>
    Picture Draw(string[] parts, (int Width, int Height)? size);
}
