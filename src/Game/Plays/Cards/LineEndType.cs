namespace ZentrikFootball;

/// <summary>What stands at the end of a line on a play card.</summary>
public enum LineEndType
{
    Blank, Arrow, Block,
}
