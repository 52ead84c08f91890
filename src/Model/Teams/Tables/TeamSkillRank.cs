/*
 * Describes the base ranks of a team by the evaluation score and the number of characters they
 * require. RankZero stands for a team without a base rank, and NextRank steps up through the table
 * class.
 */
namespace Quorvin.Model.Master;

/// The base rank of a team, which limits all bonuses.
[MasterTable("team_skill_ranks")]
public class TeamSkillRank : TeamSkillRow
{
    /// <summary>
    /// Shared by all users, so it must stay unchanged.
    /// </summary>
    public static readonly TeamSkillRank RankZero = new();

    public int requireEvaluationScore;
    public int requireCharacterCount;

    public TeamSkillRank? NextRank => Manager.Master.TeamSkillRank.GetByRank(rank + 1);

    /// <summary>
    /// A required score of 0 would say nothing to the player, so that text mentions only the number
    /// of characters.
    /// </summary>
    public override string ConditionDescription => requireEvaluationScore == 0
        ? Localize.I.Format("OrderFormationTeamSkillDetailBaseRankConditionZeroEvaluationScore", requireCharacterCount)
        : Localize.I.Format("OrderFormationTeamSkillDetailBaseRankCondition", requireEvaluationScore, requireCharacterCount);
}

public class MasterTeamSkillRankController : Table<TeamSkillRank>
{
    /// <summary>
    /// DefaultIfEmpty supplies a 0 if there are no rows.
    /// </summary>
    public int GetMaxRank() => ObjectList.Select(row => row.rank).DefaultIfEmpty().Max();

    public TeamSkillRank? GetByRank(int rank) => ObjectList.Find(row => row.rank == rank);
}
