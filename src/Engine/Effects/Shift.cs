using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Moves the picture, for example to shake the screen. Its border fills the gap.
public sealed class Shift : Effect
{
    /// Pixels to the right and upwards.
    [Layout] public Vector2 Offset { get; set => Set(ref field, value); }

    protected internal override bool Changes => Offset != Vector2.Zero;
    protected internal override float Reach => Offset.Length();
    protected internal override EffectPicture Show(EffectPicture seen) =>
        seen.With(seen.Picture.WithLocalMatrix(SKMatrix.CreateTranslation(Offset.X, -Offset.Y)));
}
