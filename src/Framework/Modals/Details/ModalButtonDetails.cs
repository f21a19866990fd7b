namespace Vanta;

/// <summary>The look of a dialog's button, without its action.</summary>
public sealed record ModalButtonDetails(string title, Sprite? background = null);
