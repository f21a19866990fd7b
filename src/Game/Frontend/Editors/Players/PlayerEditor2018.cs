using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>The player editor: a team's players in a filtered list, and a window that edits one of them.</summary>
public sealed partial class PlayerEditor2018 : CachedTeamEditor
{
    public static readonly string[] filterByPositionOptions = ["ALL", "OFF", "DEF", "ST", .. PlayerCharacteristics.Positions];

    public Label filterByPosition = null!;

    // The banner of the highlighted player.
    public Image playerImage = null!, playerBackground = null!;
    public Label playerName = null!, position = null!, number = null!, height = null!, weight = null!, age = null!;

    [Length(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER)] public PlayerEditorLine2018[] players = [];
    public PlayerEditorControllerManager controllerManager = null!;

    int filterByPositionIndex;

    public override bool IsDialogOpen => base.IsDialogOpen || numpad.IsShown;

    internal WideTable Table { get; set; } = null!;

    /// <summary>Whole dollars, such as "$1,250,000"; "0" for a text that is no number.</summary>
    public static string FormatDollarAmount(string dollarAmount)
    {
        if (int.TryParse(StripCurrencySymbols(dollarAmount), CultureInfo.InvariantCulture, out var amount))
            return string.Create(CultureInfo.InvariantCulture, $"${Math.Max(0, amount):N0}");
        Log.Info($"dollarAmount was in unrecognized format, not attempting to convert{Environment.StackTrace}");
        return "0";
    }

    /// <summary>Removes the dollar sign, the separators and the cents.</summary>
    public static string StripCurrencySymbols(string dollarAmount)
    {
        var digits = dollarAmount.Replace("$", "").Replace(",", "");
        return digits.IndexOf('.') is > 0 and var point ? digits[..point] : digits;
    }

    public void Init()
    {
        filterByPositionIndex = 0;
        filterByPosition.Text = filterByPositionOptions[0];
        ChangeTeams(0);
    }

    public override void ChangeTeams(int teamIndex) => StartRoutine(PopupLoadingScreen.self.ShowWhile("LOADING TEAM", () =>
    {
        var team = SetCurrentTeam(teamIndex);
        teamImage.Sprite = AssetManager.GetSmallTeamLogo(teamIndex);
        playerBackground.Color = editBackground.Color = team.GetLogoBackground();
        SetActivePlayerBanner(team.GetPlayerAt(0));
        ReloadPlayersInUI();
    }));

    public void StepPlayerFilter(int step)
    {
        filterByPositionIndex = Cycle.Step(filterByPositionIndex, step, filterByPositionOptions.Length);
        filterByPosition.Text = filterByPositionOptions[filterByPositionIndex];
        ReloadPlayersInUI();
    }

    public void ReloadPlayersInUI()
    {
        var filter = filterByPositionOptions[filterByPositionIndex];
        var shown = GetCurrentlyLoadedTeam().currentRosterFile.GetAllPlayers().FindAll(pc => FilterContains(filter, pc.GetPosition()));
        for (var i = 0; i < players.Length; i++)
        {
            players[i].SceneObject.SetActive(i < shown.Count);
            if (i < shown.Count)
                players[i].PopulateLineWithPlayer(i, shown[i]);
        }
        if (editPlayerWindow.IsActive || shown.Count == 0)
            return;
        if (WidgetHost.Current.Focus.Current is { } focused && !focused.Transform.IsDescendantOf(Table.View.Transform))
            players[0].ShowInBanner(); // the button that turned the page keeps the focus for the next press
        else
            players[0].Highlight();
    }

    /// <summary>Shows only those of the filled lines whose player has this position, without reloading them.</summary>
    public void FilterPlayers(string wanted)
    {
        foreach (var line in players)
            line.SceneObject.SetActive(wanted.Equals(line.playerCharacteristics?.GetPosition(), StringComparison.OrdinalIgnoreCase));
    }

    public void SetActivePlayerBanner(PlayerCharacteristics pc)
    {
        playerName.Text = $"{pc.FIRSTNAME} {pc.LASTNAME}";
        position.Text = pc.GetPosition() ?? "";
        number.Text = $"{pc.GetJerseyNumber()}";
        height.Text = pc.GetFormattedHeight();
        weight.Text = $"{pc.GetWeight()}";
        age.Text = $"{pc.GetAge()}";
        playerImage.Sprite = PortraitManager.self.LoadPlayerPortrait(pc.GetSkin(), pc.GetPortrait());
    }

    public override void ResetToDefaultTeam()
    {
        base.ResetToDefaultTeam();

        // An open edit window would go on showing, and writing back, the record that was just dropped.
        editPlayerWindow.SetActive(false);
        SetCurrentTeam(currentlySelectedTeamIndex);
        ReloadPlayersInUI();
    }

    protected override void OnLateFrame() => Table.MoveHeader();

    static bool FilterContains(string filter, string? position) => filter switch
    {
        "ALL" => true,
        "OFF" => TeamCharacteristics.LIST_OF_OFFENSIVE_POSITIONS.Contains(position),
        "DEF" => TeamCharacteristics.LIST_OF_DEFENSIVE_POSITIONS.Contains(position),
        "ST" => TeamCharacteristics.LIST_OF_ST_POSITIONS.Contains(position),
        _ => position == filter,
    };
}
