using SkiaSharp;

namespace Quorvin.Engine;

/// A width and a color: "3:white". Outlines for text from the theme go by their names: "onPicture".
public sealed record Line(float Width, SKColor Color)
{
    public static Line Parse(string text) =>
        text.Split(':') is [var width, var color] ? new(Values.Number(width), Theme.Color(color))
        : Theme.Find("textOutline." + text) is { } outline
        ? new(outline.GetProperty("width").GetSingle(), Theme.Color(outline.GetProperty("color").GetString()!))
        : throw new FormatException($"'{text}' is not a line: write its width and color like 3:white");
}
