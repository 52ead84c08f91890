namespace Quorvin.Engine;

static class Easing
{
    // One for each kind of easing, in the order of the enumeration.
    static readonly Func<float, float>[] Starts =
    [
        t => 1 - MathF.Cos(t * MathF.PI / 2),
        t => t * t,
        t => t * t * t,
        t => t * t * t * t,
        t => t * t * t * t * t,
        t => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        t => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t)),
        t => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        t => t * t * (2.70158f * t - 1.70158f),
        t => 1 - Bounce(1 - t),
    ];

    /// The progress of a movement after a share of its time.
    public static float At(Ease ease, float t)
    {
        if (ease == Ease.Linear) return t;
        var (family, form) = Math.DivRem((int)ease - 1, 3);
        var start = Starts[family];
        // "Out" is the reversed start; "in-out" is both, each in half the time.
        return form switch
        {
            0 => start(t),
            1 => 1 - start(1 - t),
            _ => t < 0.5f ? start(2 * t) / 2 : 1 - start(2 - 2 * t) / 2,
        };
    }

    // Four bounces of a ball, each lower than the one before.
    static float Bounce(float t)
    {
        const float steepness = 7.5625f, unit = 1 / 2.75f;
        var (middle, height) = t switch
        {
            < unit => (0f, 0f),
            < 2 * unit => (1.5f * unit, 0.75f),
            < 2.5f * unit => (2.25f * unit, 0.9375f),
            _ => (2.625f * unit, 0.984375f),
        };
        return steepness * (t - middle) * (t - middle) + height;
    }
}
