using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("emblem_conditions")]
public class MasterEmblemConditionController : SOTableController<EmblemCondition, EmblemConditionContainer>
{
    RowIndex<int, EmblemCondition> Emblems => field ??= new(this, row => row.emblemId);

    public EmblemCondition? GetByEmblemId(int emblemId) => Emblems.First(emblemId);
}
