namespace Quorvin.Model.Master;

[MasterTable("success_point_exchanges")]
public class SuccessPointExchange : MasterRecord
{
    public int storyId;
    public int skillId;
    public bool recommended;
    public bool locked;
    public int requirePointPower;
    public int requirePointTechnique;
    public int requirePointSpeed;
    public int requireBondsEvidencePower;
    public int requireBondsEvidenceTechnique;
    public int requireBondsEvidenceSpeed;
}

public class MasterSuccessPointExchangeController : Table<SuccessPointExchange>
{
    RowIndex<int, SuccessPointExchange> Stories => field ??= new(this, row => row.storyId);

    public IReadOnlyList<SuccessPointExchange> GetByStoryId(int storyId) => Stories.All(storyId);
}
