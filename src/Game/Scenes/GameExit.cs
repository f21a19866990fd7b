namespace ZentrikFootball;

/// <summary>
/// Ends the program when the player closes the window. Where leaving the screen would ask him first, this asks the same; a franchise
/// match on its final screen is booked as by "End game".
/// </summary>
public sealed class GameExit : IWorldSystem
{
    /// <summary>The program ends after this time, whatever is still going on.</summary>
    const int MaxFrames = 10 * Clock.FramesPerSecond;

    /// <summary>0 while nobody has closed the window.</summary>
    int framesLeft;

    /// <summary>While a question is on the screen, closing the window once more answers it.</summary>
    public void Close()
    {
        framesLeft = MaxFrames;
        if (PrepareQuestion() is { IsShown: false } question)
        {
            question.Show(Quit);
            framesLeft = 0;
        }
        else if (GUIManager.instance && Game.GameIsOver)
        {
            GUIManager.instance.EndGame();
        }
    }

    public void EndFrame()
    {
        if (framesLeft == 0)
            return;
        framesLeft--;
        if (framesLeft == 0 || !PersistentData.showFranchise) // else the hub still has to open and book the match
            Quit();
    }

    /// <summary>What leaving the present screen would ask. Null when nothing would be lost.</summary>
    static Confirmation? PrepareQuestion()
    {
        if (GUIManager.instance)
            return GUIManager.instance.PrepareToLeave();
        if (UniformEditorControllerManager.self)
            return UniformEditorControllerManager.self.uniformEditorScript.FindQuestion();
        return ControllerManagerTitle.self ? ControllerManagerTitle.self.main.FindQuestion() : null;
    }

    void Quit()
    {
        framesLeft = 0;
        World.Current.Display.Quit();
        SavedGameManager.self.SaveGameSettings();
        SavedGameManager.self.SaveExhibitionSettings();
    }
}
