using System;

namespace ZentrikFootball;

/// <summary>Asks before a player or coach is released, and shows what that costs.</summary>
public sealed class ReleaseDialog
{
    readonly HubDialog dialog;
    readonly string who;
    readonly Label instruction;
    readonly Layout costs;
    readonly Label refund;
    readonly Label payout;
    readonly Label net;

    /// <param name="who">"PLAYER" or "COACH".</param>
    /// <param name="release">Answers why he was not released, or null.</param>
    /// <param name="released">Called after the dialog has closed.</param>
    public ReleaseDialog(HubWindow owner, string who, string confirmText, Func<string?> release, Action released)
    {
        this.who = who;
        dialog = owner.AddDialog("Release", 680, 432, isDanger: true);
        instruction = dialog.Body.Paragraph(HubDialog.Padding, 76, dialog.InnerWidth, 86, "", TextStyle.Label);
        costs = dialog.Body.Section("costs");
        refund = costs.ValueLine(HubDialog.Padding, 186, dialog.InnerWidth, "Salary refund");
        payout = costs.ValueLine(HubDialog.Padding, 218, dialog.InnerWidth, "Contract payout");
        costs.Fill(HubDialog.Padding, 238, dialog.InnerWidth, 1, Palette.Line);
        net = costs.ValueLine(HubDialog.Padding, 260, dialog.InnerWidth, "Net");
        dialog.AddConfirm(confirmText, () =>
        {
            if (dialog.Conclude(release()))
                released();
        }, ButtonLook.Danger);
    }

    public void Show(string name, ReleaseCost cost)
    {
        dialog.Title.Text = $"Release {name}?";
        instruction.Text = cost.IsUnderContract
            ? $"THIS {who} HAS AN ACTIVE CONTRACT. \nRELEASING HIM WILL REFUND 50% OF THEIR SALARY FOR THIS YEAR "
                + "BUT ALSO REQUIRES A 30% PAYOUT FOR EACH YEAR REMAINING ON THE CONTRACT."
            : $"THIS {who} IS NOT UNDER CONTRACT. \nHE MAY BE RELEASED WITHOUT A SALARY REFUND OR PAYOUT.";
        costs.SceneObject.SetActive(cost.IsUnderContract);
        refund.Show(Money.Short(cost.Refund), Palette.Green);
        payout.Show(Money.Short(cost.Payout), cost.Payout > 0 ? Palette.Red : Color.White);
        net.Show(Money.Short(cost.Net), Money.ColorOf(cost.Net));
        dialog.Show();
    }
}
