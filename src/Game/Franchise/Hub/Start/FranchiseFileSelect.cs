namespace ZentrikFootball;

/// <summary>The card of one franchise slot: new, in use, or unreadable.</summary>
public sealed class FranchiseFileSelect : Component
{
    const float Width = 490;
    const float Inner = Width - 48;
    const float ButtonTop = 636, ButtonHeight = 56, DeleteWidth = 136;
    const float PlateHeight = 368;

    public Label franchiseTitle = null!;
    public Label franchiseStatus = null!;
    public Button selectBtn = null!;
    public Button deleteBtn = null!;
    public Confirmation confirmDelete = null!;

    TeamPlate plate = null!;
    Label note = null!;
    SceneObject invitation = null!;
    int slot;
    int? club;

    /// <summary>What the card shows, kept so that opening the slot needn't read it again.</summary>
    public FranchiseSave? Save { get; private set; }

    /// <summary>
    /// The card shows a slot whose files are gone, as after deleting all saved data, or a club that has got another name.
    /// </summary>
    public bool IsStale => !invitation.ActiveSelf && !SavedGameManager.self.FranchiseSlotExists(slot)
        || club is { } team && franchiseTitle.Text != HubText.City(team);

    public static FranchiseFileSelect[] BuildPage(Layout page, TitleScreenScript title)
    {
        page.Backdrop();
        page.Header("Franchise", "Choose a slot");
        var cards = Enumerable.Range(0, SavedGameManager.NumberOfSlots).Select(place => BuildCard(page, place, title)).ToArray();
        foreach (var (place, card) in cards.Index())
        {
            card.confirmDelete = Confirmation.Build(page, $"Delete slot {place + 1}?", "All seasons of its franchise are lost for good.",
                "Keep", card.HideConfirmDelete, "Delete", card.DeleteSlot);
        }
        title.navigation.fs_franchiseFileSelect = cards[0].selectBtn;
        return cards;
    }

    /// <param name="s">The slot, counted from 1.</param>
    public void Init(int s)
    {
        slot = s;
        confirmDelete.Hide();
        var state = SavedGameManager.self.ReadFranchise(slot, out var save);
        Save = save;
        deleteBtn.SceneObject.SetActive(state is FileState.Good or FileState.Damaged);
        invitation.SetActive(state == FileState.Missing);
        note.Text = "";
        club = null;
        selectBtn.Box.SetRect(24, ButtonTop, deleteBtn.SceneObject.ActiveSelf ? Inner - DeleteWidth - Measures.Gap : Inner, ButtonHeight);
        selectBtn.IsInteractable = state != FileState.Damaged;
        switch (state)
        {
            case FileState.Good:
                ShowFranchise(new(save!));
                break;
            case FileState.Missing:
                Show("NEW", "\n      START A NEW FRANCHISE\n", "Start", HubArt.NewFranchise);
                break;
            case FileState.Locked:
                Show("UNAVAILABLE", "ITS FILES CAN'T BE OPENED RIGHT NOW. ANOTHER PROGRAM MAY BE USING THEM.", "Try again",
                    HubArt.LeagueLogo);
                break;
            case FileState.Newer:
                Show("NEWER VERSION", "A NEWER VERSION OF THE GAME SAVED THIS FRANCHISE. CONTINUE IT WITH THAT VERSION.", "Try again",
                    HubArt.LeagueLogo);
                break;
            default:
                Show("DAMAGED", "THIS FRANCHISE CAN'T BE READ, AND THERE IS NO EARLIER SAVE. DELETE IT TO USE THE SLOT AGAIN.", "Continue",
                    HubArt.DamagedFranchise);
                break;
        }
        if (FranchiseManager.HasUnsavedMatchOf(slot))
            note.Text = "A finished match waits to be saved";
    }

    public void ShowConfirmDelete() => confirmDelete.Show();

    public void HideConfirmDelete()
    {
        confirmDelete.Hide();
        WidgetHost.Current.Focus.StartAt(selectBtn.IsInteractable ? selectBtn : deleteBtn);
    }

    public void DeleteSlot()
    {
        SavedGameManager.self.DeleteFranchiseData(slot);
        Init(slot);
        HideConfirmDelete();
    }

    static FranchiseFileSelect BuildCard(Layout page, int place, TitleScreenScript title)
    {
        var panel = page.Panel(Measures.Margin + place * (Width + 17), Measures.ContentTop, Width,
            Measures.ContentBottom - Measures.ContentTop);
        var card = panel.Add<FranchiseFileSelect>();
        card.plate = new(panel, 0, 0, Width, PlateHeight);
        panel.Caption(24, PlateHeight + 32, Inner, $"Slot {place + 1}");
        card.franchiseTitle = panel.Text(24, PlateHeight + 68, Inner, "", TextStyle.Title);
        card.franchiseStatus = panel.Paragraph(24, PlateHeight + 108, Inner, 136, "", TextStyle.Button, Palette.LightGray);
        card.note = panel.Caption(24, PlateHeight + 32, Inner, "", Align.Right);

        // The invitation is an indented second line, and its icon stands in the indent.
        var invitation = panel.Section("invitation");
        card.invitation = invitation.SceneObject;
        invitation.Symbol(22, PlateHeight + 143, 22, Icon.Plus, Palette.BrightBlue);
        invitation.Advice(24, PlateHeight + 178, Inner, 56, "Choose one of 36 clubs and lead it from tier 3 to the title.");

        card.selectBtn = panel.Button(24, ButtonTop, Inner, "Start", () => title.SelectSlot(place + 1), ButtonLook.Main,
            height: ButtonHeight);
        card.selectBtn.TakesPressesAtOnce = true;
        card.deleteBtn = panel.Button(Width - 24 - DeleteWidth, ButtonTop, DeleteWidth, "Delete", card.ShowConfirmDelete,
            height: ButtonHeight);
        return card;
    }

    static string WeekText(FranchiseLeague league) => league.Calendar.InRegularSeason() ? $"WEEK {league.Calendar.Week}"
        : league.Schedule.FindUserFixture() is { } game ? Bracket.NameOf(league, game).ToUpperInvariant()
        : league.Data.waitingOnDemotionGame && !league.Calendar.IsSeasonOver() ? MatchupCard.WaitingText : "SEASON OVER";

    void ShowFranchise(FranchiseLeague league)
    {
        club = league.UserTeam;
        var record = HubText.Record(league.SeasonOf(league.UserTeam));
        var status = $"TIER {league.Data.currentTier}\nSEASON {league.Calendar.Season}\n{WeekText(league)}\nRECORD {record}";
        Show(HubText.City(league.UserTeam), status, "Continue", null);
        note.Text = $"{league.Calendar.SeasonYear}";
        plate.Show(AssetManager.GetSmallTeamLogo(league.UserTeam), TeamPlate.ColorOf(league.UserTeam));
    }

    void Show(string name, string status, string action, Sprite? picture)
    {
        franchiseTitle.Text = name;
        franchiseStatus.Text = status;
        selectBtn.SetCaption(action);
        plate.Show(picture, Palette.MediumBlue);
    }
}
