namespace ZentrikFootball.Workbench;

sealed class PicturesCommand : ICommand
{
    public string Name => "pictures";

    public string Usage => ": lists what `picture` can draw";

    public int Run(CommandLine arguments)
    {
        arguments.End();
        foreach (var kind in Implementations.Of<IPictureKind>().OrderBy(kind => kind.Name, StringComparer.Ordinal))
            Console.WriteLine($"{kind.Name}{kind.Usage}");
        return 0;
    }
}
