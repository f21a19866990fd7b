namespace ZentrikFootball.Tests;

public sealed class ServiceTests : MatchFixture
{
    [Fact]
    public void A_language_file_translates_its_valid_lines_only()
    {
        var folder = Directory.CreateDirectory(Path.Join(Session.DataFolder, ModManager.modPath)).FullName;
        File.WriteAllText(Path.Combine(folder, "en.txt"), "Kick = \"Schuss\"\r\n#Run=Lauf\n #Pass=Wurf\nA=b=c\nEmpty=\n");
        new SceneObject("language").Add<GUI_Localization>();
        string[] keys = ["Kick", "kick", "#Run", "#Pass", "A", "Empty"];
        Assert.Equal(["Schuss", "kick", "#Run", "Wurf", "A", "Empty"], keys.Select(GUI_Localization.GetLocalizedText));
    }

    [Fact]
    public void An_achievement_is_saved_at_once()
    {
        AchievementManager.self.EarnAchievement(AchievementName.Laces_Out);
        Session.Restart();
        AchievementManager.self.EarnAchievement(AchievementName.Champion);
        Assert.Equal(2, SavedGameManager.self.achievements.achievementEarnedStatus.Count(static isEarned => isEarned));
    }

    [Fact]
    public void Feedback_that_cannot_be_sent_keeps_its_text_and_says_why()
    {
        StartDown();
        Play("key Escape;click Send feedback;until Mail is not set up;type Joe;key Tab;key Tab;type Good game;key Tab;key Tab;key Enter");
        File.WriteAllText(Path.Combine(Session.DataFolder, MailSettings.FileName),
            "server=127.0.0.1\nport=1\nsender=a@example.org\nrecipient=b@example.org\naccount=a\npassword=se=cret");
        Play("click Cancel;click Send feedback;until Your message goes to b@example.org.;click Send");
        while (!Gui.feedback.sendButton.IsInteractable)
            Session.Step(1);
        Assert.Equal("The mail server could not be reached.", Gui.feedback.status.Text);
        Assert.Equal("Good game", Gui.feedback.feedback.Value);
        Assert.False(Gui.feedback.feedbackSuccess.IsActive);
        Assert.DoesNotContain(Session.World.Log.Lines, static line => line.Text.Contains("cret"));
    }
}
