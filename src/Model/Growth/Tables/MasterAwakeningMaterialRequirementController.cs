/*
 * Finds the materials required for an awakening through an index by awakening id, created at the
 * first lookup.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterAwakeningMaterialRequirementController : Table<AwakeningMaterialRequirement>
{
    RowIndex<int, AwakeningMaterialRequirement> Awakenings => field ??= new(this, row => row.awakeningId);

    public IReadOnlyList<AwakeningMaterialRequirement> GetByAwakeningId(int awakeningId) => Awakenings.All(awakeningId);
}
