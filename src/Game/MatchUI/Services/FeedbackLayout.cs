namespace ZentrikFootball;

static class FeedbackLayout
{
    const float Width = 800;
    const float FieldWidth = Width - 48;

    public static FeedbackManager Build(Layout screen)
    {
        var form = screen.Add<FeedbackManager>();
        var window = screen.Window("feedback");
        form.feebackForm = window.SceneObject;
        var dialog = window.Dialog("Send feedback", "", Width, 496);
        form.username = AddField(dialog, 0, "Your name", 60);
        form.email = AddField(dialog, 1, "Your e-mail address, if you would like an answer", 120);
        form.feedback = AddField(dialog, 2, "What would you like to tell us?", 2000);
        form.status = dialog.Paragraph(24, 356, FieldWidth, 56, "", TextStyle.Cell);
        dialog.Button(24, dialog.Height - 72, 216, "Cancel", form.CloseFeedback);
        form.sendButton = dialog.Button(Width - 240, dialog.Height - 72, 216, "Send", form.SendMail, ButtonLook.Main);

        var success = screen.Docked(atTop: true).Slant(540, 12, 520, 56, Palette.BrightBlue).Inside().SlidingIn();
        success.Text(0, 28, success.Width, "Thank you. Your feedback was sent.", TextStyle.Button, Align.Center);
        form.feedbackSuccess = success.Hidden();
        return form;
    }

    static TextField AddField(Layout dialog, int row, string caption, int maxLength)
    {
        var top = 80 + row * 92;
        dialog.Text(24, top + 12, FieldWidth, caption, TextStyle.Label, color: Palette.LightGray);
        var field = dialog.Field(24, top + 30, FieldWidth, maxLength);
        field.SceneObject.Name = caption;
        return field;
    }
}
