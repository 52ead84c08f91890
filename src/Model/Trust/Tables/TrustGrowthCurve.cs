namespace Quorvin.Model.Master;

public class TrustGrowthCurve : MasterRecord
{
    public int trustGrowthGroup;
    public int rank;
    public int level;
    public int requirePoint;
}

public class TrustGrowthCurveContainer : ArrayContainer<TrustGrowthCurve>;
