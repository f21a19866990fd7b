using System.Collections;

namespace ZentrikFootball;

/// <summary>The card between two quarters. Its home slot always shows player one's side.</summary>
public sealed class GUI_QuarterWindow : Component
{
    const float SecondsShown = 3;

    public SceneObject mainWindow = null!;
    public Image awayLogo = null!, awayBackground = null!, homeLogo = null!, homeBackground = null!;
    public Label homeScore = null!, awayScore = null!, announcementText = null!;

    public void InitWindow()
    {
        MatchSide.User.Show(homeLogo, homeBackground);
        MatchSide.Comp.Show(awayLogo, awayBackground);
    }

    /// <param name="quarter">The quarter that ended; 4 announces overtime.</param>
    public void ShowWindow(int homeScoreValue, int awayScoreValue, string announcement, int quarter)
    {
        homeScore.Text = $"{homeScoreValue}";
        awayScore.Text = $"{awayScoreValue}";
        announcementText.Text = announcement;
        mainWindow.SetActive(true);
        StartRoutine(ShowWindowBriefly(quarter));
    }

    public void HideWindow() => mainWindow.SetActive(false);

    IEnumerator ShowWindowBriefly(int quarter)
    {
        yield return RoutineUtil.WaitAtDefaultSpeed(SecondsShown);
        HideWindow();
        if (quarter == 4)
        {
            PlayCallingScreens.Show();
        }
        else if (quarter is 1 or 3)
        {
            var ended = new QuarterObject(quarter == 1 ? Quarter.First : Quarter.Third, QuarterState.End);
            NotificationCenter<QuarterObject>.Broadcast(ZentrikFootballNotificationIDs.updateQuater, ended);
        }
    }
}
