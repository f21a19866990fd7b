using System;
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// A drawing in the part of SVG that club marks need: paths, circles, groups, reuse and clipping, with fill, stroke and transform.
/// Any drawing program can open the files.
/// </summary>
sealed class VectorDrawing
{
    static readonly XName href = "href";

    readonly XElement root;
    readonly Dictionary<string, XElement> named;
    readonly SKRect frame;

    readonly record struct Ink(SKColor? Fill, SKColor? Stroke, float Width);

    public VectorDrawing(string svg)
    {
        root = XElement.Parse(svg);
        named = root.DescendantsAndSelf().Where(static element => element.Attribute("id") is not null)
            .ToDictionary(static element => element.Attribute("id")!.Value);
        var box = Numbers(root.Attribute("viewBox")?.Value ?? "0 0 100 100");
        frame = SKRect.Create(box[0], box[1], box[2], box[3]);
    }

    public void Draw(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / frame.Width, area.Height / frame.Height);
        canvas.Translate(-frame.Left, -frame.Top);
        DrawParts(canvas, root, new(SKColors.Black, null, 1));
        canvas.Restore();
    }

    void DrawParts(SKCanvas canvas, XElement group, Ink ink)
    {
        foreach (var part in group.Elements())
            Draw(canvas, part, ink);
    }

    void Draw(SKCanvas canvas, XElement part, Ink ink)
    {
        if (part.Name.LocalName is "defs" or "clipPath" or "title")
            return;
        ink = new(Color(part, "fill", ink.Fill), Color(part, "stroke", ink.Stroke), Number(part, "stroke-width", ink.Width));
        canvas.Save();
        canvas.Concat(Transform(part));
        if (part.Attribute("clip-path") is { } clip)
            canvas.ClipPath(Outline(Find(clip.Value[5..^1])), SKClipOperation.Intersect, true);
        if (part.Name.LocalName == "use")
            Draw(canvas, Find(part.Attribute(href)!.Value[1..]), ink);
        else if (part.Name.LocalName is "g" or "svg")
            DrawParts(canvas, part, ink);
        else
            DrawShape(canvas, Shape(part), ink);
        canvas.Restore();
    }

    static void DrawShape(SKCanvas canvas, SKPath shape, Ink ink)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        if (ink.Fill is { } fill)
        {
            paint.Color = fill;
            canvas.DrawPath(shape, paint);
        }
        if (ink.Stroke is { } stroke)
        {
            paint.Color = stroke;
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = ink.Width;
            canvas.DrawPath(shape, paint);
        }
    }

    /// <summary>Everything that the parts of an element cover together.</summary>
    SKPath Outline(XElement element)
    {
        if (!element.HasElements)
            return element.Name.LocalName == "use" ? Outline(Find(element.Attribute(href)!.Value[1..])) : Shape(element);
        var all = new SKPath();
        foreach (var part in element.Elements())
        {
            using var placed = new SKPath();
            Outline(part).Transform(Transform(part), placed);
            all = all.Op(placed, SKPathOp.Union) ?? all;
        }
        return all;
    }

    static SKPath Shape(XElement part)
    {
        var path = part.Name.LocalName switch
        {
            "path" => SKPath.ParseSvgPathData(part.Attribute("d")?.Value ?? ""),
            "circle" => SKPath.ParseSvgPathData(Circle(Number(part, "cx", 0), Number(part, "cy", 0), Number(part, "r", 0))),
            _ => throw new FormatException($"<{part.Name.LocalName}> can't be drawn."),
        };
        if (path is null)
            throw new FormatException($"The path \"{part.Attribute("d")?.Value}\" can't be read.");
        if (part.Attribute("fill-rule")?.Value == "evenodd")
            path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    static string Circle(float x, float y, float radius) =>
        FormattableString.Invariant($"M{x - radius} {y}a{radius} {radius} 0 1 1 {radius * 2} 0a{radius} {radius} 0 1 1 {-radius * 2} 0z");

    XElement Find(string id) => named.GetValueOrDefault(id) ?? throw new FormatException($"Nothing has the id \"{id}\".");

    static SKColor? Color(XElement part, string attribute, SKColor? inherited) => part.Attribute(attribute)?.Value switch
    {
        null => inherited,
        "none" => null,
        var text => SKColor.TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour."),
    };

    static float Number(XElement part, string attribute, float otherwise) =>
        part.Attribute(attribute) is { } value ? float.Parse(value.Value, CultureInfo.InvariantCulture) : otherwise;

    static float[] Numbers(string text) =>
        Array.ConvertAll(
            text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries), static word => float.Parse(word, CultureInfo.InvariantCulture));

    /// <summary>A list such as "translate(100 0) scale(-1 1)": the last one is applied first.</summary>
    static SKMatrix Transform(XElement part)
    {
        var all = SKMatrix.Identity;
        foreach (var step in (part.Attribute("transform")?.Value ?? "")
            .Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var cut = step.IndexOf('(');
            var n = Numbers(step[(cut + 1)..]);
            all = all.PreConcat(step[..cut].Trim() switch
            {
                "translate" => SKMatrix.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
                "scale" => SKMatrix.CreateScale(n[0], n.Length > 1 ? n[1] : n[0]),
                "rotate" => n.Length > 1 ? SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]) : SKMatrix.CreateRotationDegrees(n[0]),
                var name => throw new FormatException($"\"{name}\" is no transform."),
            });
        }
        return all;
    }
}
