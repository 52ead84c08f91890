/*
 * Lists the materials and amounts that an awakening requires, one material per row, and finds the
 * rows by the awakening's id.
 */
namespace Quorvin.Model.Master;

[MasterTable("awakening_material_requirements")]
public class AwakeningMaterialRequirement : MasterRecord
{
    public int awakeningId;
    public int awakeningMaterialId;
    /// <summary>
    /// Awakening.CanBePaid compares this with the held item's amount; an equal amount is enough.
    /// </summary>
    public int amount;
}

public class MasterAwakeningMaterialRequirementController : Table<AwakeningMaterialRequirement>
{
    RowIndex<int, AwakeningMaterialRequirement> Awakenings => field ??= new(this, row => row.awakeningId);

    public IReadOnlyList<AwakeningMaterialRequirement> GetByAwakeningId(int awakeningId) => Awakenings.All(awakeningId);
}
