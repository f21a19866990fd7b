using System.Diagnostics;

namespace ZentrikFootball.Workbench;

sealed class ContentCommand : ICommand
{
    public string Name => "content";

    public string Usage => ": reads all content and names what is wrong or missing";

    public int Run(CommandLine arguments)
    {
        arguments.End();
        var count = 0;
        using var world = new World();
        GameStart.Prepare(world);
        world.Log.Written += line =>
        {
            if (line.Level != LogLevel.Info)
                Report(line.Text);
        };
        foreach (var check in Implementations.Of<IContentCheck>().OrderBy(check => check.GetType().Name, StringComparer.Ordinal))
        {
            try
            {
                foreach (var fault in check.Find())
                    Report(fault);
            }
            catch (Exception fault)
            {
                Report($"{check.GetType().Name} could not go on: {fault.Message}");
            }
        }
        Console.WriteLine($"{count} faults. {MeasureLoading()}");
        return count == 0 ? 0 : 1;

        void Report(string fault)
        {
            count++;
            Console.WriteLine(fault);
        }
    }

    /// <summary>In a world that has read nothing yet.</summary>
    static string MeasureLoading()
    {
        using var world = new World();
        var clock = Stopwatch.StartNew();
        for (var team = 0; team < TeamAssetManager.NUMBER_OF_BASE_TEAMS; team++)
            _ = new TeamCharacteristics(team);
        return $"All clubs load in {clock.ElapsedMilliseconds} ms.";
    }
}
