/*
 * Finds the cards required for an awakening through an index by awakening id, which is created at
 * the first lookup.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterAwakeningCharacterRequirementController : Table<AwakeningCharacterRequirement>
{
    RowIndex<int, AwakeningCharacterRequirement> Awakenings => field ??= new(this, row => row.awakeningId);

    public IReadOnlyList<AwakeningCharacterRequirement> GetByAwakeningId(int awakeningId) => Awakenings.All(awakeningId);
}
