using System;

namespace ZentrikFootball;

/// <summary>The steps from one season to the next, each with where it stands.</summary>
sealed class OffseasonCard
{
    readonly Layout panel;
    readonly List<Step> steps = [];
    readonly Step progression, retirements, draft, players, coaches, nextSeason;

    public OffseasonCard(Layout panel, FranchiseManager franchise)
    {
        this.panel = panel;
        progression = AddStep("Player progression", franchise.Show<PlayerProgressionWindow>);
        retirements = AddStep("Retired players", franchise.Show<RetiringPlayerManager>);
        draft = AddStep("Draft", franchise.ShowDraftWindow);
        players = AddStep("Sign players", franchise.Show<PlayerContractsManager>);
        coaches = AddStep("Renew coaches", franchise.Show<CoachingStaffManager>);
        nextSeason = AddStep("Start next season", franchise.StartNextSeason);
        foreach (var (button, _) in steps)
            button.TakesPressesAtOnce = button != nextSeason.Button;
    }

    /// <summary>
    /// The step that is due. Until the first pick it is none that can't be taken back: whoever simulates the season with one key presses
    /// it once too often.
    /// </summary>
    public Button DefaultButton { get; private set; } = null!;

    public void Show(FranchiseLeague league)
    {
        var isDraftDone = league.Data.draftCompleted;
        var unsigned = league.Contracts.FindUnsignedPlayers().Count;
        var expired = league.Staff.GetNumberOfExpiredContracts();
        var vacant = league.Staff.GetNumberOfVacantPositions();
        var obstacle = league.Seasons.FindUnfinishedBusiness();
        progression.Status.Show("SEE HOW YOUR PLAYERS DEVELOPED", Palette.LightGray);
        retirements.Status.Show($"{league.Data.retiringPlayerList.Count} RETIRED", Palette.LightGray);
        draft.Show(isDraftDone ? null : DescribePick(league), "COMPLETED");
        players.Show(!isDraftDone ? "AFTER THE DRAFT" : unsigned > 0 ? $"{unsigned} UNSIGNED" : null, "ALL SIGNED");
        coaches.Show(expired > 0 ? $"{expired} EXPIRED" : vacant > 0 ? $"{vacant} VACANT" : null, "NONE EXPIRED");
        nextSeason.Show(obstacle, "READY");
        players.Button.IsInteractable = isDraftDone;
        nextSeason.Button.IsInteractable = obstacle is null;

        var due = (!isDraftDone ? draft : unsigned > 0 ? players : expired > 0 ? coaches : nextSeason).Button;
        foreach (var (button, _) in steps)
            button.Look = button == due ? ButtonLook.Main : ButtonLook.Plain;
        DefaultButton = !isDraftDone && !league.Draft.HasUserPicked ? progression.Button : due;
    }

    /// <summary>What is left of the scouting points lapses with the draft.</summary>
    static string DescribePick(FranchiseLeague league) => league.Scouting.SpendablePoints > 0
        ? $"ROUND {league.Data.draftRound + 1} - SPEND YOUR SCOUTING POINTS FIRST"
        : $"YOUR PICK IN ROUND {league.Data.draftRound + 1}";

    Step AddStep(string name, Action press)
    {
        var top = 56 + steps.Count * 56;
        steps.Add(new(panel.Button(20, top, 280, name, press), panel.Text(320, top + 24, panel.Width - 336, "", TextStyle.Label)));
        return steps[^1];
    }

    sealed record Step(Button Button, Label Status)
    {
        /// <param name="open">What is still to do; null when nothing is.</param>
        public void Show(string? open, string done)
        {
            Status.Show(open ?? done, open is null ? Palette.Green : Palette.Orange);
            Status.Icon = open is null ? Icon.Check : null;
        }
    }
}
