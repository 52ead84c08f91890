using System.Numerics;

namespace Quorvin.Engine;

/// The state that an object takes over from its parents when it is drawn. It is changed in place, because copies would take a
/// quarter of the time for checking a scrolled list.
record struct Surroundings(Matrix3x2 Matrix, Vector2 Size, float Alpha, Enclosure? Around, Canvas? Canvas, Camera? SeenBy, bool TakesInput);
