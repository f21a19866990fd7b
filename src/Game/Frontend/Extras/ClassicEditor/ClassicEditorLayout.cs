using System;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

/// <summary>Team and list at the left, the selected player's fields in five groups at the right.</summary>
static class ClassicEditorLayout
{
    const float ListWidth = 904, DetailLeft = Measures.Margin + ListWidth + Measures.Gap, Inset = 20;
    const float DetailWidth = Measures.Width - Measures.Margin - DetailLeft, Height = Measures.ContentBottom - Measures.ContentTop;
    const float MarkerRoom = 20;

    static readonly string[] filters = PlayerEditor2018.filterByPositionOptions;

    static readonly (string Name, string Tab, PlayerCharacteristic[] Fields)[] groups =
    [
        ("PlayerStats", "Player", [FIRST, LAST, POS, NUMBER, HEIGHT, WEIGHT, SPEED, AGIL, AWARE, FITNESS, ENDUR]),
        ("OffensiveStats", "Offense", [THR_PWR, THR_ACC, CATCH, BLKING, TLK_BRK, FUMBLE, KCK_PWR, KCK_ACC]),
        ("DefensiveStats", "Defense", [TACKLE, BLK_BRK, HIT_PWR, COVER]),
        ("FranchiseStats", "Franchise", [AGE, POTENTIAL, YRS_CONTRACT, SALARY]),
        ("AppearanceStats", "Looks", [SKIN, PORTRAIT, VISOR, SLEEVES, BANDS, WRAPS]),
    ];

    static readonly (string Field, string Header, float Width, bool IsText)[] columns =
    [
        .. PlayerAttribute.All.Take((int)HEIGHT).Select(ColumnOf),
        ("OVERALL", "OVR", 56 + MarkerRoom, false),
        .. PlayerAttribute.All.Take((int)HEIGHT..(int)PORTRAIT).Select(ColumnOf),
    ];

    public static void Build(Layout screen)
    {
        screen.Header("Classic player editor", "Customize");
        var editor = screen.Add<PlayerEditor>();
        editor.pSelect = screen.Add<PlayerSelectHandler>();
        editor.pInfo = screen.Add<PlayerInfoHandler>();
        editor.pInfo.pEdit = editor;
        screen.Button(1000, 40, 176, "Reset player", () => editor.lightboxLoadDefaultPlayer.Show());
        screen.Button(1188, 40, 176, "Reset team", () => editor.lightboxLoadDefaultTeam.Show());
        screen.Button(1376, 40, 176, "Save team", () => editor.lightboxSaveTeam.Show(), ButtonLook.Main);

        BuildTeam(screen.Panel(Measures.Margin, Measures.ContentTop, ListWidth, 128), editor);
        AddRadioButtons(screen.Area(Measures.Margin, 252, ListWidth, 40), filters, i => editor.filterPlayersByPosition(filters[i]));
        BuildList(screen.Panel(Measures.Margin, 304, ListWidth, Measures.ContentBottom - 304), editor);
        BuildDetail(screen.Panel(DetailLeft, Measures.ContentTop, DetailWidth, Height), editor);

        editor.lightboxLoadDefaultPlayer =
            Ask("Reset this player?", "He gets his built-in name and ratings back.", editor.LoadDefaultPlayer);
        editor.lightboxLoadDefaultTeam = Ask("Reset this team?", "Its saved changes are deleted.", editor.LoadDefaultTeam);
        editor.lightboxSaveTeam = Ask("Save this team?", "It replaces the team as it was saved before.", editor.SaveCurrentTeamToFile);

        Confirmation Ask(string title, string text, Action yes) =>
            Confirmation.Build(screen, title, text, "No", editor.CloseLightboxes, "Yes", yes);
    }

    static (string, string, float, bool) ColumnOf(PlayerAttribute attribute) =>
        (FieldOf(attribute.Id), attribute.Abbreviation, attribute.ColumnWidth + MarkerRoom, attribute.IsText);

    static string FieldOf(PlayerCharacteristic id) => id switch
    {
        FIRST => "FIRSTNAME",
        LAST => "LASTNAME",
        HEIGHT => "Height",
        WEIGHT => "Weight",
        _ => id.ToString(),
    };

    static void BuildTeam(Layout panel, PlayerEditor editor)
    {
        editor.teamLogoBackground = panel.Fill(0, 0, 128, 128, Palette.MediumBlue);
        editor.teamLogo = panel.Picture(12, 12, 104, 104);
        editor.teamSelect = panel.DropDown(148, Inset, 360, [], editor.LoadSelectedTeam);
        editor.teamStatus = panel.Text(148, 98, 360, "", TextStyle.Cell, color: Palette.LightGray);
        editor.ratings = RatingBar.BuildAll(panel, 540, 28, ListWidth - 540 - Inset, step: 36);
    }

    static void BuildList(Layout panel, PlayerEditor editor)
    {
        var table = editor.pSelect.Table = new(panel, columns.Sum(static column => column.Width));
        var headers = WideTable.AddColumns(table.Header, columns.Select(static column => column.Width));
        editor.sortableColumns = [.. headers.Zip(columns, (area, column) =>
        {
            Action<string> sort = column.IsText ? editor.sortTeamByStringAttribute : editor.sortTeamByIntegerAttribute;
            var button = area.HitArea(0, 0, area.Width, area.Height, () => sort(column.Field));
            return AddText(new(button.Box), column.Field, column.Header, TextStyle.Caption);
        })];

        editor.pSelect.playerLinesInUI = new PlayerLineHandler[TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER];
        for (var i = 0; i < editor.pSelect.playerLinesInUI.Length; i++)
        {
            var button = table.AddLine();
            var line = editor.pSelect.playerLinesInUI[i] = button.Add<PlayerLineHandler>();
            var areas = WideTable.AddColumns(new(button.Box), columns.Select(static column => column.Width));
            line.myButton = button;
            line.pEdit = editor;
            line.myStats = [.. areas.Zip(columns, static (area, column) => AddText(area, column.Field, "", TextStyle.Cell))];
            button.Action = line.OnClick;
        }

        static Label AddText(Layout area, string field, string text, TextStyle style)
        {
            var label = area.Text(2, area.Height / 2, area.Width - 4, text, style, Align.Center);
            label.SceneObject.Name = field;
            return label;
        }
    }

    static void BuildDetail(Layout panel, PlayerEditor editor)
    {
        const float ColumnWidth = (DetailWidth - 3 * Inset) / 2, RowStep = 84;
        var info = editor.pInfo;
        info.playerPortrait = panel.Picture(Inset, 8, 120, 120);
        editor.playerStatus = panel.Text(160, 68, DetailWidth - 180, "", TextStyle.Cell, color: Palette.LightGray);
        info.statGroups = [.. groups.Select(group =>
        {
            var area = panel.Area(0, 196, DetailWidth, Height - 196, group.Name);
            foreach (var (i, id) in group.Fields.Index())
                AddField(area.Area(Inset + i % 2 * (ColumnWidth + Inset), i / 2 * RowStep, ColumnWidth, RowStep), id, info);
            return area.SceneObject;
        })];
        AddRadioButtons(panel.Area(Inset, 140, DetailWidth - 2 * Inset, 40), [.. groups.Select(static group => group.Tab)],
            i => info.setStatGroupActive(groups[i].Name));
        info.setStatGroupActive(groups[0].Name);
        foreach (var line in editor.pSelect.playerLinesInUI)
            line.myButton.Right = panel.SceneObject.InChildren<Button>();
    }

    static void AddField(Layout area, PlayerCharacteristic id, PlayerInfoHandler info)
    {
        var field = FieldOf(id);
        var half = (area.Width - 12) / 2;
        area.Caption(0, 12, area.Width, PlayerAttribute.Of(id).Name);
        switch (id)
        {
            case HEIGHT:
                AddList("FEET", 0, half, _ => info.saveHeightToPlayer());
                AddList("INCHES", area.Width - half, half, _ => info.saveHeightToPlayer());
                break;
            case POS:
                AddList(field, 0, area.Width, info.saveStatToPlayer);
                break;
            case SKIN:
                AddList(field, 0, area.Width, info.saveSkinStatToPlayer);
                break;
            case VISOR or SLEEVES or BANDS or WRAPS:
                AddList(field, 0, area.Width, info.savePositionOfStatToPlayer);
                break;
            case FIRST or LAST:
                AddInput(area.Width, input =>
                {
                    PlayerInfoHandler.validateTextField(input);
                    info.saveTextStatToPlayer(input);
                });
                break;
            case PORTRAIT:
                var number = AddInput(half, input => info.setPlayerHeadshot(input));
                area.IconButton(area.Width - 104, 26, Icon.Left, "previous portrait", () => info.setPlayerHeadshot(number, -1));
                area.IconButton(area.Width - 48, 26, Icon.Right, "next portrait", () => info.setPlayerHeadshot(number, 1));
                break;
            default:
                AddInput(area.Width, id == SALARY ? info.saveSalaryToPlayer : info.validateIntegerFieldAndSaveToPlayer);
                break;
        }

        TextField AddInput(float width, Action<TextField> save)
        {
            var input = area.Field(8, 26, width - 8, 64);
            input.EditEnded += () => save(input);
            info.playerStatTextboxes.Add(input);
            Register(input, field, 0);
            return input;
        }

        void AddList(string name, float x, float width, Action<DropDown> save)
        {
            var list = area.DropDown(x + 8, 26, width - 8, PlayerInfoHandler.Options[name]);
            list.Changed += () => save(list);
            info.comboBoxes.Add(list);
            Register(list, name, x);
        }

        void Register(Control control, string name, float x)
        {
            control.SceneObject.Name = name;
            info.editMarks[name] = area.Fill(x, 26, 4, Measures.ControlHeight, PlayerEditor.DEFAULT_BACKGROUND_COLOR);
        }
    }

    static void AddRadioButtons(Layout row, string[] names, Action<int> choose)
    {
        const float Gap = 4;
        var manager = row.Add<PlayerEditorRadioButtonManager>();
        var step = (row.Width + Gap) / names.Length;
        foreach (var (i, name) in names.Index())
        {
            var button = row.Button(i * step, 0, step - Gap, name, () => choose(i), height: row.Height);
            var radio = button.Add<PlayerEditorRadioButton>();
            radio.manager = manager;
            radio.myButton = button;
            button.Clicked += radio.OnClick;
            manager.radioButtons.Add(radio);
        }
        manager.radioButtons[0].OnClick();
    }
}
