using System;

namespace ZentrikFootball;

/// <summary>The two dialogs that sign, or release, all unsigned players at once.</summary>
sealed class BulkContractDialogs
{
    const float SignWidth = 1040, SignHeight = 740;

    /// <summary>So small that "Release them" lies over no button of the window behind: a click too many releases nobody.</summary>
    const float ReleaseWidth = 900, ReleaseHeight = 692;

    static readonly EmptyNote nobodyUnsigned = new(Icon.Check, "Everybody is signed", "Contracts run out at the end of a season.");

    readonly HubDialog signDialog;
    readonly HubDialog releaseDialog;
    readonly HubTable<AskedContract> contracts;
    readonly HubTable<RosterPlayer> unsignedPlayers;
    readonly Label funds;
    readonly Label total;
    readonly Label remaining;
    readonly Label squadNews;
    readonly Button accept;
    readonly Button release;

    /// <param name="finish">Gets what to announce after players were signed or released.</param>
    public BulkContractDialogs(HubWindow owner, Action<string> finish)
    {
        signDialog = owner.AddDialog("Sign all unsigned players", SignWidth, SignHeight);
        signDialog.Body.Paragraph(HubDialog.Padding, 70, signDialog.InnerWidth, 56,
            "THIS LIST SHOWS ALL OF THE SIMULATED CONTRACTS FOR PLAYERS THAT NEED TO BE SIGNED. "
            + "TO MAKE INDIVIDUAL CHANGES, RETURN TO THE PREVIOUS MENU AND OFFER INDIVIDUAL CONTRACTS.", TextStyle.Label);
        squadNews = signDialog.Body.Text(HubDialog.Padding, 44, signDialog.InnerWidth, "", TextStyle.Label, Align.Right, Palette.Yellow);
        contracts = AddTable<AskedContract>(signDialog, height: 384);
        funds = signDialog.Body.Fact(HubDialog.Padding, 524, 240, "Available funds");
        total = signDialog.Body.Fact(400, 524, 240, "Total salaries", Align.Center);
        remaining = signDialog.Body.Fact(SignWidth - HubDialog.Padding - 240, 524, 240, "Remaining funds", Align.Right);
        accept = signDialog.AddConfirm("Accept all", () =>
        {
            if (signDialog.Conclude(FranchiseManager.self.League.Contracts.SignAllPlayers()))
                finish($"ALL CONTRACTS ACCEPTED! {squadNews.Text}");
        });

        releaseDialog = owner.AddDialog("Release all unsigned players", ReleaseWidth, ReleaseHeight, isDanger: true);
        releaseDialog.Body.Paragraph(
            HubDialog.Padding, 70, releaseDialog.InnerWidth, 56, "THESE PLAYERS BECOME FREE AGENTS. RELEASING THEM COSTS NOTHING.",
                TextStyle.Label);
        unsignedPlayers = AddTable<RosterPlayer>(releaseDialog, height: 464);
        release = releaseDialog.AddConfirm("Release them", () =>
        {
            FranchiseManager.self.League.Contracts.ReleaseAllPlayers();
            releaseDialog.Hide();
            finish("ALL UNSIGNED PLAYERS HAVE BEEN RELEASED!");
        }, ButtonLook.Danger);
    }

    public void InitContractSimulation(FranchiseLeague league)
    {
        var asked = league.Contracts.FindUnsignedPlayers().ConvertAll(AskedContract.Of);
        var sum = asked.Sum(static contract => (long)contract.Salary);
        var left = league.Finances.Funds - sum;
        contracts.Show(asked, static (line, contract) =>
        {
            PlayerContractsManager.FillLine(line, contract.Player, contract.Years, contract.Salary);
            line.Cells[^2].Color = line.Cells[^1].Color = Palette.Yellow;
        });
        squadNews.Text = HubText.JoiningPracticeSquad(league.Contracts.PicksForPracticeSquad);
        funds.Text = Money.Short(league.Finances.Funds);
        total.Text = Money.ShortOrDash(sum);
        remaining.Show(Money.Short(left), left < 0 ? Palette.Red : Color.White);
        accept.IsInteractable = !contracts.IsEmpty;
        signDialog.Show(contracts.IsEmpty ? null : accept);
    }

    public void ShowReleaseAllPlayersWindow(FranchiseLeague league)
    {
        unsignedPlayers.Show(league.Contracts.FindUnsignedPlayers(), static (line, player) =>
        {
            var lastContract = player.Roster.yearsOnContract[player.Slot];
            PlayerContractsManager.FillLine(line, player, lastContract > 0 ? lastContract : "-", player.Salary);
            line.Cells[2].Color = line.Cells[^1].Color = Palette.Yellow;
        });
        release.IsInteractable = !unsignedPlayers.IsEmpty;
        releaseDialog.Show();
    }

    static HubTable<T> AddTable<T>(HubDialog dialog, float height) => new(
        dialog.Body, HubDialog.Padding, 130, dialog.InnerWidth, height, PlayerContractsManager.ColumnsFor(dialog.InnerWidth),
        nobodyUnsigned);
}
