namespace ZentrikFootball;

public sealed class WeatherSelectController : SingleRowOption<WeatherSelectController>
{
    public static void Show()
    {
        instance.ShowWindow();
        instance.row.Highlight();
    }

    public static void SelectNextWeatherOption() => instance.row.Step(1);
    public static void SelectPreviousWeatherOption() => instance.row.Step(-1);

    /// <summary>Takes the highlight off all three rows.</summary>
    public static void HideWeatherOptionWindows() => instance.row.Group.Highlight(null);

    protected override void Apply(int index) => PersistentData.weather = index;
}
