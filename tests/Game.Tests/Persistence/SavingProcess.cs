using System.Diagnostics;

namespace ZentrikFootball.Tests;

/// <summary>A second process that saves a franchise again and again, so that a test can kill it.</summary>
static class SavingProcess
{
    public const string Slot = "1";

    public static void Main(string[] arguments)
    {
        using var world = new World(new() { DataFolder = arguments[0] });
        var store = SavedGameManager.self;
        PersistentData.saveSlot = Slot;
        for (var round = int.Parse(arguments[1]); ; round++)
        {
            // Every record carries the number of the round.
            store.franchiseData.availableFunds = round;
            store.teamRosters.teamAttributes = [new(53) { playersOnRoster = round }];
            store.playerStats.practiceSquad = new(round % 50_000);
            store.SaveFranchiseData();
            store.SaveTeamRosters();
            store.SavePlayerStats();
            world.Step();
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
