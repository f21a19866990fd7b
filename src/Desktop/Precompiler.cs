using System.Reflection;
using System.Runtime.CompilerServices;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Compiles the game's methods on a spare core while the splash screen shows. Otherwise the runtime compiles each at its first call,
/// and the first snap, the first tackle and the first opening of a window each drop a few frames.
/// </summary>
public static class Precompiler
{
    const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly Assembly[] assemblies =
        [typeof(World).Assembly, typeof(Vanta.SceneManager).Assembly, typeof(GameStart).Assembly, typeof(Jitter2.World).Assembly];

    public static Task Start() => Task.Factory.StartNew(CompileAll, TaskCreationOptions.LongRunning);

    static void CompileAll()
    {
        foreach (var type in assemblies.SelectMany(static assembly => assembly.GetTypes()))
            foreach (var method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)).Where(CanCompile))
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
        RehearseFranchise();
        RehearseMatch();
    }

    /// <summary>Runs what can't be compiled ahead, in a world without files: generic code, reflection and the checksum library.</summary>
    static void RehearseFranchise()
    {
        using var world = new World(new());
        GameStart.Prepare(world);
        PersistentData.saveSlot = "1";
        var league = NewFranchise.Create(userTeam: 0);
        while (!league.Calendar.IsSeasonOver())
            league.Week.SimulateWeek();
        LeaderCategory.PassYards.FindTop(league, count: 1);
        RehearseTrade(league);
        SavedGameManager.self.SaveFranchise();
        FranchiseLeague.Load();
    }

    /// <summary>
    /// The same for a match. After fewer plays the runtime would still optimize loops of the physics, and the game would wait for that.
    /// </summary>
    static void RehearseMatch()
    {
        using var world = new World(new());
        GameStart.Prepare(world);
        GameStart.DefineMatch(world, withScenery: false);
        PersistentData.quickMatchType = QuickMatchType.AIVsAI;
        world.Scenes.Load(SceneNames.Game);
        world.Run(realSeconds: 1);
        GUIManager.instance.matchupWindow.StartAIVsAIGame();
        world.Run(realSeconds: 120);
    }

    static void RehearseTrade(FranchiseLeague league)
    {
        var trade = new Trade(league, new(league, league.UserTeam), new(league, league.UserTeam + 1));
        trade.User.Set(0, RosterPlayer.AllOf(trade.User.Roster).OrderByDescending(static player => player.Overall).First());
        trade.Comp.Set(0, RosterPlayer.AllOf(trade.Comp.Roster).MinBy(static player => player.Overall));
        trade.OfferTrade();
    }

    /// <summary>Generic code needs its type arguments, and only a call brings those.</summary>
    static bool CanCompile(MethodBase method) => !method.ContainsGenericParameters && method.GetMethodBody() is not null;
}
