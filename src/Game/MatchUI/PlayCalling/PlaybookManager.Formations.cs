namespace ZentrikFootball;

// The formation list and the preview of its selected entry.
public sealed partial class PlaybookManager
{
    public const int FormationSlots = 5;

    [Length(FormationSlots)] public PlaybookFormationItem[] playbookFormationList = [];
    public FormationPreview formationPreview = null!;
    public ScrollBar formationScrollbar = null!;
    public Label playsInFormationTxt = null!;

    readonly PressSeries clicks = new();

    FormationList offenseList = new([], groupsSets: true);
    FormationList defenseList = new([], groupsSets: false);

    /// <summary>The entry in the first slot.</summary>
    int formationListStartIndex;

    /// <summary>The entry in the preview.</summary>
    int baseFormationIndex;

    FormationList Formations => onOffense ? offenseList : defenseList;

    int LastStartIndex => Math.Max(0, Formations.Count - FormationSlots);

    public void ShowFormation(int slot) => Preview(formationListStartIndex + slot);

    /// <summary>A click shows a slot's formation, a double click opens its plays.</summary>
    public void ClickFormation(int slot)
    {
        if (formationListStartIndex + slot != baseFormationIndex)
        {
            ShowFormation(slot);
            clicks.Start();
        }
        else if (!clicks.TryStart())
        {
            SelectFormation();
        }
    }

    public void SelectFormation() => SelectSet(Formations[baseFormationIndex].Shown);

    /// <summary>For whoever has just been swapped in.</summary>
    public void RefreshPreview() => Preview(baseFormationIndex);

    public void ScrollFormationUp() => Preview(baseFormationIndex - 1);

    public void ScrollFormationDown() => Preview(baseFormationIndex + 1);

    public void SelectNextSubFormation() => StepSubFormation(1);

    public void SelectPrevSubFormation() => StepSubFormation(-1);

    /// <summary>Follows a drag of the list's scroll bar.</summary>
    public void FollowFormationScrollbar() => ScrollListTo((int)Math.Round((1 - formationScrollbar.Value) * LastStartIndex));

    void ShowFormationSelectWindow()
    {
        playSelectWindow.SetActive(false);
        titleText.Text = "SELECT A FORMATION";
        Preview(baseFormationIndex);
        formationSelectWindow.SetActive(true);
        mainWindow.SetActive(true);
    }

    /// <summary>Moves the list under the selection, which stays in its slot.</summary>
    void ScrollListTo(int startIndex)
    {
        var slot = baseFormationIndex - formationListStartIndex;
        formationListStartIndex = Math.Clamp(startIndex, 0, LastStartIndex);
        ShowFormation(slot);
    }

    void StepSubFormation(int step)
    {
        var entry = Formations[baseFormationIndex];
        entry.SubIndex = Math.Clamp(entry.SubIndex + step, 0, entry.Sets.Count - 1);
        Preview(baseFormationIndex);
    }

    /// <summary>Selects an entry. The list scrolls only when the entry would be outside the slots.</summary>
    void Preview(int index)
    {
        if (index < 0 || index >= Formations.Count)
            return;
        baseFormationIndex = index;
        formationListStartIndex = Math.Clamp(formationListStartIndex, index - FormationSlots + 1, index);
        for (var slot = 0; slot < FormationSlots; slot++)
        {
            var listed = formationListStartIndex + slot;
            playbookFormationList[slot].Show(listed < Formations.Count ? Formations[listed] : null, listed == index);
        }
        formationScrollbar.Size = FormationSlots / (float)Formations.Count;
        formationScrollbar.Value = 1 - formationListStartIndex / (float)Math.Max(1, LastStartIndex);

        var set = Formations[index].Shown;
        var count = set.GetNumberOfPlaysInFormation();
        var name = set.GetFormationType() == FormationType.Offense && !set.HasOwnName ? set.GetSubFormationName() : set.GetName();
        playsInFormationTxt.Text = $"{name}  -  {count} {(count == 1 ? "PLAY" : "PLAYS")}";
        formationPreview.Show(set, MatchSide.Of(player));
    }
}
