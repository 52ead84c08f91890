using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The offset of the shadow to the right and down: "2,2:ink.navy/50".
public readonly record struct TextShadow(Vector2 By, SKColor Color)
{
    public static TextShadow Parse(string text) => text.Split(':') is [var by, var color]
        ? new(Values.Pair(by), Theme.Color(color))
        : throw new FormatException($"'{text}' is not a shadow: write its distance and color like 2,2:black/50");
}
