namespace ZentrikFootball;

/// <summary>
/// Ends the program when the player closes the window. Where leaving the screen would ask him first, this asks the same; a finished
/// match that waits for its franchise slot gets another chance. When the system ends the program, nothing is asked.
/// </summary>
public sealed class GameExit : IWorldSystem
{
    /// <summary>The program ends after this time, whatever is still going on.</summary>
    const int MaxFrames = 10 * Clock.FramesPerSecond;

    /// <summary>Real seconds. A double click on the close button must not answer a question that nobody has read.</summary>
    const float ReadingTime = 1;

    /// <summary>0 while nobody has closed the window.</summary>
    int framesLeft;

    double askedAt = double.NegativeInfinity;

    static Display Display => World.Current.Display;

    static SavedRecords Records => World.Current.System<SavedRecords>();

    /// <summary>The hub still has to open and try to book the match again, or the title to appear and say what would be lost.</summary>
    static bool IsWaiting => PersistentData.showFranchise
        || !Display.IsTerminating && (Records.HasUnwritten || FranchiseManager.HasUnsavedMatch) && IsLoading;

    static bool IsLoading => LoadingScreenManager.self && LoadingScreenManager.self.background.Enabled;

    /// <summary>While a question is on the screen, closing the window once more answers it.</summary>
    public void Close()
    {
        if (!Display.IsTerminating && World.Current.Clock.RealTime < askedAt + ReadingTime)
            return;
        framesLeft = MaxFrames;
        if (GUIManager.instance)
            MatchManager.instance.FinishIfDecided();
        if (GUIManager.instance && Game.GameIsOver && FranchiseManager.HasUnsavedMatch)
            GUIManager.instance.EndGame();
    }

    public void EndFrame()
    {
        if (framesLeft == 0)
            return;
        framesLeft--;
        if (framesLeft > 0 && IsWaiting)
            return;
        if (FindQuestion() is { IsShown: false } question)
            Ask(question);
        else
            Leave();
    }

    /// <summary>What leaving the present screen would ask. Null when nothing would be lost, or nobody could read it.</summary>
    static Confirmation? FindQuestion()
    {
        if (Display.IsTerminating || IsLoading)
            return null;
        if (GUIManager.instance)
            return GUIManager.instance.PrepareToLeave();
        if (UniformEditorControllerManager.self)
            return UniformEditorControllerManager.self.uniformEditorScript.FindQuestion();
        return ControllerManagerTitle.self ? ControllerManagerTitle.self.main.FindQuestion() : null;
    }

    void Ask(Confirmation question)
    {
        framesLeft = 0;
        askedAt = World.Current.Clock.RealTime;
        question.Show(Leave);
        Display.CallForAttention();
    }

    /// <summary>The present screen has nothing more to ask. What would be lost even so is a matter for the title's menus.</summary>
    void Leave()
    {
        var canAsk = !Display.IsTerminating && !IsLoading;
        if (canAsk && (!Records.WriteAll() || FranchiseManager.HasUnsavedMatch) && GoToMenus())
            framesLeft = MaxFrames;
        else
            Quit();
    }

    /// <returns>False when they are shown already.</returns>
    static bool GoToMenus()
    {
        if (GUIManager.instance)
            GUIManager.instance.ExitGame();
        else if (UniformEditorControllerManager.self)
            UniformEditorControllerManager.self.uniformEditorScript.Exit();
        else
            return ControllerManagerTitle.self && ControllerManagerTitle.self.main.DropUnsavedEdits();
        return true;
    }

    void Quit()
    {
        framesLeft = 0;
        Display.Quit();
        var settings = SavedGameManager.self.gameSettings;
        settings.ResolutionWidth = (int)Display.WindowedSize.X;
        settings.ResolutionHeight = (int)Display.WindowedSize.Y;
        settings.IsWindowMaximized = Display.IsMaximized;
        SavedGameManager.self.SaveGameSettings();
        SavedGameManager.self.SaveExhibitionSettings();
    }
}
