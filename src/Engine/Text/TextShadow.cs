using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The offset of the shadow to the right and down: "2,2:ink.navy/50".
public readonly record struct TextShadow(Vector2 By, SKColor Colour)
{
    public static TextShadow Parse(string text) => text.Split(':') is [var by, var colour]
        ? new(Values.Pair(by), Theme.Colour(colour))
        : throw new FormatException($"'{text}' is not a shadow: write its distance and colour like 2,2:black/50");
}
