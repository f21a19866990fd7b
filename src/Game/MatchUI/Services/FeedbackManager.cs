using System;
using System.Collections;
using System.IO;

namespace ZentrikFootball;

/// <summary>The form in the pause menu that mails a message to the game's makers.</summary>
public sealed class FeedbackManager : Component
{
    const float SuccessSeconds = 3;

    public TextField feedback = null!, username = null!, email = null!;
    public SceneObject feebackForm = null!, feedbackSuccess = null!;
    public Button sendButton = null!;
    public Label status = null!;

    public void ShowForm()
    {
        if (LoadSettings() is { } settings)
            ShowStatus($"Your message goes to {settings.Recipient}.");
        feebackForm.SetActive(true);
        WidgetHost.Current.Focus.Select(username);
    }

    /// <summary>An empty message just closes the form. After a failure the form stays open with its text.</summary>
    public void SendMail()
    {
        if (string.IsNullOrWhiteSpace(feedback.Value))
            CloseFeedback();
        else if (LoadSettings() is { } settings)
            StartRoutine(Send(new(username.Value, email.Value, feedback.Value), settings));
    }

    public void CloseFeedback() => feebackForm.SetActive(false);

    public void CloseFeedbackSuccess() => feedbackSuccess.SetActive(false);

    /// <summary>Null when mail can't be sent. The form then says why, at once, so that nobody writes in vain.</summary>
    MailSettings? LoadSettings()
    {
        try
        {
            var settings = MailSettings.Load(SceneObject.World.Options.DataFolder);
            if (settings is null)
                Report($"Mail is not set up: {MailSettings.FileName} in the data folder needs a server, a sender and a recipient.");
            return settings;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Report($"{MailSettings.FileName} in the data folder can't be read: {fault.Message}");
            return null;
        }
    }

    /// <summary>Sends on another thread, so that the window keeps drawing.</summary>
    IEnumerator Send(FeedbackMail mail, MailSettings settings)
    {
        sendButton.IsInteractable = false;
        ShowStatus("Sending...");
        var sending = System.Threading.Tasks.Task.Run(() => mail.Send(settings));
        yield return Wait.Until(() => sending.IsCompleted);
        sendButton.IsInteractable = true;
        if (sending.Result is { } failure)
        {
            Report(failure);
            yield break;
        }
        Log.Info("Successfully Sent Email");
        feedback.Value = "";
        if (feebackForm.IsActive)
            GUIManager.instance.pauseWindow.HidePauseWindow();
        CloseFeedback();
        feedbackSuccess.SetActive(true);
        yield return Wait.RealSeconds(SuccessSeconds);
        CloseFeedbackSuccess();
    }

    void Report(string failure)
    {
        Log.Warning("Feedback can't be sent. " + failure);
        ShowStatus(failure, Palette.Red);
    }

    void ShowStatus(string text, Color? color = null)
    {
        status.Text = text;
        status.Color = color ?? Color.White;
    }
}
