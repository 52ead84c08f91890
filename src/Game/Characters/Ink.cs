using SkiaSharp;

namespace Quorvin.Characters;

/// An index into the palette or, when negative, a fixed color.
readonly record struct Ink(int Name, SKColor Fixed, float Opacity = 1);
