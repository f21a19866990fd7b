using System;

namespace ZentrikFootball;

/// <summary>The steps from one season to the next, each with where it stands.</summary>
sealed class OffseasonCard
{
    readonly Layout panel;
    readonly List<(Button Button, Label Status)> steps = [];

    public OffseasonCard(Layout panel, FranchiseManager franchise)
    {
        this.panel = panel;
        AddStep("Player progression", franchise.Show<PlayerProgressionWindow>);
        AddStep("Retired players", franchise.Show<RetiringPlayerManager>);
        AddStep("Draft", franchise.ShowDraftWindow);
        AddStep("Sign players", franchise.Show<PlayerContractsManager>);
        AddStep("Start next season", franchise.StartNextSeason);
    }

    /// <summary>The step that is due.</summary>
    public Button DefaultButton { get; private set; } = null!;

    public void Show(FranchiseLeague league)
    {
        var isDraftDone = league.Data.draftCompleted;
        var unsigned = league.Contracts.FindUnsignedPlayers().Count;
        var obstacle = league.Seasons.FindUnfinishedBusiness();
        var areOnlyCoachesLeft = isDraftDone && unsigned == 0 && obstacle is not null;
        steps[0].Status.Show("SEE HOW YOUR PLAYERS DEVELOPED", Palette.LightGray);
        steps[1].Status.Show($"{league.Data.retiringPlayerList.Count} RETIRED", Palette.LightGray);
        ShowStatus(2, isDraftDone ? null : $"YOUR PICK IN ROUND {league.Data.draftRound + 1}", "COMPLETED");
        ShowStatus(3, !isDraftDone ? "AFTER THE DRAFT" : unsigned > 0 ? $"{unsigned} UNSIGNED" : null, "ALL SIGNED");
        ShowStatus(4, areOnlyCoachesLeft ? $"{obstacle}: SEE FRONT OFFICE" : obstacle, "READY");
        steps[3].Button.IsInteractable = isDraftDone;
        steps[4].Button.IsInteractable = obstacle is null;
        DefaultButton = steps[!isDraftDone ? 2 : obstacle is null ? 4 : 3].Button;
        foreach (var (button, _) in steps)
            button.Look = button == DefaultButton && !areOnlyCoachesLeft ? ButtonLook.Main : ButtonLook.Plain;
    }

    void ShowStatus(int step, string? open, string done) =>
        steps[step].Status.Show(open ?? done, open is null ? Palette.Green : Palette.Orange);

    void AddStep(string name, Action press)
    {
        var top = 60 + steps.Count * 66;
        steps.Add((panel.Button(20, top, 280, name, press, height: 54), panel.Text(320, top + 27, panel.Width - 336, "", TextStyle.Label)));
    }
}
