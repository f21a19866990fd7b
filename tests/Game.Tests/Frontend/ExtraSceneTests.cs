using Zentrik;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class ExtraSceneTests
{
    static GameSession Open(string scene, string steps = "")
    {
        var session = new GameSession(new() { Scene = scene });
        session.Play($"wait .3\n{steps}");
        return session;
    }

    [Theory]
    [InlineData("Classic Player Editor")]
    [InlineData("Data Grid")]
    [InlineData("Setup Options")]
    [InlineData("Menu Kit")]
    [InlineData("Title Options")]
    [InlineData("Uniform Editor")]
    public void A_scene_is_complete_legible_and_stands_random_input(string scene)
    {
        using var session = Open(scene);
        Assert.Empty(LayoutCheck.Run(session.World));
        Assert.Empty(LegibilityAudit.Run(session.World, 1600, 900));
        new Monkey(session, MonkeyInput.Mouse, seed: 1).Run(minutes: .25f);
        Assert.Empty(session.Errors);
    }

    [Fact]
    public void The_classic_editor_limits_values_and_saves_without_reordering_the_roster()
    {
        using var session = Open("Classic Player Editor", "click WT");
        var editor = session.World.Scenes.FindFirst<PlayerEditor>()!;
        var index = editor.pInfo.currentlyLoadedPlayer.GetPlayerIndex();
        foreach (var (field, text) in new[] { ("Weight", "460"), ("LASTNAME", "O'Neil Jr."), ("SALARY", "lots") })
        {
            var input = editor.pInfo.playerStatTextboxes.Find(box => box.Name == field)!;
            input.Value = text;
            input.Press();
        }
        session.Play("until not yet saved\nclick Save team\nclick Yes\nrestart");
        var player = SavedGameManager.self.LoadTeamCharacteristics(0).GetPlayerAt(index);
        Assert.NotEqual(0, index);
        Assert.Equal((450, "O'NeilJr", 999_999_999), (player.GetWeight(), player.LASTNAME, player.GetSalary()));
    }

    [Fact]
    public void The_grid_sorts_and_filters_by_text_and_refuses_values_of_another_kind()
    {
        const int Speed = 7;
        var grid = new DataGrid();
        foreach (var speed in new[] { 9, 80, 100 })
        {
            var row = new PlayerEditorRow(new());
            Assert.True(row.UpdateValueAt(Speed, speed));
            Assert.False(row.UpdateValueAt(Speed, 1f));
            grid.AddRow(row);
        }
        grid.OrderRowsAscendingByColumn(Speed);
        Assert.Equal(["100", "80", "9"], grid.VisibleRows.Select(row => row.CellAt(Speed).ToString()));
        grid.FilterRows(Speed, "8");
        Assert.Equal((0, 3), (grid.VisibleRows.Count, grid.RowCount));
    }

    [Fact]
    public void A_numeric_grid_cell_shows_its_arrows_from_the_first_press_to_the_third()
    {
        using var session = Open("Data Grid", "key Down Right Right");
        var cell = session.World.Scenes.FindFirst<UIDataGrid>()!.Rows[1].dataCells[2];
        foreach (var expected in new[] { true, true, false })
        {
            session.Play("key F2");
            Assert.Equal(expected, cell.CellIsBeingEdited);
        }
    }

    [Fact]
    public void One_option_window_shows_at_a_time_and_the_weather_starts_anew()
    {
        using var session = Open("Setup Options", "click Weather\nclick next Weather\nclick next Wind");
        Assert.Equal((1, 1), (PersistentData.weather, PersistentData.windType));
        session.Play("click Difficulty");
        Assert.True(DifficultySelectController.isActive && !WeatherSelectController.isActive && !StadiumSelectController.isActive);
        session.Play("click Weather");
        Assert.Equal((0, 0), (PersistentData.weather, PersistentData.windType));
    }

    [Fact]
    public void Menu_pages_lead_back_and_from_the_first_to_the_exit()
    {
        using var session = Open("Menu Kit", "click Teams\nuntil Thornbacks\nkey Escape\nuntil Main menu\nkey Escape");
        Assert.True(session.Shows("Leave?"));
    }

    [Fact]
    public void The_last_source_of_teams_cannot_be_switched_off()
    {
        using var session = Open("Title Options", "click On");
        Assert.True(session.World.Scenes.FindFirst<TitleScreenOptions>()!.useBaseAssets.Value);
    }
}
