using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// How far the shadow lies to the right and below.
public readonly record struct TextShadow(Vector2 By, SKColor Colour);
