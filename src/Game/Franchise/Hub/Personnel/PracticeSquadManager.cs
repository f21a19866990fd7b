using System;

namespace ZentrikFootball;

/// <summary>Lists the practice squad, and moves a player up to the main roster.</summary>
public sealed class PracticeSquadManager : HubWindow
{
    static readonly EmptyNote whenEmpty =
        new(Icon.Shield, "No reserve at this position", "Send players down from the depth chart, or sign them while the roster is full.");

    PlayerBrowser browser = null!;

    protected override Control? DefaultControl => browser.Table.SelectedButton;

    protected override void Build(Layout window)
    {
        AddBusinessBanner("Practice squad");
        browser = new(window, PlayerBrowser.RatingColumns, whenEmpty, Top)
        {
            FindPlayers = position => [.. RosterPlayer.AllOf(League.PracticeSquad).Where(player => player.Position == position)],
            FillLine = FillLine,
        };
        browser.Table.Highlighted = ShowActivePlayer;
        browser.Card.AddButton("Send to active roster", SendOnce);
        Commands.Bumpers("position", browser.Tabs.StepAround).Action3("Send to active roster", SendOnce);

        void SendOnce() => Franchise.Debounce(SendPlayerToActiveRoster);
    }

    /// <summary>A squad is small, so it opens on the first position that has somebody.</summary>
    protected override void Open()
    {
        var first = Array.FindIndex(TeamAttributes.allPositions, League.PracticeSquad.pos.Contains);
        browser.Tabs.Select(Math.Max(0, first));
        MarkPositions();
    }

    protected override void Leave() => Franchise.ShowPersonnelTab();

    static void FillLine(HubLine line, RosterPlayer player)
    {
        PlayerBrowser.FillRatings(line, player);
        if (player.IsInjured)
            line.Tint(Palette.Red);
    }

    void MarkPositions() => browser.Tabs.ShowAlerts(tab => League.PracticeSquad.pos.Contains(TeamAttributes.allPositions[tab]));

    void ShowActivePlayer(RosterPlayer player)
    {
        var roster = League.UserRoster;
        var places = League.Moves.FreePlaces == 0 ? "ROSTER AND SQUAD FULL: RELEASE SOMEBODY FIRST"
            : League.Moves.IsRosterFull ? "ACTIVE ROSTER FULL: SEND SOMEBODY DOWN FROM THE DEPTH CHART FIRST"
            : $"ACTIVE ROSTER: {roster.FindNumberOfFilledRosterSpots()}/{roster.playersOnRoster}";
        browser.Card.Show(player, League.UserTeam);
        browser.Card.Note.Text = $"{places}{(player.IsInjured ? "\nINJURED" : "")}";
    }

    void SendPlayerToActiveRoster()
    {
        if (browser.Table.IsEmpty)
            return;
        var player = browser.Table.Selected;
        var name = player.ShortName;
        if (League.Moves.SendPlayerToActiveRoster(player.Slot) is { } refusal)
        {
            Announce(refusal, Palette.Red);
            return;
        }
        Commit($"{name} SENT TO ACTIVE ROSTER AS A RESERVE");
        browser.Refresh();
        MarkPositions();
    }
}
