/*
 * Adds a picture to the dialog data; null shows no image.
 */
namespace Vanta;

public sealed class PictureModalDetails : ModalDetailsBase
{
    public Sprite? picture;
}
