namespace ZentrikFootball;

// The chosen set's plays, three cards to a page.
public sealed partial class PlaybookManager
{
    public const int PlaysPerPage = 3;

    [Length(PlaysPerPage)] public PlayGraphicManager[] playGraphicManagers = [];
    public ScrollBar playSelectScrollbar = null!;
    public Label pageText = null!;

    /// <summary>What the pages show of the set.</summary>
    List<PlayData> offered = [];

    public bool playFlipped { get; private set; }

    /// <summary>Counted from 1.</summary>
    public int page { get; private set; }

    public int pagesInFormation { get; private set; }

    public void ScrollPlaySelectUp() => SetPage(page - 1);

    public void ScrollPlaySelectDown() => SetPage(page + 1);

    /// <summary>Follows a drag of the pages' scroll bar.</summary>
    public void FollowPlaySelectScrollbar() => SetPage(1 + (int)Math.Round((1 - playSelectScrollbar.Value) * (pagesInFormation - 1)));

    public void ToggleFlip() => SetFlipped(!playFlipped);

    /// <summary>Calls the play on a card of the current page. An empty card does nothing.</summary>
    public void SelectPlay(int card)
    {
        if (PlayOn(card) is not { } play)
            return;
        BeginPick();
        PlayManager.instance.SetPlay(play, playFlipped, audible, onOffense);
    }

    public void ReturnToFormationSelect()
    {
        if (!returnToFormationBtn.ActiveSelf || IsKickSet)
            return;
        if (audible)
            CancelAudible();
        else
            ShowFormationSelectWindow();
    }

    PlayData? PlayOn(int card) => offered.ElementAtOrDefault(card + PlaysPerPage * (page - 1));

    void SelectSet(FormationData set)
    {
        if (onOffense && Match.allowSnap)
            Match.DisallowSnap();
        formation = set;
        SetFlipped(false);
        HideFormationSelectWindow();
        playSelectWindow.SetActive(true);
        returnToFormationBtn.SetActive(!IsKickSet);
        flipPlayBtn.SetActive(set.GetFormationType() == FormationType.Offense);
        suggestedPlayBtn.SetActive(set == Plays.self.specialOffPlays || set == Plays.self.specialDefPlays);
        var layout = set.GetFormationPositions();
        titleText.Text = onOffense && !set.HasOwnName && layout.GetSubFormation() != SubFormation.None
            ? $"{layout.GetBaseFormationString()}:  {set.GetSubFormationName()}"
            : set.GetName();
        Offer(set.GetPlays().FindAll(CanBeCalled), startPage: 1);
    }

    static bool CanBeCalled(PlayData play) => play is not PlayDataOff { playType: PlayType.Punt } || Game.IsNotRunningPAT;

    void Offer(List<PlayData> plays, int startPage)
    {
        offered = plays;
        pagesInFormation = Math.Max(1, (plays.Count + PlaysPerPage - 1) / PlaysPerPage);
        playSelectScrollbar.Size = 1f / pagesInFormation;
        SetPage(startPage);
    }

    void SetPage(int number)
    {
        page = Math.Clamp(number, 1, pagesInFormation);
        for (var card = 0; card < PlaysPerPage; card++)
        {
            if (PlayOn(card) is { } play)
                playGraphicManagers[card].DrawPlay(formation!, play);
            else
                playGraphicManagers[card].Clear();
        }
        playSelectScrollbar.Value = 1 - (page - 1) / (float)Math.Max(1, pagesInFormation - 1);
        pageText.Text = $"{page} / {pagesInFormation}";
    }

    void SetFlipped(bool isFlipped)
    {
        playFlipped = isFlipped;
        foreach (var card in playGraphicManagers)
            card.SetFlipped(isFlipped);
    }
}
