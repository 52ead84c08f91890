/*
 * Finds flags by their shared group id through an index created on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterQuestFlagController : Table<QuestFlag>
{
    RowIndex<int, QuestFlag> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<QuestFlag> GetByGroupId(int groupId) => Groups.All(groupId);
}
