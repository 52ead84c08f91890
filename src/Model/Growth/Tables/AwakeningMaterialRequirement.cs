namespace Quorvin.Model.Master;

[MasterTable("awakening_material_requirements")]
public class AwakeningMaterialRequirement : MasterRecord
{
    public int awakeningId;
    public int awakeningMaterialId;
    public int amount;
}
