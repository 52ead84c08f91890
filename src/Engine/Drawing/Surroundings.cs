using System.Numerics;

namespace Quorvin.Engine;

/// What an object gets from those around it when it is drawn. It is changed in place, since copies would take a quarter of the time in which
/// a scrolled list is looked at.
record struct Surroundings(Matrix3x2 Matrix, Vector2 Size, float Alpha, Enclosure? Around, Canvas? Canvas, Camera? SeenBy, bool TakesInput);
