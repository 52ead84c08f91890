using SkiaSharp;

namespace Quorvin.Characters;

/// A colour by its number in the palette or, below zero, a fixed one.
readonly record struct Ink(int Name, SKColor Fixed, float Opacity = 1)
{
    public SKColor In(SKColor[] colours)
    {
        var colour = Name < 0 ? Fixed : colours[Name];
        return Opacity < 1 ? colour.WithAlpha((byte)MathF.Round(colour.Alpha * Opacity)) : colour;
    }
}
