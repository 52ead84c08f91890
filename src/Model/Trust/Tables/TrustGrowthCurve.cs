namespace Quorvin.Model.Master;

/// A step of trust, with its own price.
[MasterTable("trust_growth_curves")]
public class TrustGrowthCurve : MasterRecord
{
    public int trustGrowthGroup;
    public int rank;
    public int level;
    public int requirePoint;
}
