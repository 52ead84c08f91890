/*
 * Keeps a running total, to which AddScore adds points after scaling them and rounding them down.
 */
namespace Quorvin.SuccessCardGame;

/// Practice points that add up. They never fall below 0.
public sealed class SuccessCardTotalScore(SuccessCardScore score = default) : ITotalScore
{
    SuccessCardScore total = score;

    public int TotalPower => total.Power;
    public int TotalTechnique => total.Technique;
    public int TotalSpeed => total.Speed;

    public void AddScore(SuccessCardScore score, float diameter)
    {
        total += score * diameter;
        // Cuts each kind separately, so that a loss beyond the total is forgotten: 3 - 5 leaves 0,
        // not -2.
        total = new(Math.Max(0, total.Power), Math.Max(0, total.Speed), Math.Max(0, total.Technique));
    }
}
