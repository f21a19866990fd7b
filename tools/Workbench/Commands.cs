namespace ZentrikFootball.Workbench;

static class Commands
{
    static readonly ICommand[] all = [.. Implementations.Of<ICommand>().OrderBy(command => command.Name, StringComparer.Ordinal)];

    public static int Run(string[] arguments)
    {
        if (arguments.Length > 0 && Array.Find(all, command => command.Name == arguments[0]) is { } command)
        {
            try
            {
                return command.Run(new(arguments[1..]));
            }
            catch (UsageException mistake)
            {
                Console.Error.WriteLine($"{mistake.Message}\nworkbench {command.Name} {command.Usage}");
                return 2;
            }
            catch (Exception fault) when (CauseOf(fault) is IOException or UnauthorizedAccessException or InvalidDataException or FormatException)
            {
                Console.Error.WriteLine(CauseOf(fault).Message);
                return 1;
            }
        }
        Console.Error.WriteLine("workbench COMMAND [ARGUMENTS]");
        foreach (var known in all)
            Console.Error.WriteLine($"  {known.Name} {known.Usage}");
        return 2;
    }

    /// <summary>Work on several threads wraps its faults in another.</summary>
    static Exception CauseOf(Exception fault) => fault is AggregateException faults ? faults.Flatten().InnerExceptions[0] : fault;
}
