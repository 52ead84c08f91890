using System.Numerics;

namespace Quorvin.Engine;

/// One visual as it stands in this frame.
readonly record struct DrawItem(Visual Visual, Matrix3x2 Matrix, Vector2 Size, float Alpha, Cut? Cut, bool TakesInput)
{
    public bool Hits(Vector2 point) =>
        Cut?.Hits(point) != false && Matrix3x2.Invert(Matrix, out var back) && Visual.Hits(Vector2.Transform(point, back), Size);
}
