/*
 * Holds the four defence ranks of a team and turns them into bonus rows and grade points. The
 * ranks are the only state: the bonus properties look up their row in the master tables on every
 * access, so a changed rank takes effect at once. GetBonusTypeDiff compares two such objects by
 * rank alone, without touching the tables.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

using TargetPositionType = TeamSkillPosition.TargetPositionType;
using TeamSkillType = TeamSkillOracle.TeamSkillType;

public class DefenseBonus
{
    public int InfielderRank { get; set; }
    public int OutfielderRank { get; set; }
    public int CenterLineRank { get; set; }
    public int PitcherRank { get; set; }

    public TeamSkillPosition InfielderBonus => Row(TargetPositionType.Infielder, InfielderRank);
    public TeamSkillPosition OutFielderBonus => Row(TargetPositionType.Outfielder, OutfielderRank);
    public TeamSkillPosition CenterLineBonus => Row(TargetPositionType.CenterLine, CenterLineRank);
    /// <summary>
    /// A rank without a row falls back to the rank-zero bonus, as Row does for the positions.
    /// </summary>
    public TeamSkillPitcher PitcherBonus => Manager.Master.TeamSkillPitcher.GetByRank(PitcherRank) ?? TeamSkillPitcher.RankZero;

    public int GradePoint => InfielderBonus.GradePoint + OutFielderBonus.GradePoint + CenterLineBonus.GradePoint + PitcherBonus.GradePoint;

    /// The bonuses that have risen; for the center line, also those that have fallen.
    public static List<TeamSkillType> GetBonusTypeDiff(DefenseBonus before, DefenseBonus after)
    {
        var changes = new List<TeamSkillType>();
        if (after.PitcherRank > before.PitcherRank) changes.Add(TeamSkillType.Pitcher);
        if (after.InfielderRank > before.InfielderRank) changes.Add(TeamSkillType.Infielder);
        if (after.OutfielderRank > before.OutfielderRank) changes.Add(TeamSkillType.Outfielder);
        if (after.CenterLineRank != before.CenterLineRank) changes.Add(TeamSkillType.CenterLine);
        return changes;
    }

    /// <summary>
    /// The fallback keeps the target, so a missing row still yields a bonus for the right group of
    /// positions.
    /// </summary>
    static TeamSkillPosition Row(TargetPositionType target, int rank) =>
        Manager.Master.TeamSkillPosition.GetByPositionAndRank(target, rank) ?? TeamSkillPosition.GetRankZeroWithTargetPosition(target);
}
