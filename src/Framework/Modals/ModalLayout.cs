/*
 * Creates a root area that holds the ModalManager and its controllers, and a layer window with one
 * panel for each controller. Build hands each controller to BuildPanel, which wires up its panel,
 * labels and buttons, and then adds the image for the icon and picture kinds. The controllers
 * belong on the root because ModalManager looks them up on its own object.
 */
namespace Vanta;

/// <summary>Builds the dialog layer with its three panels.</summary>
public static class ModalLayout
{
    const float Width = 560, TextHeight = 256, Padding = 24, IconSize = 88, PictureHeight = 288;

    /// <summary>Where a dialog's message begins.</summary>
    const float BodyTop = 74;

    public static ModalManager Build(Layout screen)
    {
        var root = screen.Area(0, 0, screen.Width, screen.Height, nameof(ModalManager));
        var manager = root.Add<ModalManager>();
        var layer = root.Window("modal layer");
        manager.modalPanelHolder = layer.SceneObject;

        BuildPanel(root.Add<TextModalController>(), layer, TextHeight, Padding, BodyTop);

        var withIcon = root.Add<IconModalController>();
        // The message starts right of the icon with padding on both sides of it: 2 * 24 + 88 =
        // 136.
        var iconPanel = BuildPanel(withIcon, layer, TextHeight, 2 * Padding + IconSize, BodyTop);
        withIcon.icon = iconPanel.Picture(Padding, BodyTop, IconSize, IconSize);

        var withPicture = root.Add<PictureModalController>();
        // The picture raises the height to 256 + 288 = 544 and moves the message down by its own
        // height and a gap.
        var picturePanel = BuildPanel(withPicture, layer, TextHeight + PictureHeight, Padding, BodyTop + PictureHeight + Measures.Gap);
        withPicture.picture = picturePanel.Picture(Padding, BodyTop, Width - 2 * Padding, PictureHeight);
        return manager;
    }

    static Layout BuildPanel(ModalBaseController controller, Layout layer, float height, float messageLeft, float messageTop)
    {
        const float ButtonWidth = 160;
        var panel = layer.Window(controller.GetType().Name);
        var dialog = panel.Dialog("", "", Width, height);
        var buttonTop = height - Padding - Measures.ControlHeight;
        // Relies on the dialog listing its title label before its message label. The buttons,
        // which bring labels of their own, are added only later.
        var labels = dialog.SceneObject.AllInChildren<Label>(activeOnly: false);
        controller.modalPanel = panel.SceneObject;
        controller.title = labels[0];
        controller.message = labels[1];
        // The message reaches to the right padding, so it is 560 - 24 - 24 = 512 wide, or 400
        // beside an icon, and ends a gap above the buttons.
        controller.message.Box.SetRect(messageLeft, messageTop, Width - Padding - messageLeft, buttonTop - Measures.Gap - messageTop);

        var row = dialog.Area(Padding, buttonTop, Width - 2 * Padding, Measures.ControlHeight, "buttons");
        var stack = row.Add<Stack>();
        stack.IsRow = true;
        stack.Gap = Measures.Gap;
        stack.Align = Align.Right;
        // One button for each slot; with fewer, SetUpBaseModal would not apply the buttons of
        // panel details.
        for (var i = 0; i < ModalPanelDetailsBase.ButtonSlots; i++)
        {
            var button = row.Button(0, 0, ButtonWidth, "", null, i == 0 ? ButtonLook.Main : ButtonLook.Plain);
            controller.buttons.Add(new(button, button.SceneObject, button.Get<Label>()!));
        }
        return dialog;
    }
}
