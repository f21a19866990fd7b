namespace ZentrikFootball;

/// <summary>
/// One side of a playbook as the play-calling screen lists it. On offense, a run of consecutive sets with the same base formation is
/// one entry, whose sets are its sub-formations; on defense every set is an entry.
/// </summary>
public sealed class FormationList
{
    readonly List<Entry> entries = [];

    public FormationList(IReadOnlyList<FormationData> playbook, bool groupsSets)
    {
        foreach (var set in playbook)
        {
            if (!groupsSets || entries.Count == 0 || BaseOf(entries[^1].Sets[0]) != BaseOf(set))
                entries.Add(new());
            entries[^1].Sets.Add(set);
        }

        static BaseFormation BaseOf(FormationData set) => set.GetFormationPositions().GetBaseFormation();
    }

    public int Count => entries.Count;

    public Entry this[int index] => entries[index];

    public sealed class Entry
    {
        public List<FormationData> Sets { get; } = [];

        /// <summary>The sub-formation that was shown last.</summary>
        public int SubIndex { get; set; }

        public FormationData Shown => Sets[SubIndex];
    }
}
