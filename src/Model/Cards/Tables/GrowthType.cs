namespace Quorvin.Model.Master;

public class GrowthType : MasterRecord
{
    public int growthType;
    public int level;
    public int exp;
}

public class GrowthTypeContainer : ArrayContainer<GrowthType>;
