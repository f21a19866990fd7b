namespace Vanta;

public sealed class AnimatedHorizontalLayoutGroup() : AnimatedLayoutGroup(isRow: true);
