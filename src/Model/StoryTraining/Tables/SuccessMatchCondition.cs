namespace Quorvin.Model.Master;

/// One way to win a match. Any row of its group is enough.
[MasterTable("success_match_conditions")]
public class SuccessMatchCondition : MasterRecord
{
    public int conditionGroup;
    public int requireTeamGradeScore;
    public int requireBondsEvidencePower;
    public int requireBondsEvidenceSpeed;
    public int requireBondsEvidenceTechnique;
}

public class MasterSuccessMatchConditionController : Table<SuccessMatchCondition>
{
    RowIndex<int, SuccessMatchCondition> Groups => field ??= new(this, row => row.conditionGroup);

    public IReadOnlyList<SuccessMatchCondition> GetByConditionGroup(int group) => Groups.All(group);
}
