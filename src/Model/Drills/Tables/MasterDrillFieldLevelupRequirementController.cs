using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("drill_field_levelup_requirements")]
public class MasterDrillFieldLevelupRequirementController : SOTableController<DrillFieldLevelupRequirement, DrillFieldLevelupRequirementContainer>
{
    RowIndex<int, DrillFieldLevelupRequirement> Fields => field ??= new(this, row => row.drillFieldId);

    public List<DrillFieldLevelupRequirement> Get(int drillFieldId, int level) => [.. Fields.All(drillFieldId).Where(cost => cost.level == level)];

    public int GetMaxLevel(int drillFieldId) => Fields.All(drillFieldId).Select(cost => cost.level).DefaultIfEmpty().Max();
}
