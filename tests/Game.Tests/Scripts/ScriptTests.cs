using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>
/// Plays every script in this folder. One whose name ends in "-pad" starts with controllers allowed; "-finger" works a touch screen.
/// </summary>
public sealed class ScriptTests
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "Scripts");

    public static TheoryData<string> Scripts => [.. Directory.GetFiles(folder, "*.script").Select(static path => Path.GetFileName(path))];

    [Theory]
    [MemberData(nameof(Scripts))]
    public void A_script_plays_to_its_end_without_errors(string name)
    {
        using var session = new GameSession(new()
        {
            AllowsControllers = name.EndsWith("-pad.script", StringComparison.Ordinal),
            UsesFinger = name.EndsWith("-finger.script", StringComparison.Ordinal),
        });
        session.Play(File.ReadAllText(Path.Combine(folder, name)));
    }

    [Theory]
    [InlineData("click Credits")] // in a section that is not open
    [InlineData("key Escape\nclick Customize")] // behind the dialog
    [InlineData("key Nothing")]
    [InlineData("jump")]
    public void A_step_that_fails_names_its_line_and_the_screen(string steps)
    {
        using var session = new GameSession();
        var fault = Assert.Throws<ScriptException>(() => session.Play($"until Press any key\nkey Space\n{steps}"));
        Assert.Contains(steps.Split('\n')[^1], fault.Message);
        Assert.Contains("Quick match", fault.Message);
    }

    [Fact]
    public void The_monkey_reports_a_screen_that_nothing_changes()
    {
        using var session = new GameSession();
        session.World.Scenes.Define("Trap", () => Layout.Screen("trap").Button(0, 0, 200, "Stuck", () => { }));
        session.Play("until Press any key");
        session.World.Scenes.Load("Trap");
        var monkey = new Monkey(session, MonkeyInput.Mouse, seed: 1);
        monkey.Run(minutes: 2.05f);
        Assert.Contains("Stuck", Assert.Single(monkey.DeadEnds));
    }
}
