namespace ZentrikFootball;

/// <summary>One slot of the formation list.</summary>
public sealed class PlaybookFormationItem : Component
{
    public Label formationName = null!, subFormationName = null!;
    public SceneObject subFormationSelection = null!;
    public Button selector = null!;

    /// <summary>How far the name moves up from the middle to make room for the sub-formation.</summary>
    public float nameLift;

    /// <param name="entry">Null hides the slot, in a playbook with few formations.</param>
    public void Show(FormationList.Entry? entry, bool isSelected)
    {
        SceneObject.SetActive(entry is not null);
        if (entry is null)
            return;
        formationName.Text = entry.Sets[0].GetName();
        selector.Fill = isSelected ? Palette.BrightBlue : Palette.MediumBlue;
        subFormationSelection.SetActive(isSelected && entry.Sets.Count > 1);
        formationName.Box.LocalPosition = formationName.Box.LocalPosition with { Y = subFormationSelection.ActiveSelf ? nameLift : 0 };
        subFormationName.Text = $"{entry.Shown.GetSubFormationName()} ({entry.SubIndex + 1}/{entry.Sets.Count})";
    }
}
