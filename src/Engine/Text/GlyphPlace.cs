using SkiaSharp;

namespace Quorvin.Engine;

/// A visible character with its position in the text's box: upper left at 0, 0, y downwards.
/// <param name="Index">The index of the character in the text without tags.</param>
public readonly record struct GlyphPlace(char Character, SKRect Box, int Index);
