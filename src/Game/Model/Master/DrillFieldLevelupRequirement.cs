/*
 * Names a resource and amount for a drill field level; resourceType and resourceId together
 * identify the resource.
 */
namespace Quorvin.Model.Master;

public class DrillFieldLevelupRequirement : MasterRecord
{
    public int drillFieldId;
    public int level;
    public string resourceType = "";
    public int resourceId;
    public int amount;
}

public class DrillFieldLevelupRequirementContainer : ArrayContainer<DrillFieldLevelupRequirement>;
