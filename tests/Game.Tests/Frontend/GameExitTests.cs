using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class GameExitTests : IDisposable
{
    readonly GameSession session = new();

    Display Display => session.World.Display;

    public void Dispose() => session.Dispose();

    [Fact]
    public void A_double_click_on_the_close_button_answers_no_question()
    {
        var calls = 0;
        Display.AttentionNeeded += () => calls++;
        session.Play("until Press any key\npoint 800 450\nclick Customize\nclick Teams\nclick Off");
        Display.Close();
        session.Step(6);
        session.Play("close\nuntil Leave the editor?");
        Assert.Equal((false, 1), (Display.WantsToQuit, calls));
        session.Play("wait 1\nclose");
        Assert.True(Display.WantsToQuit);
    }

    [Theory]
    [InlineData("click Options\nclick Settings")]
    [InlineData("click Customize\nclick Players")]
    [InlineData("click Customize\nclick Uniforms\nuntil Uniform editor")]
    public void What_could_not_be_written_is_lost_only_after_a_question(string steps)
    {
        session.Play($"until Press any key\npoint 800 450\n{steps}\nwait 1");
        var obstacle = FailToSave();
        var runner = new ScriptRunner(session);
        runner.Run("close\nuntil could not be saved\nkey Escape");
        Assert.False(Display.WantsToQuit || session.Shows("could not be saved"));

        obstacle.Delete();
        runner.Run("wait 1\nclose");
        Assert.True(Display.WantsToQuit);
    }

    [Fact]
    public void A_match_that_is_left_leads_to_that_question_too()
    {
        session.StartMatch(QuickMatchType.PlayerVsAI);
        session.SkipToFirstDown(MatchSide.User);
        FailToSave();
        new ScriptRunner(session).Run("close\nuntil Leave the match?\nclick Leave\nuntil could not be saved\nclick Quit");
        Assert.True(Display.WantsToQuit);
    }

    /// <returns>What stands where the new file has to go.</returns>
    DirectoryInfo FailToSave()
    {
        var obstacle = Directory.CreateDirectory(Path.Combine(session.DataFolder, "GameSettings.dat.new"));
        SavedGameManager.self.SaveGameSettings();
        session.Step(2);
        return obstacle;
    }
}
