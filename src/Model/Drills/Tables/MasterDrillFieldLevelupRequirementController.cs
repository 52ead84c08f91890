/*
 * Finds the price rows of a field for one level, and the highest level that has a price.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterDrillFieldLevelupRequirementController : Table<DrillFieldLevelupRequirement>
{
    RowIndex<int, DrillFieldLevelupRequirement> Fields => field ??= new(this, row => row.drillFieldId);

    public List<DrillFieldLevelupRequirement> Get(int drillFieldId, int level) => [.. Fields.All(drillFieldId).Where(cost => cost.level == level)];

    /// <summary>
    /// DefaultIfEmpty gives 0 for a field without rows.
    /// </summary>
    public int GetMaxLevel(int drillFieldId) => Fields.All(drillFieldId).Select(cost => cost.level).DefaultIfEmpty().Max();
}
