using SkiaSharp;

namespace Quorvin.Engine;

/// A shaped character: its index in the text without tags, and its width for a font size of 1.
readonly record struct Glyph(int Index, ushort Id, FontFace Face, float Advance, SKColor? Color);
