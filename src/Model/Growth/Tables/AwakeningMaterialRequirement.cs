namespace Quorvin.Model.Master;

public class AwakeningMaterialRequirement : MasterRecord
{
    public int awakeningId;
    public int awakeningMaterialId;
    public int amount;
}

public class AwakeningMaterialRequirementContainer : ArrayContainer<AwakeningMaterialRequirement>;
