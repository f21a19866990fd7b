namespace Vanta;

public sealed class AnimatedVerticalLayoutGroup() : AnimatedLayoutGroup(isRow: false);
