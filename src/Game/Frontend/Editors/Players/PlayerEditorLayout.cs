using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

static class PlayerEditorLayout
{
    const float Width = Measures.Width - 2 * Measures.Margin, BannerHeight = 120, Inset = 24;
    const int MaxNameLength = 20, MaxDigits = 9;

    /// <summary>The columns of the edit window.</summary>
    static readonly (string Heading, PlayerCharacteristic[] Attributes, string Note)[] groups =
    [
        ("Player", [FIRST, LAST, POS, NUMBER, HEIGHT, WEIGHT, AGE], "Franchises that have begun keep their own players."),
        ("Athlete", [SPEED, AGIL, AWARE, FITNESS, ENDUR, DISCIPLINE, POTENTIAL], "Fitness counts only in the overall."),
        ("Offense", [THR_PWR, THR_ACC, CATCH, BLKING, TLK_BRK, FUMBLE], ""),
        ("Defense and kicking", [TACKLE, BLK_BRK, HIT_PWR, COVER, KCK_PWR, KCK_ACC],
            "Hit power and kicking accuracy count only in the overall."),
        ("Looks and contract", [SKIN, PORTRAIT, VISOR, SLEEVES, BANDS, WRAPS, YRS_CONTRACT, SALARY],
            "Wraps, years and salary have no effect in this version."),
    ];

    public static PlayerEditor2018 Build(Layout screen, TitleScreenScript title)
    {
        var window = screen.Window("player editor");
        var editor = window.Add<PlayerEditor2018>();
        editor.controllerManager = window.Add<PlayerEditorControllerManager>();
        editor.controllerManager.titleScreenScript = title;
        editor.controllerManager.playerEditorScript = editor;
        var (keys, pad) = EditorLayout.BuildFrame(window, editor, "Player editor");
        BuildBanner(window.Panel(Measures.Margin, Measures.ContentTop, Width, BannerHeight), editor);
        const float ListTop = Measures.ContentTop + BannerHeight + Measures.Gap;
        BuildList(window.Panel(Measures.Margin, ListTop, Width, Measures.ContentBottom - ListTop), editor);
        BuildEditWindow(window.Window("edit player"), editor);

        // The save buttons stay in reach while a player is open.
        keys.Box.SetAsLastSibling();
        pad.Box.SetAsLastSibling();
        editor.keyboard = KeyboardLayout.BuildKeyboard(
            window, MaxNameLength, () => editor.SaveFromKeyboard(editor.keyboard.Input.Trim()), editor.CloseEditingTools);
        editor.numpad = KeyboardLayout.BuildNumberPad(
            window, MaxDigits, () => editor.SaveFromNumpad(editor.numpad.Input), editor.CloseEditingTools);
        EditorLayout.BuildQuestions(window, editor);
        return editor;
    }

    static void BuildBanner(Layout banner, PlayerEditor2018 editor)
    {
        const float FilterLeft = 1216, FilterWidth = 216;
        editor.playerBackground = banner.Fill(0, 0, 2 * BannerHeight, BannerHeight, Palette.MediumBlue);
        editor.teamImage = banner.Picture(16, 12, 96, 96);
        editor.playerImage = banner.Picture(BannerHeight, 0, BannerHeight, BannerHeight);
        editor.playerName = banner.Text(264, BannerHeight / 2, 400, "", TextStyle.Title);
        editor.position = AddFact(0, "Position");
        editor.number = AddFact(1, "Number");
        editor.height = AddFact(2, "Height");
        editor.weight = AddFact(3, "Weight");
        editor.age = AddFact(4, "Age");
        banner.Caption(FilterLeft, 28, FilterWidth, "Show", Align.Center);
        editor.filterByPosition = banner.Pager(FilterLeft, 48, FilterWidth, "filter", editor.StepPlayerFilter);
        EditorLayout.AddPagerKeys(banner, FilterLeft, 48, FilterWidth, editor.StepPlayerFilter, usesTriggers: false);

        Label AddFact(int column, string name) => EditorLayout.AddFact(banner, 680 + column * EditorLayout.FactWidth, name);
    }

    static void BuildList(Layout panel, PlayerEditor2018 editor)
    {
        var table = new WideTable(panel, PlayerAttribute.All.Sum(static attribute => attribute.ColumnWidth));
        editor.Table = table;
        foreach (var (label, attribute) in AddCells(table.Header, TextStyle.Caption).Zip(PlayerAttribute.All))
        {
            label.Text = attribute.Id is FIRST or LAST ? attribute.Name : attribute.Abbreviation;
            label.Color = Palette.LightGray;
        }

        editor.players = new PlayerEditorLine2018[TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER];
        for (var i = 0; i < editor.players.Length; i++)
        {
            var button = table.AddLine();
            var line = editor.players[i] = button.Add<PlayerEditorLine2018>();
            line.playerEditorScript = editor;
            line.button = button;
            line.attributes = AddCells(new(button.Box), TextStyle.Cell);
            button.Action = line.SelectPlayerForEdit;
            button.Focused += line.ShowInBanner;
            button.PointerEntered += line.ShowInBanner;
            button.SceneObject.SetActive(false);
        }
    }

    static Label[] AddCells(Layout line, TextStyle style)
    {
        var columns = WideTable.AddColumns(line, PlayerAttribute.All.Select(static attribute => attribute.ColumnWidth));
        return [.. PlayerAttribute.All.Zip(columns, (attribute, column) => attribute.AddCell(column, style))];
    }

    static void BuildEditWindow(Layout window, PlayerEditor2018 editor)
    {
        const float Gap = 6, CellHeight = 50, CellsTop = 196, ColumnWidth = (Width - 2 * Inset - 4 * Measures.Gap) / 5;
        editor.editPlayerWindow = window.SceneObject;
        window.Blocker();
        var panel = window.Panel(Measures.Margin, Measures.ContentTop, Width, Measures.ContentBottom - Measures.ContentTop);
        editor.editBackground = panel.Fill(0, 0, 136, 136, Palette.MediumBlue);
        editor.editPortrait = panel.Picture(0, 0, 136, 136);
        editor.editAttributes = new Label[PlayerAttribute.All.Count];
        editor.editAttributes[(int)POS] = panel.Text(160, 44, 200, "", TextStyle.Button, color: Palette.LightGray);
        editor.editName = panel.Text(160, 84, 960, "", TextStyle.Score);
        panel.Button(Width - Inset - ColumnWidth, 44, ColumnWidth, "Done", editor.HideEditPlayerWindow, ButtonLook.Main);

        foreach (var (column, (heading, attributes, note)) in groups.Index())
        {
            var x = Inset + column * (ColumnWidth + Measures.Gap);
            panel.Text(x, CellsTop - 24, ColumnWidth, heading, TextStyle.Subheading);
            panel.Paragraph(x, CellsTop + attributes.Length * (CellHeight + Gap) + 4, ColumnWidth, 2 * TextStyle.Note.LineHeight, note,
                TextStyle.Note, Palette.LightGray);
            foreach (var (row, id) in attributes.Index())
            {
                var y = CellsTop + row * (CellHeight + Gap);
                if (id == POS)
                    editor.editPosition = panel.DropDown(x, y + 2, ColumnWidth, PlayerCharacteristics.Positions, editor.UpdatePosition);
                else
                    editor.editAttributes[(int)id] = EditorLayout.AddValueButton(
                        panel, x, y, ColumnWidth, CellHeight, PlayerAttribute.Of(id).Name,
                        () => editor.ShowEditingTool((int)id), TextStyle.Body);
            }
        }
        editor.controllerManager.initialEditorSelect = editor.editAttributes[(int)FIRST].SceneObject.InParents<Control>()!;
    }
}
