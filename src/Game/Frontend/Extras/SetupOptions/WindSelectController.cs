namespace ZentrikFootball;

public sealed class WindSelectController : SingleRowOption<WindSelectController>
{
    public static void Show() => instance.row.Highlight();
    public static void SelectNextWindOption() => instance.row.Step(1);
    public static void SelectPreviousWindOption() => instance.row.Step(-1);

    protected override void Apply(int index) => PersistentData.windType = index;
}
