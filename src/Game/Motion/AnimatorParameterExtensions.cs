namespace ZentrikFootball;

/// <summary>Typed views of an animator's integer parameters.</summary>
static class AnimatorParameterExtensions
{
    extension(Animator animator)
    {
        public StanceAnimation Stance => (StanceAnimation)animator.GetInteger(Parameter.Stance);

        public PlayType PlayType => (PlayType)animator.GetInteger(Parameter.PlayType);

        public DropbackType DropbackType => (DropbackType)animator.GetInteger(Parameter.DropbackType);

        public HandoffType HandoffType => (HandoffType)animator.GetInteger(Parameter.HandoffDirection);

        public bool IsPlayAction => animator.GetInteger(Parameter.PlayTypeSpecific) == (int)PlayTypeSpecific.PlayAction;
    }
}
