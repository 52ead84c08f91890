/*
 * Turns a property name into a getter and a setter for one object, so that Poser can write track
 * values without knowing what they move. The constructor chooses the pair once and keeps the value
 * found then, which Reset writes back. For x and y the pair works with a distance from the
 * object's own place instead of the position itself.
 */
using System.Numerics;

namespace Quorvin.Engine;

/// A value of an object that an animation controls.
sealed class MovedValue
{
    readonly Func<float> get;
    readonly Action<float> set;
    readonly float rest;
    float away;

    public MovedValue(SceneObject thing, string property)
    {
        Object = thing;
        var rect = thing.Rect;
        (get, set) = property switch
        {
            // Positions are relative to the object's own, even if others change that meanwhile.
            "x" => (() => away, x => rect.Position += new Vector2(StepTo(x), 0)),
            "y" => (() => away, y => rect.Position += new Vector2(0, StepTo(y))),
            "scale" => (() => rect.Scale.X, scale => rect.Scale = new(scale)),
            "scaleX" => (() => rect.Scale.X, scale => rect.Scale = rect.Scale with { X = scale }),
            "scaleY" => (() => rect.Scale.Y, scale => rect.Scale = rect.Scale with { Y = scale }),
            "rotation" => (() => rect.Rotation, angle => rect.Rotation = angle),
            "active" => (() => thing.Active ? 1 : 0, active => thing.Active = active != 0),
            "alpha" => Alpha(thing.GetOrAdd<Group>()),
            _ => Member(thing, property),
        };
        // For x and y this is 0, so Reset takes back just the distance still applied.
        rest = get();
    }

    public SceneObject Object { get; }

    public void Set(float value) => set(value);

    /// Restores the value from before any animation.
    public void Reset() => set(rest);

    /// <summary>
    /// With away at -40, a place of -10 gives a step of 30; shifts made by others remain.
    /// </summary>
    float StepTo(float place)
    {
        float step = place - away;
        away = place;
        return step;
    }

    static (Func<float>, Action<float>) Alpha(Group group) => (() => group.Alpha, alpha => group.Alpha = alpha);

    static (Func<float>, Action<float>) Member(SceneObject thing, string name)
    {
        // The first component with a float member of this name is used.
        foreach (var component in thing.Components)
            if (LayoutMember.Find(component.GetType(), name) is { } member && member.Type == typeof(float))
                return (() => (float)member.Get(component)!, member.SetterOf<float>(component));
        throw new FormatException($"'{thing.Name}' has no number '{name}' to animate");
    }
}
