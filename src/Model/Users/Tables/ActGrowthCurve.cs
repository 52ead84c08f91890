namespace Quorvin.Model.Master;

public class ActGrowthCurve : MasterRecord
{
    public int youthRank;
    public int actMax;
    public int youthPoint;
}

public class ActGrowthCurveContainer : ArrayContainer<ActGrowthCurve>;
