namespace Vanta;

/// <summary>A row or column that takes the size of its active children in both directions, and none when there are none.</summary>
public abstract class AnimatedLayoutGroup : Stack
{
    protected AnimatedLayoutGroup(bool isRow)
    {
        IsRow = isRow;
        FitsContent = true;
    }

    public bool resizeParentToFit { get => FitsContent; set => FitsContent = value; }

    public int childCount => ActiveChildren.Count();

    IEnumerable<Box> ActiveChildren => Transform.Children.OfType<Box>().Where(static child => child.SceneObject.ActiveSelf);

    public override void Arrange()
    {
        base.Arrange();
        if (!resizeParentToFit)
            return;
        if (childCount == 0)
        {
            Box.Size = Vector2.Zero;
            return;
        }
        if (IsRow)
            Box.Height = ActiveChildren.Max(static child => child.Height) + 2 * Padding;
        else
            Box.Width = ActiveChildren.Max(static child => child.Width) + 2 * Padding;
        base.Arrange(); // aligns the children in the new size
    }
}
