/*
 * Describes the ranks of a defense bonus for one part of the field by the average value they
 * require, and builds the text of the condition. The part comes from the table as a string, which
 * TargetPosition converts to the enum for the searches, the bonus type and the text keys. The
 * ranks of each part form their own sequence, which NextRank follows.
 */
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model.Master;

using TargetPositionType = TeamSkillPosition.TargetPositionType;

/// A bonus for a strong defense in a part of the field.
[MasterTable("team_skill_positions")]
public class TeamSkillPosition : TeamSkillBonusRow
{
    public enum TargetPositionType { Unknown, Infielder, Outfielder, CenterLine }

    public string targetPosition = "";
    public int requireStatusAverage;
    public int preferentialStatusAverage;

    /// <summary>
    /// The names must match exactly. An empty or different string gives Unknown, so one odd row
    /// doesn't stop a search through the table.
    /// </summary>
    public TargetPositionType TargetPosition => targetPosition switch
    {
        "Infielder" => TargetPositionType.Infielder,
        "Outfielder" => TargetPositionType.Outfielder,
        "CenterLine" => TargetPositionType.CenterLine,
        _ => TargetPositionType.Unknown,
    };

    public override TeamSkillBonusType? BonusType => TargetPosition.ToBonusType();
    /// <summary>
    /// Rank 0 leads to rank 1 of the same part, and a rank without a successor in the table gives
    /// null.
    /// </summary>
    public override TeamSkillPosition? NextRank => Manager.Master.TeamSkillPosition.GetByPositionAndRank(TargetPosition, rank + 1);

    /// <summary>
    /// Builds the key from the enum's name, so CenterLine needs a text named
    /// OrderFormationTeamSkillDetailCenterLineCondition.
    /// </summary>
    public override string ConditionDescription =>
        Localize.I.Format($"OrderFormationTeamSkillDetail{TargetPosition}Condition", requireStatusAverage)
        + Easier($"{TargetPosition}", preferentialStatusAverage);

    /// <summary>
    /// Each part needs its own row of rank 0, since the bonus type, the text and NextRank depend on
    /// targetPosition.
    /// </summary>
    public static TeamSkillPosition GetRankZeroWithTargetPosition(TargetPositionType target) => new() { targetPosition = $"{target}" };
}

public class MasterTeamSkillPositionController : Table<TeamSkillPosition>
{
    /// The lowest existing rank.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    public TeamSkillPosition? GetByPositionAndRank(TargetPositionType type, int rank) =>
        ObjectList.Find(row => row.TargetPosition == type && row.rank == rank);
}
