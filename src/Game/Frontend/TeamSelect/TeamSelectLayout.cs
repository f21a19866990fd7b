using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Two club panels with a lit stage between them, on which both clubs' players stand in their uniforms.</summary>
static class TeamSelectLayout
{
    const float PanelWidth = 416, PanelHeight = 716, BannerHeight = 208, Inset = 24, InnerWidth = PanelWidth - 2 * Inset;
    const float StageWidth = 336, StageTop = 88, StageHeight = 672;

    /// <summary>The uniform and playbook windows cover the panel from here down.</summary>
    const float SubWindowTop = 300;

    public static TeamSelectManager Build(Layout screen, HintBar hints)
    {
        var manager = screen.Add<TeamSelectManager>();
        var window = screen.Window("team select");
        manager.mainWindow = window.SceneObject;
        window.Header("Team select", "Before the match");

        // The models must not hang in the layout, whose boxes are placed in other units than the field.
        var stage = new SceneObject("Team Select Stage");
        stage.SetActive(false);
        Studio.Build(stage.Transform);
        manager.uniformSelect_GO = window.Section("stage").SceneObject;
        manager.uniformSelect_GO.Add<ActiveLink>().target = stage;

        manager.home = BuildSide(window, manager, stage.Transform, isLeft: true);
        manager.away = BuildSide(window, manager, stage.Transform, isLeft: false);

        var venue = new Layout(window.Button(684, 780, 232, "", manager.SwitchHomeTeam).Box);
        venue.Text(66, 24, 164, "Switch venue", TextStyle.Button);
        manager.teamSwitcher = venue.Sketch(32, 12, 24, 24, static (painter, area) =>
            Icon.Swap.Draw(painter, area.MidX, area.MidY, Color.White)).Box;
        window.DisableFocus();

        BuildHints(hints, manager);
        return manager;
    }

    static void BuildHints(HintBar hints, TeamSelectManager manager)
    {
        hints.With("Confirm", ControlGlyph.South, Glyphs.Enter, () => manager.Confirm(Side()))
            .With("Change team", Glyphs.LeftStick, new("Up, Down"), () => Side().Navigate(0, -1), () => Side().selectIndicator.IsActive)
            .With("Switch venue", ControlGlyph.North, new("V"), manager.SwitchHomeTeam, () => manager.teamSwitcher.SceneObject.IsActive)
            .With("Random team", ControlGlyph.West, new("R"), () => Side().SetRandomTeam(), () => Side().selectIndicator.IsActive)
            .With("Uniform", Glyphs.LeftBumper, Glyphs.Q, () => Side().ShowUniformSelect(), () => Side().readyWindow.IsActive)
            .With("Playbooks", Glyphs.RightBumper, Glyphs.E, () => Side().ShowPlaybookSelect(), () => Side().playbookButton.IsActive);

        TeamSelectSide Side() => manager.SideOfPlayerOne;
    }

    static TeamSelectSide BuildSide(Layout window, TeamSelectManager manager, Transform stage, bool isLeft)
    {
        // On the screen's root, so that a logo fade is not cut off when the window closes.
        var side = manager.Add<TeamSelectSide>();
        side.uniformType = isLeft ? UniformAssetType.USER : UniformAssetType.COMP;
        side.UniformChosen += manager.SuggestUniforms;
        var left = isLeft ? Measures.Margin : Measures.Width - Measures.Margin - PanelWidth;
        var panel = window.Panel(left, Measures.ContentTop, PanelWidth, PanelHeight);
        BuildBanner(panel, side, isLeft);
        BuildFacts(panel, side);
        BuildChoosing(panel, manager, side, isLeft);
        BuildReady(panel, manager, side);
        BuildPlaybooks(panel, side);
        side.uniformViewer = manager.Add<UniformViewer>();
        BuildUniforms(panel, side);
        BuildStage(window, stage, side, isLeft);
        side.activeMarker = panel.Sketch(-6, -6, PanelWidth + 12, PanelHeight + 12, static (painter, area) =>
            painter.Border(area, Palette.Yellow, 3, Measures.Radius + 4), "active").SceneObject;
        foreach (var part in (SceneObject[])[side.activeMarker, side.readyWindow, side.uniformSelector, side.playbookSelector])
            part.SetActive(false);
        return side;
    }

    static void BuildBanner(Layout panel, TeamSelectSide side, bool isLeft)
    {
        const float LogoSize = 192, TagWidth = 88, TagHeight = 36;
        side.teamBackBG = panel.Fill(0, 0, PanelWidth, BannerHeight, Palette.MediumBlue);
        side.teamBackImg = AddLogo();
        side.teamFrontBG = panel.Fill(0, 0, PanelWidth, BannerHeight, Palette.MediumBlue);
        side.teamFrontImg = AddLogo();
        side.player = AddTag(0, Color.White);
        side.venueTxt = AddTag(BannerHeight - TagHeight, Palette.DarkBlue);

        Image AddLogo() => panel.Picture((PanelWidth - LogoSize) / 2, (BannerHeight - LogoSize) / 2, LogoSize, LogoSize);

        Label AddTag(float y, Color color)
        {
            var tag = new Layout(panel.Slant(isLeft ? 0 : PanelWidth - TagWidth, y, TagWidth, TagHeight, color, !isLeft, isLeft).Box);
            return tag.Text(0, TagHeight / 2, TagWidth, "", TextStyle.Label, Align.Center, Palette.On(color));
        }
    }

    static void BuildFacts(Layout panel, TeamSelectSide side)
    {
        side.teamCity = panel.Text(Inset, 238, 216, "", TextStyle.Label, color: Palette.LightGray);
        side.teamLeague = panel.Caption(Inset + 220, 238, InnerWidth - 220, "", Align.Right);
        side.teamName = panel.Text(Inset, 272, InnerWidth, "", TextStyle.Title);
        side.ratings = RatingBar.BuildAll(panel, Inset, 328, InnerWidth);
        panel.Fill(Inset, 442, InnerWidth, 1, Palette.Line);
        side.offPlaybook_Txt = AddPlaybook(472, "Offensive playbook");
        side.defPlaybook_Txt = AddPlaybook(508, "Defensive playbook");

        Label AddPlaybook(float middle, string name)
        {
            panel.Text(Inset, middle, 200, name, TextStyle.Label, color: Palette.LightGray);
            return panel.Text(Inset + 200, middle, InnerWidth - 200, "", TextStyle.Button, Align.Right);
        }
    }

    static void BuildChoosing(Layout panel, TeamSelectManager manager, TeamSelectSide side, bool isLeft)
    {
        var choosing = panel.Section("choosing");
        side.selectIndicator = choosing.SceneObject;
        var x = isLeft ? PanelWidth - 64 : 16;
        choosing.IconButton(x, 16, Icon.Up, "previous team", () => side.StepTeam(-1));
        choosing.IconButton(x, 80, Icon.Dice, "random team", side.SetRandomTeam);
        choosing.IconButton(x, 144, Icon.Down, "next team", () => side.StepTeam(1));
        choosing.Button(Inset, 564, InnerWidth, "Choose team", () => manager.Confirm(side), ButtonLook.Main, height: 56);

        var leagues = choosing.Section("leagues");
        side.leagueSelectButtons = leagues.SceneObject;
        leagues.Pager(Inset, 640, InnerWidth, "league", step => manager.StepLeague(side, step)).Text = "League";
    }

    static void BuildReady(Layout panel, TeamSelectManager manager, TeamSelectSide side)
    {
        const float HalfWidth = (InnerWidth - Measures.Gap) / 2;
        var ready = panel.Section("ready");
        side.readyWindow = ready.SceneObject;
        side.readyButton =
            ready.Button(Inset, 564, InnerWidth, "Ready", () => manager.Confirm(side), ButtonLook.Main, height: 56).SceneObject;

        var confirmed = ready.Area(Inset, 564, InnerWidth, 56, "confirmed");
        side.readyText = confirmed.SceneObject;
        confirmed.Sketch(0, 0, InnerWidth, 56, static (painter, area) => painter.Border(area, Palette.Green, 2));
        confirmed.Text(0, 28, InnerWidth, "Ready", TextStyle.Button, Align.Center, Palette.Green).Icon = Icon.Check;

        ready.Button(Inset, 640, HalfWidth, "Uniform", side.ShowUniformSelect, height: 52);
        side.playbookButton =
            ready.Button(Inset + HalfWidth + Measures.Gap, 640, HalfWidth, "Playbooks", side.ShowPlaybookSelect, height: 52).SceneObject;
    }

    static void BuildPlaybooks(Layout panel, TeamSelectSide side)
    {
        var window = AddSubWindow(panel, "playbooks", side.SelectPlaybooks);
        side.playbookSelector = window.SceneObject;
        var rows = new OptionGroup();
        side.offPlaybook = AddRow(16, "Offensive playbook", Plays.offensivePlaybookNames);
        side.defPlaybook = AddRow(136, "Defensive playbook", Plays.defensivePlaybookNames);

        OptionRow AddRow(float y, string name, string[] playbooks)
        {
            var place = window.Area(0, y, PanelWidth, 112, name);
            var row = rows.Add(place);
            row.Captions = playbooks;
            place.Caption(Inset, 24, InnerWidth, name, Align.Center);
            row.AddPager(place, Inset, 48, InnerWidth);
            return row;
        }
    }

    static void BuildUniforms(Layout panel, TeamSelectSide side)
    {
        const float RowHeight = 80;
        var window = AddSubWindow(panel, "uniforms", side.SelectUniform);
        side.uniformSelector = window.SceneObject;
        var viewer = side.uniformViewer;
        viewer.uniformSelectBtns = AddRow(0, "uniform", out viewer.uniformNameTxt, out viewer.uniformIndexTxt);
        viewer.helmetSelectBtns = AddRow(1, "helmet", out viewer.helmetNameTxt, out viewer.helmetIndexTxt);
        viewer.jerseySelectBtns = AddRow(2, "jersey", out viewer.jerseyNameTxt, out viewer.jerseyIndexTxt);
        viewer.pantSelectBtns = AddRow(3, "pants", out viewer.pantNameTxt, out viewer.pantIndexTxt);

        SceneObject AddRow(int index, string piece, out Label name, out Label counter)
        {
            var button = window.HitArea(0, index * RowHeight, PanelWidth, RowHeight, () => side.SelectUniformControl(index), piece);
            viewer.uniformControlButtons.Add(button);
            var row = button.Inside();
            var highlight = row.RowHighlight();
            name = row.Pager(Inset, 16, InnerWidth, piece, step =>
            {
                side.SelectUniformControl(index);
                side.StepUniformPiece(step);
            });
            name.Box.LocalPosition -= new Vector3(0, 12, 0);
            row.Caption(88, 24, 120, piece, Align.Right);
            counter = row.Caption(216, 24, 112, "");
            return highlight;
        }
    }

    static Layout AddSubWindow(Layout panel, string name, Action done)
    {
        var window = panel.Panel(0, SubWindowTop, PanelWidth, PanelHeight - SubWindowTop);
        window.SceneObject.Name = name;
        window.Button(Inset, 340, InnerWidth, "Done", done, ButtonLook.Main, height: 52);
        return window;
    }

    static void BuildStage(Layout window, Transform stage, TeamSelectSide side, bool isLeft)
    {
        const float LogoSize = 208, TurnInward = 16;
        var left = Measures.Width / 2 - (isLeft ? StageWidth : 0);
        var preview = ModelPreview.Build(side.uniformType.ToString(), stage, SKRect.Create(left, StageTop, StageWidth, StageHeight));
        preview.Turn(isLeft ? -TurnInward : TurnInward);
        preview.Model.SetSkinTone(isLeft ? 2 : 4);
        side.uniformViewer.uniformManager = preview.Model;
        side.uniformViewer.playerModel_GO = preview.Model.SceneObject;
        side.uniformViewer.HidePlayer();
        side.spotlight = Spotlight.Build(preview.Transform, preview.Model.SceneObject.Layer);
        side.stageLogo = window.Picture(left + (StageWidth - LogoSize) / 2, 360, LogoSize, LogoSize);
    }
}
