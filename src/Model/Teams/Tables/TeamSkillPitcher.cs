/*
 * Describes the ranks of the pitcher bonus by the evaluation score they require, and builds the
 * text of the condition. Ranks differ only by number here, without an element or a part of the
 * team, so NextRank and the table class search by rank alone.
 */
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model.Master;

/// A bonus for strong pitchers.
[MasterTable("team_skill_pitchers")]
public class TeamSkillPitcher : TeamSkillBonusRow
{
    /// <summary>
    /// A shared object for a team without this bonus, which must not be modified.
    /// </summary>
    public static readonly TeamSkillPitcher RankZero = new();

    public string targetReliefSetting = "";
    public int requireEvaluationScore;
    public int preferentialEvaluationScore;

    /// <summary>
    /// Looks for the word anywhere in the setting, with this exact case. An empty setting needs no
    /// closer.
    /// </summary>
    public bool NeedCloser => targetReliefSetting.Contains("Closer");
    public override TeamSkillBonusType? BonusType => TeamSkillBonusType.Pitcher;
    public override TeamSkillPitcher? NextRank => Manager.Master.TeamSkillPitcher.GetByRank(rank + 1);

    /// <summary>
    /// The need for a closer changes only the first text; the addition for the preferential skill
    /// is the same in both cases.
    /// </summary>
    public override string ConditionDescription => Localize.I.Format(
        NeedCloser ? "OrderFormationTeamSkillDetailPitcherWithCloserCondition" : "OrderFormationTeamSkillDetailPitcherCondition", requireEvaluationScore)
        + Easier("Pitcher", preferentialEvaluationScore);
}

public class MasterTeamSkillPitcherController : Table<TeamSkillPitcher>
{
    /// The lowest existing rank.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    public TeamSkillPitcher? GetByRank(int rank) => ObjectList.Find(row => row.rank == rank);
}
