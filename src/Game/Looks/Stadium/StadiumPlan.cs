using System;

namespace ZentrikFootball;

/// <summary>How a stadium is built, as text: one step a line, from the wall round the field outward and up. Lengths are metres.</summary>
sealed class StadiumPlan
{
    readonly List<PlanStep> steps = [];

    public StadiumPlan(string text)
    {
        foreach (var line in text.Split('\n'))
        {
            var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length > 0)
                steps.Add(new(words));
        }
    }

    public IReadOnlyList<PlanStep> Steps => steps;

    /// <summary>The foot of the wall round the field.</summary>
    public BowlOutline Outline
    {
        get
        {
            var line = Find("outline");
            return new(line.Number(1), line.Number(2), line.Number(3));
        }
    }

    /// <summary>The middle of the floor behind the wall round the field: metres outward and up.</summary>
    public Vector2 Walkway => new(Find("floor").Number(2) / 2, Find("signs").Number(1));

    /// <summary>Null for a stadium that is nothing but its scene.</summary>
    public static StadiumPlan? Load(string sceneName) =>
        World.Current.Assets.Get<string>($"stadiums/{sceneName}") is { } text ? new(text) : null;

    /// <summary>A step that says something about the whole stadium.</summary>
    public PlanStep Find(string name) => steps.Find(step => step.Name == name) ?? throw new FormatException($"The plan has no \"{name}\".");
}
