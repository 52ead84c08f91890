using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("quest_flags")]
public class MasterQuestFlagController : SOTableController<QuestFlag, QuestFlagContainer>
{
    RowIndex<int, QuestFlag> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<QuestFlag> GetByGroupId(int groupId) => Groups.All(groupId);
}
