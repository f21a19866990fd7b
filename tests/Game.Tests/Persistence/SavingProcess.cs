using System.Diagnostics;

namespace ZentrikFootball.Tests;

/// <summary>A second process that saves a franchise again and again, so that a test can kill it.</summary>
static class SavingProcess
{
    public const string Slot = "1";

    public static void Main(string[] arguments)
    {
        using var world = new World(new() { DataFolder = arguments[0] });
        FreshFranchise.Create(Slot);
        for (var round = int.Parse(arguments[1]); ; round++)
        {
            FreshFranchise.SaveMarked(round);
            Console.WriteLine(round);
        }
    }

    public static Process Start(string folder, int firstRound)
    {
        var start = new ProcessStartInfo("dotnet") { RedirectStandardOutput = true };
        foreach (var argument in new[] { "exec", typeof(SavingProcess).Assembly.Location, folder, $"{firstRound}" })
            start.ArgumentList.Add(argument);
        return Process.Start(start)!;
    }
}
