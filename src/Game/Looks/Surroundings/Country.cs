using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Hills, woods, and the trees and lamps of a car park.</summary>
static class Country
{
    static readonly SKColor leaves = new(74, 96, 48), pine = new(48, 72, 46), trunk = new(78, 64, 50);

    public static void PaintHills(Panorama into)
    {
        PaintRidge(into, new(112, 132, 146), 66, 44, 3);
        PaintRidge(into, new(92, 116, 96), 40, 30, 5);
        PaintRidge(into, new(80, 106, 66), 19, 14, 9);
    }

    public static void PaintWoods(Panorama into)
    {
        PaintRidge(into, new(66, 86, 48), 9, 4, 7);
        for (var row = 0; row < 3; row++)
            for (var x = 0f; x < into.Length; x += into.Random.Float(2.5f, 6))
                PaintTree(into, x, (2 - row) * 3.5f, into.Random.Float(9, 16) + (2 - row) * 2);
    }

    /// <summary>Right behind the stadium: what hides the foot of everything else.</summary>
    public static void PaintCarPark(Panorama into)
    {
        for (var x = 0f; x < into.Length; x += into.Random.Float(3, 9))
            PaintTree(into, x, 0, into.Random.Float(7, 13));
        SKColor[] cars = [new(190, 192, 196), new(60, 64, 72), new(130, 40, 36), new(50, 74, 116), new(208, 206, 198)];
        for (var x = 0f; x < into.Length; x += into.Random.Float(2.6f, 4.2f))
        {
            var color = into.Vary(into.Random.Pick(cars));
            into.Box(color, x, .3f, 2, .8f);
            into.Box(new(44, 50, 58), x + .25f, 1.1f, 1.5f, .5f);
        }
        const int Lamps = 6;
        for (var i = 0; i < Lamps; i++)
        {
            var x = (i + .5f) * into.Length / Lamps;
            into.Box(new(96, 98, 102), x, 0, .25f, 12);
            into.Light(new(210, 210, 205), new(255, 226, 170), x - 1, 12, 2.25f, .5f);
        }
    }

    public static void PaintTree(Panorama into, float x, float foot, float height)
    {
        var random = into.Random;
        if (random.Chance(25))
        {
            for (var part = 0; part < 3; part++)
            {
                var (low, half) = (foot + height * (.12f + .25f * part), height * (.22f - .05f * part));
                into.Fill(into.Vary(pine), new(x - half, low), new(x + half, low), new(x, low + height * .42f));
            }
            return;
        }
        into.Box(trunk, x - height * .02f, foot, height * .04f, height * .4f);
        var color = into.Vary(leaves, .2f);
        for (var part = 0; part < 5; part++)
        {
            var (aside, up) = (random.Float(-.2f, .2f) * height, foot + height * random.Float(.42f, .78f));
            into.Oval(into.Vary(color, .1f), x + aside, up, height * .2f, height * .19f);
        }
    }

    /// <param name="waves">Whole waves along the picture, so that its ends meet.</param>
    static void PaintRidge(Panorama into, SKColor color, float height, float swing, int waves)
    {
        const int Steps = 160;
        var points = new SKPoint[Steps + 3];
        for (var i = 0; i <= Steps; i++)
        {
            var turn = i * MathF.Tau / Steps;
            var wave = MathF.Sin(turn * waves) * .5f + MathF.Sin(turn * (waves * 2 + 1) + 2) * .3f
                + MathF.Sin(turn * (waves * 5 + 2)) * .1f;
            points[i] = new(i * into.Length / Steps, height + swing * wave);
        }
        (points[^2], points[^1]) = (new(into.Length, 0), new(0, 0));
        into.Fill(color, points);
    }
}
