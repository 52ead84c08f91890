using System.Numerics;

namespace Quorvin.Engine;

/// The usual movements: rect.MoveTo(place, 0.3f).Ease(Ease.OutBack).Delay(0.1f).
public static partial class Tweens
{
    /// For any value; it ends with <paramref name="target"/>.
    public static Tween To<T>(SceneObject? target, Func<T> get, Action<T> set, T to, float seconds, Func<T, T, float, T> mix)
    {
        T from = default!;
        return new(target, seconds, () => from = get(), t => set(mix(from, to, t)));
    }

    /// For a number that doesn't belong to an object, or belongs to a component.
    public static Tween Number(float from, float to, float seconds, Action<float> set, Component? owner = null) =>
        new(owner?.Object, seconds, () => { }, t => set(float.Lerp(from, to, t)));

    public static Tween MoveTo(this Rect rect, Vector2 to, float seconds) =>
        To(rect.Object, () => rect.Position, v => rect.Position = v, to, seconds, Vector2.Lerp);

    public static Tween SizeTo(this Rect rect, Vector2 to, float seconds) =>
        To(rect.Object, () => rect.Size, v => rect.Size = v, to, seconds, Vector2.Lerp);

    public static Tween ScaleTo(this Rect rect, float to, float seconds) => rect.ScaleTo(new Vector2(to), seconds);

    public static Tween ScaleTo(this Rect rect, Vector2 to, float seconds) =>
        To(rect.Object, () => rect.Scale, v => rect.Scale = v, to, seconds, Vector2.Lerp);

    /// In degrees; more than 360 means several turns.
    public static Tween RotateTo(this Rect rect, float to, float seconds) =>
        To(rect.Object, () => rect.Rotation, v => rect.Rotation = v, to, seconds, float.Lerp);

    /// Moves there in jumps of the given height.
    public static Tween JumpTo(this Rect rect, Vector2 to, float height, int jumps, float seconds)
    {
        var from = Vector2.Zero;
        return new Tween(rect.Object, seconds, () => from = rect.Position, t =>
        {
            float part = t * Math.Max(1, jumps) % 1;
            rect.Position = Vector2.Lerp(from, to, t) + new Vector2(0, 4 * height * part * (1 - part));
        }).Ease(Ease.Linear);
    }

    /// Pushes the value and lets it swing back. Elasticity is how far it swings beyond its start.
    public static Tween PunchPosition(this Rect rect, Vector2 by, float seconds, int swings = 10, float elasticity = 1) =>
        Around(rect.Object, () => rect.Position, v => rect.Position = v, seconds, Swing(by, swings, elasticity));

    public static Tween PunchScale(this Rect rect, Vector2 by, float seconds, int swings = 10, float elasticity = 1) =>
        Around(rect.Object, () => rect.Scale, v => rect.Scale = v, seconds, Swing(by, swings, elasticity));

    public static Tween PunchRotation(this Rect rect, float by, float seconds, int swings = 10, float elasticity = 1) =>
        Around(rect.Object, () => new(rect.Rotation), v => rect.Rotation = v.X, seconds, Swing(new(by), swings, elasticity));

    /// Shakes the value around its start, less and less. Randomness is by how many degrees the next jolt may differ from the
    /// direction straight back.
    public static Tween ShakePosition(this Rect rect, Vector2 by, float seconds, int jolts = 10, float randomness = 90) =>
        Shake(rect.Object, () => rect.Position, v => rect.Position = v, by, seconds, jolts, randomness);

    public static Tween ShakeScale(this Rect rect, Vector2 by, float seconds, int jolts = 10, float randomness = 90) =>
        Shake(rect.Object, () => rect.Scale, v => rect.Scale = v, by, seconds, jolts, randomness);

    public static Tween ShakeRotation(this Rect rect, float by, float seconds, int jolts = 10, float randomness = 90) =>
        Shake(rect.Object, () => new(rect.Rotation), v => rect.Rotation = v.X, new(by), seconds, jolts, randomness);

    public static Tween Shake(SceneObject? target, Func<Vector2> get, Action<Vector2> set, Vector2 by, float seconds, int jolts, float randomness) =>
        Around(target, get, set, seconds, Jolts(by, Math.Max(1, jolts), randomness));

    // Moves a value around its start and back to it.
    static Tween Around(SceneObject? target, Func<Vector2> get, Action<Vector2> set, float seconds, Func<float, Vector2> away)
    {
        var start = Vector2.Zero;
        return new Tween(target, seconds, () => start = get(), t => set(t is <= 0 or >= 1 ? start : start + away(t))).Ease(Ease.Linear);
    }

    static Func<float, Vector2> Swing(Vector2 by, int swings, float elasticity) => t =>
    {
        float swing = MathF.Sin(t * Math.Max(1, swings) * MathF.Tau) * (1 - t);
        return by * (swing < 0 ? swing * Math.Clamp(elasticity, 0, 1) : swing);
    };

    static Func<float, Vector2> Jolts(Vector2 by, int jolts, float randomness)
    {
        var random = World.Current.Random;
        float angle = random.NextSingle() * MathF.Tau;
        var places = new Vector2[jolts + 1];        // it starts and ends at the same value
        for (int i = 1; i < jolts; i++)
        {
            angle += MathF.PI + (random.NextSingle() * 2 - 1) * randomness * MathF.PI / 180;
            places[i] = by * new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (1 - (float)i / jolts);
        }
        return t => Vector2.Lerp(places[(int)(t * jolts)], places[Math.Min(jolts, (int)(t * jolts) + 1)], t * jolts % 1);
    }

    public static bool HasTweens(this SceneObject target) => World.Current.Tweens.AnyOf(target);

    /// Stops all movements of an object at their current values.
    public static void KillTweens(this SceneObject target) => World.Current.Tweens.Of(target).ForEach(tween => tween.Kill());

    /// Completes all movements of an object at once.
    public static void CompleteTweens(this SceneObject target) => World.Current.Tweens.Of(target).ForEach(tween => tween.Complete());
}
