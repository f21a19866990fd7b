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

    /// <summary>A step that says something about the whole stadium.</summary>
    public PlanStep Find(string name) => steps.Find(step => step.Name == name) ?? throw new FormatException($"The plan has no \"{name}\".");
}
