/*
 * Does the arithmetic of practice points, kind by kind: adding, paying, capping and scaling. The
 * operators < and > are the exception, as they compare sums, so (9, 0, 0) is greater than (2, 2,
 * 2) and still isn't enough to pay it. Results aren't limited to 0, so a difference can be
 * negative.
 */
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// Practice points of three kinds.
public record struct SuccessCardScore(int Power, int Speed, int Technique)
{
    public SuccessCardScore(ITotalScore score) : this(score.TotalPower, score.TotalSpeed, score.TotalTechnique) { }

    public static SuccessCardScore Zero => default;

    public static SuccessCardScore Of(LuaObject points) => new(points.Int("power"), points.Int("speed"), points.Int("technique"));

    public readonly bool Empty => this == Zero;
    public readonly int Sum => Power + Speed + Technique;

    /// <summary>
    /// One positive kind is enough. With (-1, 0, 0), both this and Empty are false.
    /// </summary>
    public readonly bool Exists() => Power > 0 || Speed > 0 || Technique > 0;

    /// Whether these points are enough to pay the others.
    public readonly bool IsEnoughOf(SuccessCardScore other) => Power >= other.Power && Speed >= other.Speed && Technique >= other.Technique;

    /// Limits the points to what is still needed.
    public readonly SuccessCardScore Within(SuccessCardScore wanted) =>
        new(Math.Min(Power, wanted.Power), Math.Min(Speed, wanted.Speed), Math.Min(Technique, wanted.Technique));

    public static SuccessCardScore operator +(SuccessCardScore a, SuccessCardScore b) => new(a.Power + b.Power, a.Speed + b.Speed, a.Technique + b.Technique);
    public static SuccessCardScore operator -(SuccessCardScore a, SuccessCardScore b) => new(a.Power - b.Power, a.Speed - b.Speed, a.Technique - b.Technique);

    /// <summary>
    /// Each kind is rounded down on its own, towards negative infinity: 5 * 1.5 gives 7, but -5 *
    /// 1.5 gives -8.
    /// </summary>
    public static SuccessCardScore operator *(SuccessCardScore score, float factor) =>
        new((int)MathF.Floor(score.Power * factor), (int)MathF.Floor(score.Speed * factor), (int)MathF.Floor(score.Technique * factor));

    public static bool operator <(SuccessCardScore a, SuccessCardScore b) => a.Sum < b.Sum;
    public static bool operator >(SuccessCardScore a, SuccessCardScore b) => a.Sum > b.Sum;
}
