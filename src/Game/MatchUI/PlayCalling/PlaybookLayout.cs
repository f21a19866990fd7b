using System;

namespace ZentrikFootball;

/// <summary>One player's play-calling screen: wide and centered, or one half of the screen in a two-player match.</summary>
sealed class PlaybookLayout
{
    const float Height = 500;
    const float Bottom = 780;
    const float HeadHeight = 56;
    const float Padding = 16;
    const float ContentTop = HeadHeight + Padding;
    const float ButtonsTop = Height - Padding - Measures.ControlHeight;
    const float ContentHeight = ButtonsTop - Padding - ContentTop;
    const float ScrollBarRoom = 20;

    readonly PlaybookManager playbook;
    readonly Player player;
    readonly Layout panel;
    readonly bool isHalf = Game.IsPlayerVsPlayer;

    PlaybookLayout(Layout screen, Player player)
    {
        this.player = player;
        playbook = screen.Section($"play calling {player}").Add<PlaybookManager>();
        var width = isHalf ? (screen.Width - 2 * HudLayout.EdgeMargin - Measures.Gap) / 2 : 1240;
        var left = !isHalf ? (screen.Width - width) / 2
            : player == Player.One ? HudLayout.EdgeMargin : screen.Width - HudLayout.EdgeMargin - width;
        panel = new Layout((Box)playbook.Transform).Panel(left, Bottom - Height, width, Height).SlidingIn(takesPressesAtOnce: true);
    }

    public static PlaybookManager Build(Layout screen, Player player)
    {
        var layout = new PlaybookLayout(screen, player);
        layout.AddHead();
        layout.AddFormations(layout.panel.Section("formations"));
        layout.AddPages(layout.panel.Section("plays"));
        layout.playbook.mainWindow = layout.panel.Hidden();
        layout.playbook.SceneObject.ShowHintsTo(() => player);
        return layout.playbook;
    }

    void AddHead()
    {
        playbook.teamBackground = panel.Fill(0, 0, panel.Width, HeadHeight, Palette.MediumBlue);
        var head = playbook.teamBackground.Inside();
        playbook.teamLogo = head.Picture(Padding, 4, 48, 48);
        playbook.titleText = head.Text(80, HeadHeight / 2, panel.Width - 208, "", TextStyle.Heading);
        playbook.roleText = head.Text(panel.Width - 124, HeadHeight / 2, 100, "", TextStyle.Label, Align.Right);
        var width = isHalf ? 136 : 232;
        playbook.substitutionButton = AddButton(panel, panel.Width - Padding - width, width, isHalf ? "Subs" : "Substitutions",
            playbook.OpenSubstitutions, Glyphs.RightBumper, Key.B).SceneObject;
    }

    void AddFormations(Layout area)
    {
        playbook.formationSelectWindow = area.SceneObject;
        var listWidth = isHalf ? 330 : 500;
        var step = (ContentHeight + 4) / PlaybookManager.FormationSlots;
        playbook.playbookFormationList = [.. Enumerable.Range(0, PlaybookManager.FormationSlots)
            .Select(slot => AddSlot(area.Area(Padding, ContentTop + slot * step, listWidth, step - 4, "formation"), slot))];
        playbook.formationScrollbar = AddScrollBar(area, Padding + listWidth + 6, playbook.FollowFormationScrollbar);

        var previewLeft = Padding + listWidth + ScrollBarRoom + 8;
        var preview = area.Area(previewLeft, ContentTop, area.Width - previewLeft - Padding, ContentHeight - 36, "preview");
        playbook.formationPreview = preview.Add<FormationPreview>();
        playbook.playsInFormationTxt =
            area.Text(previewLeft, ContentTop + ContentHeight - 12, preview.Width, "", TextStyle.Label, Align.Center);

        var width = isHalf ? 176 : 246;
        AddButton(area, Padding, width, "Select", playbook.SelectFormation, Glyphs.Action1, Key.Enter).Look = ButtonLook.Main;
        AddButton(area, Padding + width + 8, width, "Suggested", playbook.PickSuggestedPlay, Glyphs.Action3, Key.G);
        area.IconButton(Padding + 2 * (width + 8), ButtonsTop, Icon.Up, "previous formation", playbook.ScrollFormationUp);
        area.IconButton(Padding + 2 * (width + 8) + 56, ButtonsTop, Icon.Down, "next formation", playbook.ScrollFormationDown);
    }

    PlaybookFormationItem AddSlot(Layout row, int slot)
    {
        var item = row.Add<PlaybookFormationItem>();
        item.selector = row.Add<Button>();
        item.selector.Look = ButtonLook.Line;
        item.selector.Action = () => playbook.ClickFormation(slot);

        // A half screen has no room for both names side by side.
        var selector = isHalf ? row.Section("sub-formation") : row.Area(200, 0, row.Width - 200, row.Height, "sub-formation");
        var nameY = isHalf ? 20 : row.Height / 2;
        item.formationName = isHalf
            ? row.Text(56, nameY, row.Width - 112, "", TextStyle.Subheading, Align.Center)
            : row.Text(16, nameY, 190, "", TextStyle.Heading);
        item.nameLift = row.Height / 2 - nameY;
        item.subFormationSelection = selector.SceneObject;
        // Both arrows stand at the end of a wide row: most people click its middle.
        var (nameLeft, arrowLeft) = isHalf ? (56, 4) : (0, selector.Width - 104);
        item.subFormationName = selector.Text(nameLeft, row.Height - nameY, selector.Width - 112, "", TextStyle.Label, Align.Center);
        var arrowTop = (row.Height - Measures.ControlHeight) / 2;
        selector.IconButton(arrowLeft, arrowTop, Icon.Left, "previous set", playbook.SelectPrevSubFormation).Look = ButtonLook.Line;
        selector.IconButton(selector.Width - 52, arrowTop, Icon.Right, "next set", playbook.SelectNextSubFormation).Look = ButtonLook.Line;
        return item;
    }

    void AddPages(Layout area)
    {
        playbook.playSelectWindow = area.Hidden();
        var gap = isHalf ? 8 : Measures.Gap;
        var cardWidth = (area.Width - 2 * Padding - ScrollBarRoom - 2 * gap) / PlaybookManager.PlaysPerPage;
        ControlGlyph[] glyphs = [Glyphs.Action4, Glyphs.Action3, Glyphs.Action1];
        playbook.playGraphicManagers = [.. glyphs.Select((glyph, card) =>
            AddCard(area.Area(Padding + card * (cardWidth + gap), ContentTop, cardWidth, ContentHeight, $"card {card + 1}"), card, glyph))];
        playbook.playSelectScrollbar = AddScrollBar(area, area.Width - Padding - 8, playbook.FollowPlaySelectScrollbar);

        var width = isHalf ? 136 : 180;
        playbook.returnToFormationBtn =
            AddButton(area, Padding, width, "Back", playbook.ReturnToFormationSelect, Glyphs.Action2, Key.Backspace).SceneObject;
        playbook.flipPlayBtn = AddButton(area, Padding + width + 8, width, "Flip", playbook.ToggleFlip, Glyphs.LeftBumper, Key.F)
            .SceneObject;
        playbook.suggestedPlayBtn = AddButton(area, Padding + width + 8, isHalf ? 176 : width, "Suggested", playbook.PickSuggestedPlay,
            Glyphs.LeftBumper, Key.G).SceneObject;
        var pagerLeft = isHalf ? 360 : area.Width / 2 - 96;
        area.IconButton(pagerLeft, ButtonsTop, Icon.Up, "previous page", playbook.ScrollPlaySelectUp);
        playbook.pageText = area.Text(pagerLeft + 48, ButtonsTop + 24, 96, "", TextStyle.Button, Align.Center);
        area.IconButton(pagerLeft + 144, ButtonsTop, Icon.Down, "next page", playbook.ScrollPlaySelectDown);
    }

    PlayGraphicManager AddCard(Layout area, int index, ControlGlyph glyph)
    {
        var card = area.Add<PlayGraphicManager>();
        var key = KeyOf(Key.Digit1 + index);
        area.Add<Button>().PressedBy(key).Action = () => playbook.SelectPlay(index);
        var name = area.Text(12, 25, area.Width - 24, "", isHalf ? TextStyle.Subheading : TextStyle.Heading);
        card.playNameText = name.WithHint(glyph, key);
        card.playGraphic = area.Area(6, 50, area.Width - 12, area.Height - 106, "diagram").Add<Sketch>();
        // A narrow card needs a line of its own for the longest concept, so that the tag stands below it.
        var (tagWidth, tagTop) = isHalf ? (68, area.Height - 29) : (84, area.Height - 50);
        var besideTag = area.Width - tagWidth - 24;
        var wholeLine = area.Width - 24;
        card.conceptText = area.Text(12, area.Height - 39, isHalf ? wholeLine : besideTag, "", TextStyle.Label);
        card.personnelText =
            area.Text(12, area.Height - 17, isHalf ? besideTag : wholeLine, "", TextStyle.Note, color: Palette.LightGray);
        card.playTypeTag = area.Slant(area.Width - tagWidth - 8, tagTop, tagWidth, 24, Color.White);
        card.playTypeText =
            card.playTypeTag.Inside().Text(4, 12, tagWidth - 8, "", TextStyle.Caption, Align.Center, Palette.DarkBlue);
        return card;
    }

    Button AddButton(Layout area, float left, float width, string text, Action action, ControlGlyph pad, Key key) =>
        area.Button(left, ButtonsTop, width, text, action).WithShortcut(pad, KeyOf(key));

    /// <summary>The keyboard is player one's.</summary>
    Key KeyOf(Key key) => player == Player.One ? key : Key.None;

    static ScrollBar AddScrollBar(Layout area, float left, Action dragged)
    {
        var bar = area.Area(left, ContentTop, 8, ContentHeight, "scroll bar").Add<ScrollBar>();
        bar.Changed += dragged;
        return bar;
    }
}
