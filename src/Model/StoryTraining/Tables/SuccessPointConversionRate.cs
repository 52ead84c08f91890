using Quorvin.Success;

namespace Quorvin.Model.Master;

/// What the points left after a training run are worth: so many of each kind give one.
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
        return Math.Clamp((int)worth, 0, upperLimit);

        static double Part(int amount, int rate) => rate > 0 ? (double)amount / rate : 0;
    }
}
