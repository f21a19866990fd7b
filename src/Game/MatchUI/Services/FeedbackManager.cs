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
        status.Text = FindRecipient() is { } recipient ? $"Your message goes to {recipient}." : "";
        status.Color = Color.White;
        feebackForm.SetActive(true);
        WidgetHost.Current.Focus.Select(username);
    }

    /// <summary>An empty message just closes the form. After a failure the form stays open with its text.</summary>
    public void SendMail()
    {
        if (string.IsNullOrWhiteSpace(feedback.Value))
            CloseFeedback();
        else
            SendFeedback();
    }

    public void CloseFeedback() => feebackForm.SetActive(false);

    public void CloseFeedbackSuccess() => feedbackSuccess.SetActive(false);

    /// <summary>Null while mail can't be sent; the try to send says why.</summary>
    string? FindRecipient()
    {
        try
        {
            return MailSettings.Load(SceneObject.World.Options.DataFolder)?.Recipient;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    void SendFeedback()
    {
        try
        {
            if (MailSettings.Load(SceneObject.World.Options.DataFolder) is { } settings)
                StartRoutine(Send(new(username.Value, email.Value, feedback.Value), settings));
            else
                Report($"Mail is not set up: {MailSettings.FileName} in the data folder needs a server, a sender and a recipient.");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Report($"{MailSettings.FileName} in the data folder can't be read: {fault.Message}");
        }
    }

    /// <summary>Sends on another thread, so that the window keeps drawing.</summary>
    IEnumerator Send(FeedbackMail mail, MailSettings settings)
    {
        sendButton.IsInteractable = false;
        status.Text = "Sending...";
        status.Color = Color.White;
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
        Log.Warning("Feedback was not sent. " + failure);
        status.Text = failure;
        status.Color = Palette.Red;
    }
}
