using SkiaSharp;

namespace Quorvin.Engine;

/// One visible character as it stands in its text's box: upper left at 0, 0, y downwards.
public readonly record struct GlyphPlace(char Character, SKRect Box);
