/*
 * Adds an icon to the dialog data; null shows no image.
 */
namespace Vanta;

public sealed class IconModalDetails : ModalDetailsBase
{
    public Sprite? icon;
}
