using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterMatchGradeEvaluateController : Table<MatchGradeEvaluate>
{
    RowIndex<int, MatchGradeEvaluate> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<MatchGradeEvaluate> GetByGroupId(int groupId) => Groups.All(groupId);
}
