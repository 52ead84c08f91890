/*
 * Turns the leftover points and bonds evidence of a run into a whole number of giftables: Worth
 * divides each of the six amounts by its own rate, adds the fractions, and only then truncates and
 * limits the sum.
 */
using Quorvin.Success;

namespace Quorvin.Model.Master;

/// The exchange rates for the remaining points of a training run: how many of each kind are worth one.
[MasterTable("success_point_conversion_rates")]
public class SuccessPointConversionRate : MasterRecord
{
    public int giftableId;
    public string giftableType = "";
    public int upperLimit;
    public int pointPowerRate;
    public int pointSpeedRate;
    public int pointTechniqueRate;
    public int bondsEvidencePowerRate;
    public int bondsEvidenceSpeedRate;
    public int bondsEvidenceTechniqueRate;

    public int Worth(ExchangeResource left)
    {
        var (points, evidence) = left;
        double worth = Part(points.Power, pointPowerRate) + Part(points.Speed, pointSpeedRate) + Part(points.Technique, pointTechniqueRate)
            + Part(evidence.Power, bondsEvidencePowerRate) + Part(evidence.Speed, bondsEvidenceSpeedRate)
            + Part(evidence.Technique, bondsEvidenceTechniqueRate);
        // Truncated once, after the sum: with rates of 100, leftovers of 150 power and 50 speed
        // give 1.5 + 0.5 = 2, where truncating each part would give 1. The limit must not be
        // negative, or Math.Clamp throws.
        return Math.Clamp((int)worth, 0, upperLimit);

        // A rate of zero or less makes that kind worth nothing instead of dividing by it. The cast
        // keeps the fraction that an integer division would drop.
        static double Part(int amount, int rate) => rate > 0 ? (double)amount / rate : 0;
    }
}
