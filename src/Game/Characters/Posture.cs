using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// How a living figure stands at the moment: by how many pixels a breath makes her taller, and by how many degrees she leans and her hair flies.
readonly record struct Posture(float Breath, float Lean, float Wind)
{
    /// She leans on her feet.
    public SKMatrix Of(Vector2 size) => SKMatrix.CreateRotationDegrees(Lean, size.X / 2, size.Y);
}
