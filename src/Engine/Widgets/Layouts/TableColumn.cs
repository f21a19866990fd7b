namespace Engine;

public sealed record TableColumn(string Title, float Width, Align Align = Align.Center);
