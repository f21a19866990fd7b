using System;

namespace ZentrikFootball;

/// <summary>Negotiates a contract with a player or a coach.</summary>
public sealed class ContractDialog
{
    readonly HubDialog dialog;
    readonly Label salary;
    readonly Label years;
    readonly Label funds;
    readonly Label fundsAfter;
    readonly Button offerButton;
    ContractOffer offer = null!;

    /// <param name="answerSeconds">How long the agent's refusal stays on the screen.</param>
    /// <param name="submit">Answers null when the offer was accepted.</param>
    /// <param name="accepted">Gets what to announce after the dialog has closed.</param>
    public ContractDialog(HubWindow owner, float answerSeconds, Func<ContractOffer, Refusal?> submit, Action<string> accepted)
    {
        dialog = owner.AddDialog("Contract offer", 680, 528);
        var body = dialog.Body;
        salary = body.StepperRow(HubDialog.Padding, 84, dialog.InnerWidth, "Annual salary", StepSalary, out _);
        years = body.StepperRow(HubDialog.Padding, 156, dialog.InnerWidth, "Years", StepYears, out _);
        body.Text(HubDialog.Padding, 246, dialog.InnerWidth, "The first year is paid at signing.", TextStyle.Cell,
            color: Palette.LightGray);
        funds = body.ValueLine(HubDialog.Padding, 282, dialog.InnerWidth, "Available funds");
        fundsAfter = body.ValueLine(HubDialog.Padding, 314, dialog.InnerWidth, "After signing");
        offerButton = dialog.AddConfirm("Make offer", () =>
        {
            var squad = FranchiseManager.self.League.PracticeSquad;
            var reserves = squad.FindNumberOfFilledRosterSpots();
            if (submit(offer) is { } refusal)
            {
                var isAdvice = refusal == Refusal.NoRosterSpot || refusal == Refusal.TooDearForCredit;
                dialog.Refuse(refusal, isAdvice ? float.PositiveInfinity : answerSeconds);
                return;
            }
            dialog.Hide();
            accepted(squad.FindNumberOfFilledRosterSpots() > reserves
                ? "CONTRACT ACCEPTED! HE JOINS THE PRACTICE SQUAD" : "CONTRACT ACCEPTED!");
        });
        dialog.Commands.Bumpers("Lower salary", "Raise salary", StepSalary);
    }

    public ContractOffer Offer => offer;

    public void Show(string name, ContractOffer openingOffer)
    {
        offer = openingOffer;
        dialog.Title.Text = $"Contract for {name}";
        Refresh();
        dialog.Show(offerButton);
    }

    public void Hide() => dialog.Hide();

    void StepSalary(int step)
    {
        if (step > 0)
            offer.IncreaseAnnualSalary();
        else
            offer.DecreaseAnnualSalary();
        Refresh();
    }

    void StepYears(int step)
    {
        if (step > 0)
            offer.IncreaseContractYears();
        else
            offer.DecreaseContractYears();
        Refresh();
    }

    void Refresh()
    {
        var available = FranchiseManager.self.League.Finances.Funds;
        salary.Text = Money.Long(offer.Salary);
        years.Text = $"{offer.Years}";
        funds.Text = Money.Long(available);
        fundsAfter.ShowBalance(available - offer.Salary);
    }
}
