/*
 * Finds crests by group and rank, through an index by groupId that is created on first use, and
 * lists the ids of those without a condition.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterEmblemController : Table<Master.Emblem>
{
    RowIndex<int, Master.Emblem> Groups => field ??= new(this, row => row.groupId);

    /// The ranks of one crest, in the table's order.
    public IReadOnlyList<Master.Emblem> GetByGroupId(int groupId) => Groups.All(groupId);

    public Master.Emblem? Get(int groupId, int rank) => GetByGroupId(groupId).FirstOrDefault(emblem => emblem.rank == rank);

    /// <summary>
    /// Searches the condition table for each crest at every read, so keep the result when it is
    /// needed repeatedly.
    /// </summary>
    public List<int> NoConditionEmblemIds => [.. ObjectList.Where(emblem => emblem.Condition == null).Select(emblem => emblem.id)];
}
