using SkiaSharp;

namespace Quorvin.Engine;

/// One visible character as it stands in its text's box: upper left at 0, 0, y downwards.
/// <param name="Index">Of the character in the text without tags.</param>
public readonly record struct GlyphPlace(char Character, SKRect Box, int Index);
