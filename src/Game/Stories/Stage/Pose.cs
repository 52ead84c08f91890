using System.Numerics;

namespace Quorvin.Dirarorev;

/// The turn and size of an object in space. The stage is flat: what turns about an upright or level axis gets
/// narrower until it shows its back.
public sealed class Pose : Component
{
    Vector2 scale;
    Vector3 angles;

    protected override void OnCreated() => (scale, angles) = (Rect.Scale, new(0, 0, Rect.Rotation));

    public Vector2 Scale { get => scale; set => Apply(value, angles); }

    /// Degrees about the level, the upright and the third axis, which points at the player.
    public Vector3 Angles { get => angles; set => Apply(scale, value); }

    void Apply(Vector2 newScale, Vector3 newAngles)
    {
        (scale, angles) = (newScale, newAngles);
        Rect.Scale = scale * new Vector2(Facing(angles.Y), Facing(angles.X));
        Rect.Rotation = angles.Z;
    }

    // Exact at the quarters, so that a mirrored picture is no thinner than it was.
    static float Facing(float degrees) => MathF.Round(MathF.Cos(degrees * MathF.PI / 180), 5);

    /// Places an object as its arguments say, in the box of its parent.
    public static void Place(SceneObject thing, Vector2 position, Vector2 scale, Vector3 angles)
    {
        thing.Rect.Position = position;
        thing.GetOrAdd<Pose>().Apply(scale, angles);
    }
}
