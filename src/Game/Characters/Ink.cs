using SkiaSharp;

namespace Quorvin.Characters;

/// A colour by its number in the palette or, below zero, a fixed one.
readonly record struct Ink(int Name, SKColor Fixed, float Opacity = 1);
