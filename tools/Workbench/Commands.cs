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
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Console.Error.WriteLine(fault.Message);
                return 1;
            }
        }
        Console.Error.WriteLine("workbench COMMAND [ARGUMENTS]");
        foreach (var known in all)
            Console.Error.WriteLine($"  {known.Name} {known.Usage}");
        return 2;
    }
}
