namespace Vanta;

/// <summary>The content of a dialog as data, without the actions of its buttons.</summary>
public abstract class ModalDetailsBase
{
    public ModalType modalType;
    public string title = "";
    public string message = "";
    public Sprite? background;
    public ModalButtonDetails[] buttons = [];
}
