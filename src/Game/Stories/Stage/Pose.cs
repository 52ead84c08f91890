using System.Numerics;

namespace Quorvin.Dirarorev;

/// The rotation and scale of an object in 3D. The stage is flat, so an object that turns about
/// a vertical or horizontal axis gets narrower until it shows its back.
public sealed class Pose : Component
{
    Vector2 scale;
    Vector3 angles;

    protected override void OnCreated() => (scale, angles) = (Rect.Scale, new(0, 0, Rect.Rotation));

    public Vector2 Scale { get => scale; set => Apply(value, angles); }

    /// Degrees about the horizontal axis, the vertical axis, and the axis towards the viewer.
    public Vector3 Angles { get => angles; set => Apply(scale, value); }

    void Apply(Vector2 newScale, Vector3 newAngles)
    {
        (scale, angles) = (newScale, newAngles);
        Rect.Scale = scale * new Vector2(Facing(angles.Y), Facing(angles.X));
        Rect.Rotation = angles.Z;
    }

    // Exact at quarter turns, so that a mirrored picture has its full width.
    static float Facing(float degrees) => MathF.Round(MathF.Cos(degrees * MathF.PI / 180), 5);

    /// Sets the position of an object from the arguments, relative to its parent.
    public static void Place(SceneObject thing, Vector2 position, Vector2 scale, Vector3 angles)
    {
        thing.Rect.Position = position;
        thing.GetOrAdd<Pose>().Apply(scale, angles);
    }
}
