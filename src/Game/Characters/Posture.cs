using System.Numerics;
using SkiaSharp;

namespace Quorvin.Characters;

/// The current pose of an animated figure: how many pixels a breath makes her taller and her head leans
/// aside, and the angle of her hair in degrees, next to the head and at the ends.
readonly record struct Posture(float Breath, float Lean, float Wind, float Ends)
{
    /// Rotates her around her feet.
    public SKMatrix Of(Vector2 size) => SKMatrix.CreateRotation(Lean / size.Y, size.X / 2, size.Y);
}
