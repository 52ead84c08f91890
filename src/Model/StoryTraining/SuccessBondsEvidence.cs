/*
 * Counts the tokens of each color and calculates with them color by color, so a surplus of one
 * never makes up for a lack of another. The operators return new values and leave their operands
 * as they are.
 */
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// The tokens of bonds in a training run, of three kinds.
public record struct SuccessBondsEvidence(int Power, int Speed, int Technique)
{
    public static SuccessBondsEvidence Of(LuaObject points) => new(points.Int("power"), points.Int("speed"), points.Int("technique"));

    public readonly int Count() => Power + Speed + Technique;

    /// The amount for one color.
    public readonly int Of(string color) => color switch { "red" => Power, "blue" => Speed, _ => Technique };

    public readonly bool Exists() => Power > 0 || Speed > 0 || Technique > 0;
    /// <summary>
    /// For example, (3, 0, 0) isn't enough for (1, 1, 0), although its sum is higher.
    /// </summary>
    public readonly bool IsEnoughOf(SuccessBondsEvidence other) => Power >= other.Power && Speed >= other.Speed && Technique >= other.Technique;

    public static SuccessBondsEvidence operator +(SuccessBondsEvidence a, SuccessBondsEvidence b) =>
        new(a.Power + b.Power, a.Speed + b.Speed, a.Technique + b.Technique);
    /// <summary>
    /// Isn't limited to 0, so a color becomes negative when more is taken than there is.
    /// </summary>
    public static SuccessBondsEvidence operator -(SuccessBondsEvidence a, SuccessBondsEvidence b) =>
        new(a.Power - b.Power, a.Speed - b.Speed, a.Technique - b.Technique);

    /// <summary>
    /// Each color is rounded down on its own: (3, 1, 2) times 0.5 gives (1, 0, 1).
    /// </summary>
    public static SuccessBondsEvidence operator *(SuccessBondsEvidence evidence, float factor) =>
        new((int)MathF.Floor(evidence.Power * factor), (int)MathF.Floor(evidence.Speed * factor), (int)MathF.Floor(evidence.Technique * factor));
}
