using System;

namespace ZentrikFootball;

/// <summary>
/// Builds the uniform editor's scene: the model in the middle, its pieces at the left, lettering and accessories at the right.
/// </summary>
static partial class UniformEditorLayout
{
    const float PanelWidth = 440, Height = Measures.ContentBottom - Measures.ContentTop, Inset = 20, InnerWidth = PanelWidth - 2 * Inset;
    const float RightLeft = Measures.Width - Measures.Margin - PanelWidth, RowStep = 46, ToggleWidth = 84, SwatchWidth = 64;
    const float HeaderHeight = 100;

    public static void Build()
    {
        LoadingScreenLayout.Build();
        var screen = Layout.Screen("Uniform Editor");
        var editor = screen.Add<UniformEditor>();
        var navigation = editor.controllerManager = screen.Add<UniformEditorControllerManager>();
        navigation.uniformEditorScript = editor;
        BuildStage(editor);

        var window = screen.Window("uniform editor");
        window.SceneObject.SetActive(true);
        var band = window.Fill(0, 0, window.Width, HeaderHeight, Palette.DarkBlue);
        band.ReachesEdges = band.BlocksPointer = true;
        window.Header("Uniform editor", "Customize");
        WebLinks.AddButtons(window.Area(640, 32, 248, Measures.ControlHeight, "links"), "uniforms");
        editor.saveUniformButton = window.Button(1024, 32, 168, "Save as", editor.ShowUniformSaveWindow, ButtonLook.Main);
        editor.deleteUniformButton = window.Button(1204, 32, 168, "Delete", editor.ShowUniformDeleteWindow);
        navigation.exitButton = window.Button(1384, 32, 168, "Exit", editor.Leave);
        BuildPieces(window.Panel(Measures.Margin, Measures.ContentTop, PanelWidth, Height), editor);
        BuildLettering(window.Panel(RightLeft, Measures.ContentTop, PanelWidth, Height), editor);
        const float StageLeft = Measures.Margin + PanelWidth;
        editor.savedNotice = window.Text(StageLeft, Measures.ContentBottom - 8, RightLeft - StageLeft, "",
            TextStyle.Label, Align.Center, Palette.Yellow);
        BuildHints(BottomBar.Build(screen), editor);
        BuildDialogs(screen, editor);
    }

    static void BuildStage(UniformEditor editor)
    {
        // The studio's light comes from behind a camera that looks along +z, so the whole stage is turned round.
        var stage = new SceneObject("Stage").Transform;
        stage.LocalEulerAngles = new(0, 180, 0);
        editor.uniformManager = PlayerModel.Build("model", stage);
        editor.uniformManager.Add<StillPose>().SetClip("idle");
        editor.uniformManager.SetSkinTone(3);
        editor.controllerManager.model = editor.uniformManager.Transform;

        var floor = new SceneObject("floor", editor.uniformManager.Transform).Add<MeshRenderer>();
        floor.Mesh = Mesh.Disc();
        floor.Material = new("flat") { Color = Color.Lerp(Palette.MediumBlue, Palette.BrightBlue, .35f) };
        floor.Transform.LocalScale = new(1.3f);

        var holder = editor.controllerManager.cameraHolder = new SceneObject("camera holder", stage).Transform;
        holder.LocalPosition = new(0, .52f, 0);
        editor.cam = Studio.Build(holder);
        editor.cam.LayerMask = ~0;
        editor.cam.BackgroundColor = Color.Lerp(Palette.DarkBlue, Palette.MediumBlue, .8f);
        editor.cam.Transform.LocalPosition = new(0, 0, 2.9f);
        editor.cam.Transform.LocalEulerAngles = new(0, 180, 0);
    }

    static void BuildPieces(Layout panel, UniformEditor editor)
    {
        editor.teamSelect_Drp = panel.DropDown(Inset, 16, InnerWidth, [], editor.SetTeamFromDropdown);
        editor.controllerManager.defaultSelectLeft = editor.teamSelect_Drp;
        editor.teamSelect_Drp.Up = editor.saveUniformButton;
        editor.saveUniformButton.Left = editor.teamSelect_Drp;
        editor.team = AddPager(panel, 80, "team", editor.StepTeam);
        editor.team.name.Style = TextStyle.Label;
        editor.team.name.Box.LocalPosition -= new Vector3(0, 10, 0);
        editor.uniform = AddPager(panel, 160, "uniform", editor.StepUniform);
        editor.helmet = AddPager(panel, 216, "helmet", editor.StepHelmet);
        editor.jersey = AddPager(panel, 272, "jersey", editor.StepJersey);
        editor.pants = AddPager(panel, 328, "pants", editor.StepPants);

        var rows = new Rows(panel, editor, 386);
        editor.chromeHelmetTog = rows.Add("Chrome helmet", editor.ToggleChromeHelmet)!;
        editor.matteHelmetTog = rows.Add("Matte helmet", editor.ToggleMatteHelmet)!;
        editor.visorTog = rows.Add("Visor", () => editor.ToggleVisor(false), ColorEditor.Visor)!;
        editor.armSleevesTog = rows.Add("Arm sleeves", () => editor.ToggleArmSleeves(false), ColorEditor.Sleeves)!;
        editor.armBandTog = rows.Add("Arm bands", () => editor.ToggleArmBands(false), ColorEditor.ArmBands)!;
        rows.Note("Visor, sleeves and bands dress this model. Who wears them in a match is set in the player editor.");
        rows.Add("Background", null, ColorEditor.Background);
    }

    static void BuildLettering(Layout panel, UniformEditor editor)
    {
        editor.numberFontName = AddPager(panel, 16, "number font", editor.StepNumberFont);
        editor.controllerManager.defaultSelectRight = panel.SceneObject.InChildren<Button>(activeOnly: false)!;
        var rows = new Rows(panel, editor, 80);
        rows.Add("Number", null, ColorEditor.NumberFill);
        editor.numOuterOutlineTog = rows.Add("Outer outline", editor.ToggleNumOuterOutline, ColorEditor.NumberOuterOutline)!;
        editor.numInnerOutlineTog = rows.Add("Inner outline", editor.ToggleNumInnerOutline, ColorEditor.NumberInnerOutline)!;
        editor.sleeveNumbersTog = rows.Add("Sleeve numbers", editor.ApplyJersey)!;
        editor.shoulderNumbersTog = rows.Add("Shoulder numbers", editor.ApplyJersey)!;

        panel.Fill(Inset, 328, InnerWidth, 1, Palette.Line);
        editor.letterFontName = AddPager(panel, 344, "name font", editor.StepLetterFont);
        rows = new Rows(panel, editor, 408);
        rows.Add("Name", null, ColorEditor.NameFill);
        editor.letterOutlineTog = rows.Add("Name outline", editor.ApplyJersey, ColorEditor.NameOutline)!;

        var typing = panel.Area(0, 512, PanelWidth, 200, "preview fields");
        typing.Fill(Inset, 0, InnerWidth, 1, Palette.Line);
        typing.Caption(Inset, 28, 200, "Preview with");
        typing.Caption(Inset, 28, InnerWidth, "Random", Align.Right);
        editor.inputNumber = AddField(48, "Number", 3, editor.UnrandomNumber, editor.RandomizeNumber, out editor.randomNumber);
        editor.inputName = AddField(112, "Name", 15, editor.UnrandomName, editor.RandomizeName, out editor.randomName);
        typing.Text(Inset, 182, InnerWidth, "Names, sleeve and shoulder numbers are not drawn.", TextStyle.Note, color: Palette.LightGray);
        editor.inputNumber.Value = "18";
        editor.randomName.Value = true;

        TextField AddField(float y, string name, int maxLength, Action typed, Action randomize, out Toggle random)
        {
            var field = typing.Field(Inset, y, InnerWidth - ToggleWidth - Measures.Gap, maxLength, typed);
            field.Placeholder = name;
            random = typing.Toggle(PanelWidth - Inset - ToggleWidth, y + 4, randomize);
            return field;
        }
    }

    static PagedName AddPager(Layout panel, float y, string what, Action<int> step)
    {
        var name = panel.Pager(Inset, y, InnerWidth, what, step);
        name.Box.LocalPosition -= new Vector3(0, 11, 0);
        var caption = panel.Area(Inset + 56, y - 2, InnerWidth - 112, 22, "caption");
        var split = (caption.Width + TextStyle.Caption.WidthOf(what) - 44) / 2;
        caption.Caption(0, 11, split, what, Align.Right);
        return new() { name = name, counter = caption.Caption(split + 6, 11, 72, "") };
    }

    static void BuildHints(Layout bar, UniformEditor editor)
    {
        BottomBar.AddHints(bar, "hints")
            .With("Select", ControlGlyph.South, Glyphs.Enter)
            .With("Turn", new("R stick"), new("A D"))
            .With("Tilt", null, new("W S"))
            .With("Zoom", new("LT RT"), new("Wheel"))
            .With("Raise", new("Top + LT RT"), new("Q E"))
            .With("Side", new("LB RB"), null)
            .With("Reload", null, new("R"), editor.Reload, () => !editor.IsDialogOpen);
        BottomBar.AddExit(bar, "Back", editor.controllerManager.GoBack);
    }

    /// <summary>Adds rows of a name with a toggle, a color swatch or both, one below the other.</summary>
    sealed class Rows(Layout panel, UniformEditor editor, float top)
    {
        float y = top;

        public void Note(string text)
        {
            var height = 2 * TextStyle.Note.LineHeight;
            panel.Paragraph(Inset, y - 2, InnerWidth, height, text, TextStyle.Note, Palette.LightGray);
            y += height + 4;
        }

        public Toggle? Add(string name, Action? toggled, ColorEditor? color = null)
        {
            const float ToggleLeft = PanelWidth - Inset - ToggleWidth;
            panel.Text(Inset, y + 20, 220, name, TextStyle.Label);
            if (color is { } edited)
            {
                var left = toggled is null ? PanelWidth - Inset - SwatchWidth : ToggleLeft - 12 - SwatchWidth;
                var button = panel.Button(left, y, SwatchWidth, "", () => editor.OpenColorSelector(edited, name), height: 40);
                button.SceneObject.Name = $"{name} colour";
                editor.swatches[(int)edited] = button.Inside().Fill(5, 5, SwatchWidth - 10, 30, Color.White, 2);
            }
            var toggle = toggled is null ? null : panel.Toggle(ToggleLeft, y, toggled);
            y += RowStep;
            return toggle;
        }
    }
}
