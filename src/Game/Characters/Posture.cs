using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// How a living figure stands at the moment: by how many pixels a breath makes her taller and her head is aside of her feet,
/// and by how many degrees her hair flies, next to her head and at its ends.
readonly record struct Posture(float Breath, float Lean, float Wind, float Ends)
{
    /// She leans from her feet.
    public SKMatrix Of(Vector2 size) => SKMatrix.CreateRotation(Lean / size.Y, size.X / 2, size.Y);
}
