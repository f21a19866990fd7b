using System;
using System.Globalization;

namespace ZentrikFootball;

sealed class PlanStep(string[] words)
{
    public string Name => words[0];

    public string Word(int place) => place < words.Length ? words[place] : throw new FormatException($"\"{Name}\" needs {place} words.");

    public float Number(int place) => float.Parse(Word(place), CultureInfo.InvariantCulture);

    public float NumberOr(int place, float otherwise) => place < words.Length ? Number(place) : otherwise;

    public Pixel Color(int place) =>
        Engine.Color.Parse(Word(place))?.ToPixel() ?? throw new FormatException($"\"{Word(place)}\" is no colour.");
}
