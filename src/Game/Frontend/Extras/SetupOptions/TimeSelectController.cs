namespace ZentrikFootball;

public sealed class TimeSelectController : SingleRowOption<TimeSelectController>
{
    public static void Show() => instance.row.Highlight();
    public static void SelectNextTimeOption() => instance.row.Step(1);
    public static void SelectPreviousTimeOption() => instance.row.Step(-1);

    protected override void Apply(int index) => PersistentData.timeOfDay = index;
}
