namespace ZentrikFootball;

public sealed class StadiumSelectController : GameSetupOptionBase<StadiumSelectController>
{
    public Image stadiumPreview = null!;
    public Label stadiumName = null!, stadiumCapacity = null!;

    public static void Show() => instance.ShowWindow();

    /// <summary>The options run against the order of the stadium list: the next option is the previous stadium.</summary>
    public static void SelectNextOption()
    {
        StadiumSetDatabase.SetPrevStadium();
        instance.SelectStadium();
    }

    public static void SelectPreviousOption()
    {
        StadiumSetDatabase.SetNextStadium();
        instance.SelectStadium();
    }

    protected override void OnEnabled() => SelectStadium();

    void SelectStadium()
    {
        var stadium = PersistentData.stadiumSet = StadiumSetDatabase.GetStadiumData();
        stadiumPreview.Sprite = stadium.previewImage;
        stadiumName.Text = stadium.stadiumName;
        stadiumCapacity.Text = $"CAPACITY {stadium.capacity}";
    }
}
