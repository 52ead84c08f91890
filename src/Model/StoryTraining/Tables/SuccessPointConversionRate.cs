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
}
