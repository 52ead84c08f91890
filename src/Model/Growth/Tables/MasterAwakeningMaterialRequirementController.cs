using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("awakening_material_requirements")]
public class MasterAwakeningMaterialRequirementController : SOTableController<AwakeningMaterialRequirement, AwakeningMaterialRequirementContainer>
{
    RowIndex<int, AwakeningMaterialRequirement> Awakenings => field ??= new(this, row => row.awakeningId);

    public IReadOnlyList<AwakeningMaterialRequirement> GetByAwakeningId(int awakeningId) => Awakenings.All(awakeningId);
}
