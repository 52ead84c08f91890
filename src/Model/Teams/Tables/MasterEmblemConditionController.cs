/*
 * Finds the condition of a crest by the crest's id, through an index that is created on first use
 * and then kept.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterEmblemConditionController : Table<EmblemCondition>
{
    RowIndex<int, EmblemCondition> Emblems => field ??= new(this, row => row.emblemId);

    public EmblemCondition? GetByEmblemId(int emblemId) => Emblems.First(emblemId);
}
