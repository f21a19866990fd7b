namespace ZentrikFootball;

/// <summary>Plans the weekly practice. The bumpers change whatever has the focus.</summary>
public sealed class PracticeStrategyManager : HubWindow
{
    const float HeadHeight = 176, DrillsTop = Top + HeadHeight + Measures.Gap;
    const int DrillsPerColumn = 4;

    public Label practiceIntensity_Txt = null!, practicePoints_Txt = null!;
    public Image practiceIntensity_Img = null!;
    public Button intensityRow = null!;

    readonly List<PracticeDrillSlot> practiceDrillSlots = [];

    /// <summary>Null for the intensity.</summary>
    PracticeDrills? selectedDrill;

    protected override Control DefaultControl => intensityRow;

    PracticePlan Plan => League.Practice;

    protected override void Build(Layout window)
    {
        const float Step = (FullWidth + Measures.Gap) / 3;
        AddBanner("Practice");
        AddAnnouncement();
        var head = window.Panel(Left, Top, FullWidth, HeadHeight);
        practiceIntensity_Img = head.Picture(32, 16, 144, 144);
        practiceIntensity_Txt = head.StepperRow(208, 20, 620, "Intensity", StepIntensity, out intensityRow);
        intensityRow.Focused += () => selectedDrill = null;
        head.Paragraph(224, 96, 980, 78,
            "Harder practice gives more points for the drills and costs morale. The drills of a whole season decide "
            + "how your players develop. Lowering the intensity clears the plan. "
            + "Pass rushing trains nobody; it counts only for the coaches' badges.", TextStyle.Cell, Palette.LightGray);
        head.Caption(FullWidth - 272, 52, 240, "Points left", Align.Right);
        practicePoints_Txt = head.Text(FullWidth - 272, 108, 240, "", TextStyle.Hero, Align.Right);
        foreach (var (i, unit) in new[] { "Offense", "Defense", "General" }.Index())
        {
            var column = window.Panel(Left + i * Step, DrillsTop, Step - Measures.Gap, Measures.ContentBottom - DrillsTop, unit);
            for (var row = 0; row < DrillsPerColumn; row++)
                AddDrill(column, 56 + row * 116, (PracticeDrills)(i * DrillsPerColumn + row));
        }
        Commands.Bumpers("Less", "More", StepSelection);
    }

    protected override void Open()
    {
        selectedDrill = null;
        Refresh();
    }

    protected override void Leave() => Franchise.ShowFrontOfficeTab();

    void AddDrill(Layout column, float top, PracticeDrills drill)
    {
        var slot = new PracticeDrillSlot(column, top, drill, step => StepDrill(drill, step));
        slot.Button.Focused += () => selectedDrill = drill;
        practiceDrillSlots.Add(slot);
    }

    void StepSelection(int step)
    {
        if (selectedDrill is { } drill)
            StepDrill(drill, step);
        else
            StepIntensity(step);
    }

    void StepIntensity(int step)
    {
        if (step > 0)
            Plan.IncreasePracticeIntensity();
        else
            Plan.DecreasePracticeIntensity();
        Commit();
        Refresh();
    }

    void StepDrill(PracticeDrills drill, int step)
    {
        selectedDrill = drill;
        if (step > 0 && Plan.RemainingPoints <= 0)
        {
            Announce("NO POINTS LEFT: LOWER A DRILL OR RAISE THE INTENSITY", Palette.Orange);
            return;
        }
        if (step > 0)
            Plan.IncreaseValue(drill);
        else
            Plan.DecreaseValue(drill);
        Commit();
        Refresh();
    }

    void Refresh()
    {
        practiceIntensity_Txt.Text = PracticePlan.IntensityWords[Plan.Intensity];
        practiceIntensity_Img.Show(HubArt.PracticeIntensity(Plan.Intensity));
        practicePoints_Txt.Show($"{Plan.RemainingPoints}/{Plan.Budget}", Plan.RemainingPoints < 0 ? Palette.Red : Color.White);
        foreach (var (drill, slot) in practiceDrillSlots.Index())
            slot.SetValue(Plan.GetPracticeValueForWeek((PracticeDrills)drill));
    }
}
