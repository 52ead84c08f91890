using SkiaSharp;

namespace Quorvin.Engine;

/// A width and a color: "3:white". Outlines for text from the theme go by their names: "onPicture".
public sealed record Line(float Width, SKColor Colour)
{
    public static Line Parse(string text) =>
        text.Split(':') is [var width, var colour] ? new(Values.Number(width), Theme.Colour(colour))
        : Theme.Find("textOutline." + text) is { } outline
        ? new(outline.GetProperty("width").GetSingle(), Theme.Colour(outline.GetProperty("colour").GetString()!))
        : throw new FormatException($"'{text}' is not a line: write its width and colour like 3:white");
}
