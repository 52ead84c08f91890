using System.Numerics;

namespace Quorvin.Engine;

/// What an object gets from those around it when it is drawn.
readonly record struct Surroundings(Matrix3x2 Matrix, Vector2 Size, float Alpha, Enclosure? Around, Canvas? Canvas, Camera? SeenBy, bool TakesInput);
