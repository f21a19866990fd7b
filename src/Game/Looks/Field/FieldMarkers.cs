using System;

namespace ZentrikFootball;

/// <summary>Painted lines, chain stakes, down markers and the officials beside the field.</summary>
public sealed class FieldMarkers
{
    /// <summary>A series of downs has to gain ten yards.</summary>
    public const float Series = 10 * Field.Yard;

    /// <summary>So high above the ground lie the objects of lines that are painted on it.</summary>
    const float LineHeight = .04f;

    readonly Picture[] downs = [.. Enumerable.Range(1, 4).Select(MarkerProps.PaintDown)];
    readonly Material down;
    readonly Pair rear, front, box, officials;

    /// <summary>The same on both sides of the field.</summary>
    readonly record struct Pair(SceneObject East, SceneObject West)
    {
        /// <param name="outside">Beyond the sideline.</param>
        /// <param name="step">Both sides stand a little apart from the line, seen from the field to the right of it.</param>
        public void Put(float outside, float z, float step = 0)
        {
            East.Transform.Position = new(Field.HalfWidth + outside, 0, z - step);
            West.Transform.Position = new(-Field.HalfWidth - outside, 0, z + step);
        }
    }

    public FieldMarkers(Transform? parent)
    {
        LineOfScrimmage = MarkerProps.PaintedLine("line of scrimmage", parent, new(.08f, .25f, .95f, .62f));
        FirstDownLine = MarkerProps.PaintedLine("first-down line", parent, new(1, .86f, .05f, .88f));
        Tee = MarkerProps.Tee(parent);
        down = new("solid") { IsTwoSided = true, MainTexture = downs[0] };
        rear = Both(side => MarkerProps.Stake("chain, rear", parent, side));
        front = Both(side => MarkerProps.Stake("chain, front", parent, side));
        box = Both(side => MarkerProps.DownMarker(parent, down, side));
        officials = Both(side => MarkerProps.Official(parent, side));

        static Pair Both(Func<int, SceneObject> make) => new(make(1), make(-1));
    }

    public SceneObject LineOfScrimmage { get; }
    public SceneObject FirstDownLine { get; }
    public SceneObject Tee { get; }

    public void ShowLineOfScrimmage(float ballOn) => LineOfScrimmage.Transform.Position = new(0, LineHeight, ballOn);

    /// <summary>There is no line in the end zone: the goal has to be reached.</summary>
    public void ShowFirstDown(float firstDown)
    {
        FirstDownLine.SetActive(firstDown < Field.Length);
        FirstDownLine.Transform.Position = new(0, LineHeight, firstDown);
    }

    /// <summary>A kickoff has neither line.</summary>
    public void HideLines()
    {
        LineOfScrimmage.SetActive(false);
        FirstDownLine.SetActive(false);
    }

    public void ShowDown(int number)
    {
        if (number >= 1 && number <= downs.Length)
            down.MainTexture = downs[number - 1];
    }

    /// <summary>Where the chain stands before it was ever moved.</summary>
    public void SetUpChain(float ballOn, float firstDown)
    {
        rear.Put(1, ballOn);
        front.Put(1, firstDown);
        box.Put(.75f, ballOn);
    }

    /// <summary>The rear stake stands where the series began.</summary>
    public void MoveChain(float ballOn, float firstDown)
    {
        const float Step = .25f;
        rear.Put(1.5f, firstDown - Series, Step);
        front.Put(1.5f, firstDown, Step);
        box.Put(1, ballOn, Step);
    }

    public void MoveOfficials(float ballOn) => officials.Put(.5f, ballOn);
}
