using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("awakening_character_requirements")]
public class MasterAwakeningCharacterRequirementController : SOTableController<AwakeningCharacterRequirement, AwakeningCharacterRequirementContainer>
{
    RowIndex<int, AwakeningCharacterRequirement> Awakenings => field ??= new(this, row => row.awakeningId);

    public IReadOnlyList<AwakeningCharacterRequirement> GetByAwakeningId(int awakeningId) => Awakenings.All(awakeningId);
}
