namespace Quorvin.Model.Master;

/// One way to win a match. One row of its group is enough.
[MasterTable("success_match_conditions")]
public class SuccessMatchCondition : MasterRecord
{
    public int conditionGroup;
    public int requireTeamGradeScore;
    public int requireBondsEvidencePower;
    public int requireBondsEvidenceSpeed;
    public int requireBondsEvidenceTechnique;

    /// The color and the number of the required bonds.
    public (string Color, int Number) Bonds => requireBondsEvidencePower > 0 ? ("red", requireBondsEvidencePower)
        : requireBondsEvidenceSpeed > 0 ? ("blue", requireBondsEvidenceSpeed) : ("green", requireBondsEvidenceTechnique);
}

public class MasterSuccessMatchConditionController : Table<SuccessMatchCondition>
{
    RowIndex<int, SuccessMatchCondition> Groups => field ??= new(this, row => row.conditionGroup);

    public IReadOnlyList<SuccessMatchCondition> GetByConditionGroup(int group) => Groups.All(group);
}
