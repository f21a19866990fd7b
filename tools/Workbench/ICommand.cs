namespace ZentrikFootball.Workbench;

/// <summary>Something the workbench can do. Every class that implements this is found by itself.</summary>
interface ICommand
{
    string Name { get; }

    /// <summary>Arguments and purpose in one line.</summary>
    string Usage { get; }

    /// <returns>The exit code: 0 when all is well.</returns>
    int Run(CommandLine arguments);
}
