/*
 * Adds no data; its type alone selects ModalManager's text dialog.
 */
namespace Vanta;

public sealed class TextModalDetails : ModalDetailsBase;
