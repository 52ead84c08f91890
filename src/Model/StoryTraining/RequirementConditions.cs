using Quorvin.Model.Master;

namespace Quorvin.Success;

/// What wins the match of a section: a strong team, or enough bonds of one color. For each, the lowest requirement comes first.
public sealed class RequirementConditions
{
    const int ConditionLimit = 4;

    public RequirementConditions(int conditionGroup)
    {
        var rows = Manager.Master.SuccessMatchCondition.GetByConditionGroup(conditionGroup);
        GradeScore = rows.Select(row => row.requireTeamGradeScore).Where(score => score > 0).DefaultIfEmpty().Min();
        BondsEvidences = [.. rows.Where(row => SumOf(row) > 0).OrderBy(SumOf).Take(GradeScore > 0 ? ConditionLimit - 1 : ConditionLimit)];
    }

    /// 0 when the strength of the team doesn't matter.
    public int GradeScore { get; }

    public IReadOnlyList<SuccessMatchCondition> BondsEvidences { get; }

    static int SumOf(SuccessMatchCondition row) => row.requireBondsEvidencePower + row.requireBondsEvidenceSpeed + row.requireBondsEvidenceTechnique;
}
