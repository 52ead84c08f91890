/*
 * Looks up the team's batting bonuses from four stored ranks: one for the whole team and one each
 * for the lead, cleanup and bottom of the order. Only the ranks are state; every bonus property
 * goes to the master data again when it is read, so a changed rank takes effect at once.
 * GradePoint adds up the four rows, and GetBonusTypeDiff compares the ranks of two instances
 * without any lookup.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

using TargetBattingOrderType = TeamSkillElementBattingOrder.TargetBattingOrderType;
using TeamSkillType = TeamSkillOracle.TeamSkillType;

public class OffenseBonus
{
    public ElementBonus ElementRank { get; set; }
    public ElementBonus LeadRank { get; set; }
    public ElementBonus CleanupRank { get; set; }
    public ElementBonus BottomRank { get; set; }

    /// <summary>
    /// A rank without a row in the master data gives the rank-zero row instead of null, so
    /// GradePoint can add it without a check.
    /// </summary>
    public TeamSkillElementCount ElementBonus => Manager.Master.TeamSkillElementCount.GetByElementBonusData(ElementRank) ?? TeamSkillElementCount.RankZero;
    public TeamSkillElementBattingOrder LeadBonus => Row(TargetBattingOrderType.Lead, LeadRank);
    public TeamSkillElementBattingOrder CleanupBonus => Row(TargetBattingOrderType.Cleanup, CleanupRank);
    public TeamSkillElementBattingOrder BottomBonus => Row(TargetBattingOrderType.Bottom, BottomRank);

    public int GradePoint => ElementBonus.GradePoint + LeadBonus.GradePoint + CleanupBonus.GradePoint + BottomBonus.GradePoint;

    /// The bonuses that have risen or have a new element.
    public static List<TeamSkillType> GetBonusTypeDiff(OffenseBonus before, OffenseBonus after)
    {
        var changes = new List<TeamSkillType>();
        Compare(before.ElementRank, after.ElementRank, TeamSkillType.Element);
        Compare(before.LeadRank, after.LeadRank, TeamSkillType.Lead);
        Compare(before.CleanupRank, after.CleanupRank, TeamSkillType.Cleanup);
        Compare(before.BottomRank, after.BottomRank, TeamSkillType.Bottom);
        return changes;

        // Appends to the list of the enclosing method, so the result keeps the order of the four
        // calls.
        void Compare(ElementBonus was, ElementBonus now, TeamSkillType type)
        {
            // A drop from rank 2 to 1 with the same element isn't reported, but the same drop with
            // another element is.
            if (now.Rank > was.Rank || now.Element != was.Element) changes.Add(type);
        }
    }

    static TeamSkillElementBattingOrder Row(TargetBattingOrderType target, ElementBonus rank) =>
        Manager.Master.TeamSkillElementBattingOrder.GetByElementBonusData(target, rank)
        ?? TeamSkillElementBattingOrder.GetRankZeroWithTargetBattingOrder(target);
}
