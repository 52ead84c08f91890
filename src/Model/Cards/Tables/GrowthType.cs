namespace Quorvin.Model.Master;

[MasterTable("growth_types")]
public class GrowthType : MasterRecord
{
    public int growthType;
    public int level;
    public int exp;
}
