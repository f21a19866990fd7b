namespace ZentrikFootball.Playtest;

/// <summary>Records which controls are pressed, by whatever.</summary>
sealed class PressRecorder
{
    readonly List<Control> pressed = [];
    readonly List<Action> detach = [];
    readonly List<(DropDown List, bool WasOpen)> lists = [];

    public PressRecorder(IEnumerable<Control> controls)
    {
        foreach (var control in controls)
        {
            void Note() => pressed.Add(control);
            switch (control)
            {
                case Button button:
                    button.Clicked += Note;
                    detach.Add(() => button.Clicked -= Note);
                    break;
                case Toggle toggle:
                    toggle.Changed += Note;
                    detach.Add(() => toggle.Changed -= Note);
                    break;
                case DropDown list:
                    lists.Add((list, list.IsOpen));
                    break;
            }
        }
    }

    /// <returns>The controls that were pressed, the first of them last when it pressed others in turn.</returns>
    public List<Control> Stop()
    {
        detach.ForEach(static action => action());
        pressed.AddRange(lists.Where(static entry => entry.List.IsOpen && !entry.WasOpen).Select(static entry => entry.List));
        return pressed;
    }
}
